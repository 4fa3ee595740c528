import { constants } from 'node:fs';
import { access } from 'node:fs/promises';
import { delimiter, join } from 'node:path';
import { run } from './processes.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const applications = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

const isProgram = (file: string) =>
  access(file, constants.X_OK).then(
    () => true,
    () => false,
  );

async function onMachine(): Promise<string | undefined> {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const files = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  for (const file of [...files, ...applications]) if (await isProgram(file)) return file;
}

async function install(): Promise<void> {
  if (process.getuid?.() !== 0) return;
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium', 'fonts-liberation'], {
    env: { DEBIAN_FRONTEND: 'noninteractive' },
  });
}

let found: Promise<string> | undefined;

async function find(): Promise<string> {
  const file = process.env.CHROMIUM || (await onMachine()) || (await install().then(onMachine));
  if (file && (await isProgram(file))) return file;
  throw new Error('No Chrome or Chromium found: install one, or name its program in the variable CHROMIUM.');
}

/**
 * The browser to use: the one that CHROMIUM names, one of the machine's, or else, for root only, a newly installed one.
 */
export function chromium(): Promise<string> {
  found ??= find();
  return found;
}
