import { run } from './processes.ts';

/** Asks which native libraries a phone's build links, by the command that the builds use too. */
export async function askAutolinking<Report>(command: string, platform: string): Promise<Report> {
  const { ok, output } = await run('expo-modules-autolinking', [command, '--platform', platform, '--json']);
  const report = output.split('\n').find((line) => line.startsWith('{'));
  if (!ok || !report) throw new Error(output);
  return JSON.parse(report);
}

/** The folders of the libraries that React Native's part of Android's build links. */
export async function findLibraries(): Promise<string[]> {
  type Report = { dependencies: Record<string, { root: string }> };
  const { dependencies } = await askAutolinking<Report>('react-native-config', 'android');
  return Object.values(dependencies).map(({ root }) => root);
}
