import { constants } from 'node:fs';
import { access } from 'node:fs/promises';
import { delimiter, join } from 'node:path';
import { run } from './processes.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isProgram = (file: string) =>
  access(file, constants.X_OK).then(
    () => true,
    () => false,
  );

async function onPath(): Promise<string | undefined> {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      if (await isProgram(file)) return file;
    }
  }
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
  const file = process.env.CHROMIUM || (await onPath()) || (await install().then(onPath));
  if (file) return file;
  throw new Error('No Chromium found: install it, or name its program in the variable CHROMIUM.');
}

/**
 * The browser to use: the one that CHROMIUM names, the one on the PATH, or else, for root only, a newly installed one.
 */
export function chromium(): Promise<string> {
  found ??= find();
  return found;
}
