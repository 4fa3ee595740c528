// Runs one of the project's commands on a machine that may have nothing yet but Node 20, npm and git.
import { spawn } from 'node:child_process';
import { cpSync, existsSync, readdirSync, readFileSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const binaries = resolve('node_modules/.bin');
const [command, ...parameters] = process.argv.slice(2);

const read = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');

/** An install ends with a copy of all that it went by: the wanted packages, those that npm has got, and the patches. */
function isInstalled() {
  const patches = readdirSync('patches').filter((name) => name.endsWith('.patch'));
  const lists = ['package-lock.json', 'node_modules/.package-lock.json'];
  const texts = [...lists, ...patches.map((name) => `patches/${name}`)].map(read);
  const installed = read('node_modules/.installed');
  return installed.length === texts.join('').length && texts.every((text) => installed.includes(text));
}

/** Runs a program that ends with this process: by the same signal, or at once and with all that it has started. */
function run(program, parameters, env, atOnce = false) {
  const child = spawn(program, parameters, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'inherit', 'inherit'],
    detached: atOnce,
  });
  const end = (signal) => {
    if (!atOnce) child.kill(signal);
    else if (child.exitCode === null) {
      process.kill(-child.pid, 'SIGKILL');
      process.exit(signal === 'SIGINT' ? 130 : 1);
    }
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, end);
  return new Promise((resolve) => child.on('exit', resolve));
}

async function install() {
  console.log('Installing the packages. The first time this takes a few minutes.');
  // The Node among the packages is about to be replaced, so it can't be the one that npm runs with.
  const PATH = (process.env.PATH ?? '')
    .split(delimiter)
    .filter((folder) => !folder.includes('node_modules'))
    .join(delimiter);
  // Left to itself, an interrupted npm undoes the install behind the prompt, and under the next start.
  const code = await run('npm', ['ci', '--loglevel=error', '--no-audit', '--no-fund'], { PATH }, true);
  if (code === 0) return;
  console.error('The packages could not be installed: see what npm says above.');
  process.exit(1);
}

/** Files that the browser loads by their address. They are copied from the packages into public/. */
const copies = {
  'pdfjs-dist/build/pdf.worker.min.mjs': 'pdf.worker.min.mjs',
  'zxing-wasm/dist/reader/zxing_reader.wasm': 'zxing_reader.wasm',
  'leaflet/dist/leaflet.css': 'leaflet/leaflet.css',
  'leaflet/dist/images': 'leaflet/images',
};

if (!isInstalled()) await install();
for (const [from, to] of Object.entries(copies))
  cpSync(join('node_modules', from), join('public', to), { recursive: true });

const code = await run(join(binaries, 'node'), [`scripts/${command}.ts`, ...parameters], {
  PATH: `${binaries}${delimiter}${process.env.PATH}`,
  // Nothing here needs the internet.
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // The file .env is for builds that are shipped.
  EXPO_NO_DOTENV: '1',
});
process.exit(code ?? 1);
