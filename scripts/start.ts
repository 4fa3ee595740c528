import { setTimeout } from 'node:timers/promises';
import { loginHints } from '../services/index.ts';
import { readBuildSettings } from '../settings/index.ts';
import { freePort, start, stopAll, stopWithThisProcess } from './processes.ts';

// Lines of the bundler that don't help to find an error.
const noise = /^$|^Starting |^Using src|^Waiting on|^Logs for your|Bundled \d+ms|DevTools|^Web +(LOG|INFO|DEBUG) /;
// Successful calls, which the services' own page lists, and the restarts.
const quiet = /^2\d\d |^Change detected|^Restarting|^Completed running/;

const bold = (text: string) => (process.stdout.isTTY ? `\x1b[1m${text}\x1b[0m` : text);

async function giveUp(reason: string) {
  console.error(reason);
  await stopAll();
  process.exit(1);
}

async function takePort(wanted: number, user: string): Promise<string> {
  const port = await freePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is taken: the ${user} will use ${port}.`);
  return `${port}`;
}

/** Gives the address of the local services once they answer. A change to their files starts them anew. */
async function startServices(): Promise<string> {
  const port = await takePort(8190, 'local services');
  return new Promise((resolve) => {
    start('node', ['--watch', '--watch-preserve-output', 'services/main.ts', '--port', port], {
      onLine: (line) => {
        const [, address] = line.match(/^Local services: (\S+)/) ?? [];
        if (address) resolve(address);
        else if (!quiet.test(line)) console.log(`services  ${line}`);
      },
      onEnd: () => giveUp('The local services ended.'),
    });
  });
}

async function startApplication(services: string): Promise<string> {
  const port = await takePort(8081, 'application');
  start('expo', ['start', '--localhost', '--port', port], {
    env: {
      API_HOST: services,
      FORM_HOST: services,
      UPLOAD_HOST: services,
      STORAGE_HOST: `${services}/storage`,
      REAL_TIME_HOST: services.replace('http', 'ws'),
      ...process.env,
      // Without it the bundler refuses addresses such as zelumar.localhost. It still listens on this machine alone.
      REACT_NATIVE_PACKAGER_HOSTNAME: 'localhost',
    },
    onLine: (line) => noise.test(line) || console.log(`app       ${line}`),
    onEnd: () => giveUp('The bundler ended.'),
  });
  return `localhost:${port}`;
}

/** Asks for the script once, so that the first page opens at once. */
async function bundle(host: string): Promise<void> {
  for (;;) {
    const page = await fetch(`http://${host}/`).catch(() => null);
    const [, script] = (await page?.text())?.match(/<script src="([^"]+)"/) ?? [];
    if (script) {
      const answer = await fetch(`http://${host}${script.replaceAll('&amp;', '&')}`).catch(() => null);
      // No answer means that the bundler has ended. This process is then about to end too, so it waits for that.
      return answer ? void (await answer.arrayBuffer()) : new Promise(() => {});
    }
    await setTimeout(200);
  }
}

stopWithThisProcess(0);
const services = await startServices();
const host = await startApplication(services);
console.log('Bundling the application, up to half a minute the first time …');
await bundle(host);

const { installations } = readBuildSettings(process.env);
const addresses = Object.entries(installations).map(([key, { name }]) => [name, `http://${key}.${host}`]);
const places = [...addresses, ['Local services', `${services}  (makes calls slow, broken or lost)`]];
const width = Math.max(...places.map(([name = '']) => name.length)) + 2;
const hints = loginHints(host);
const [{ title, lines }] = hints;

// All of it is longer than a small window, which shows the end.
const blocks = [
  ...hints,
  { title: 'Open in the browser', lines: places.map(([name = '', address]) => `${name.padEnd(width)}${address}`) },
  { title, lines: lines.slice(0, 1) },
];
for (const { title, lines } of blocks) console.log(['', bold(title), ...lines.map((line) => `  ${line}`)].join('\n'));
console.log('\nA change to a file shows at once. Ctrl+C stops everything.');
