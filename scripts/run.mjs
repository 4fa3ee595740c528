// Runs one of the project's commands on a machine that may have nothing yet but Node 20, npm and git.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, rmSync, statSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const binaries = join(root, 'node_modules', '.bin');
const installed = join(root, 'node_modules', '.package-lock.json');
const [command, ...parameters] = process.argv.slice(2);

/** npm writes its own list of packages last, so the list is missing if an install was interrupted. */
function isInstalled() {
  const isNewerThan = (name) => statSync(installed).mtimeMs >= statSync(join(root, name)).mtimeMs;
  return existsSync(installed) && ['package-lock.json', 'patches'].every(isNewerThan);
}

function install() {
  console.log('Installing the packages. The first time this takes a few minutes.');
  // The Node among the packages is about to be replaced, so it can't be the one that npm runs with.
  const PATH = (process.env.PATH ?? '')
    .split(delimiter)
    .filter((folder) => !folder.includes('node_modules'))
    .join(delimiter);
  const { status } = spawnSync('npm', ['ci', '--loglevel=error', '--no-audit', '--no-fund'], {
    cwd: root,
    env: { ...process.env, PATH },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  if (status === 0) return;
  // If only a patch failed, npm has already written its list, which would make the install look complete.
  rmSync(installed, { force: true });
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

if (!isInstalled()) install();
for (const [from, to] of Object.entries(copies))
  await cp(join(root, 'node_modules', from), join(root, 'public', to), { recursive: true });

const child = spawn(join(binaries, 'node'), [join(root, 'scripts', `${command}.ts`), ...parameters], {
  cwd: root,
  env: {
    ...process.env,
    PATH: `${binaries}${delimiter}${process.env.PATH}`,
    // Nothing here needs the internet.
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    // The file .env is for builds that are shipped.
    EXPO_NO_DOTENV: '1',
  },
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
// A shell between npm and this process takes a signal without passing it on.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && child.kill('SIGTERM'), 500);
child.on('exit', (code) => process.exit(code ?? 1));
