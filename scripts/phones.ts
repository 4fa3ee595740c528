// The phones' journeys alone: node scripts/run.mjs phones [--os android|ios] [--bundles FOLDER] [FILE_OF_STEPS…]
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { System } from '../e2e/phone/device.ts';
import { playJourney } from '../e2e/phone/journey.ts';
import { run, stopWithThisProcess, temporaryFolder } from './processes.ts';

const { values, positionals: files } = parseArgs({
  options: { os: { type: 'string' }, bundles: { type: 'string' } },
  allowPositionals: true,
});
const systems = (['android', 'ios'] as const).filter((os) => os === (values.os ?? os));
if (systems.length === 0) throw new Error(`--os is android or ios, not ${values.os}.`);

/** The release script as the bytecode compiler gets it, which Node can run and people can read. */
async function bundle(os: System, folder: string): Promise<boolean> {
  if (existsSync(join(folder, 'metadata.json'))) return true;
  const readable = ['--no-bytecode', '--no-minify', '--max-workers=3'];
  const { ok, output } = await run('expo', ['export', '--platform', os, '--output-dir', folder, ...readable]);
  if (!ok) console.log(output);
  return ok;
}

stopWithThisProcess();
// West of Greenwich, where a date that is read as UTC is a day early.
process.env.TZ = 'America/Sao_Paulo';

const bundles = values.bundles ?? temporaryFolder('phones');
const outcomes: boolean[] = [];
for (const os of systems) {
  const folder = join(bundles, os);
  outcomes.push((await bundle(os, folder)) && (await playJourney(os, folder, files)));
}
process.exit(outcomes.every(Boolean) ? 0 : 1);
