import { join } from 'node:path';
import { chromium } from '../scripts/chromium.ts';
import { run, temporaryFolder } from '../scripts/processes.ts';
import { serveSite } from './site.ts';

async function exportBuild(): Promise<string> {
  console.log('Exporting the application. With APP_PORT the journeys use the one of "npm start" instead.');
  const folder = temporaryFolder('journeys-build');
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--source-maps', '--output-dir', folder], {
    cwd: join(import.meta.dirname, '..'),
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' },
  });
  if (!ok) throw new Error(output);
  return folder;
}

/** Finds the application for all journeys: running on APP_PORT, exported into APP_BUILD, or else exported now. */
export default async function setup() {
  process.env.CHROMIUM = await chromium();
  const { APP_PORT, APP_BUILD } = process.env;
  if (APP_PORT) return;
  const site = await serveSite(APP_BUILD || (await exportBuild()));
  process.env.APP_PORT = `${site.port}`;
  return () => site.close();
}
