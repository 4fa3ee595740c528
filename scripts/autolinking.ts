import { run } from './processes.ts';

/** Asks which native libraries a phone's build links, by the command that the builds use too. */
export async function askAutolinking<Report>(command: string, platform: string): Promise<Report> {
  const { ok, output } = await run('expo-modules-autolinking', [command, '--platform', platform, '--json']);
  const report = output.split('\n').find((line) => line.startsWith('{'));
  if (!ok || !report) throw new Error(output);
  return JSON.parse(report);
}
