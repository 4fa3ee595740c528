// npm run bench [-- FOLDER…]: each folder is another installed checkout, which is measured in turn with this one.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { launch, newPhone } from '../e2e/browser.ts';
import { serveSite } from '../e2e/site.ts';
import { forms } from '../services/data/formIds.ts';
import { operators } from '../services/data/operators.ts';
import { startServices } from '../services/index.ts';
import { exportBuild, exportEmptyApplication, exportPages } from './bench/builds.ts';
import { firstScreen, keystroke, longestFrame, scrollSpeed, slowdown } from './bench/measures.ts';
import { chromium } from './chromium.ts';
import { stopWithThisProcess } from './processes.ts';

const rounds = 9;
/** The application always waits this long once it has the session key. */
const fixedWait = 500;

interface Subject {
  name: string;
  measure: () => Promise<number>;
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

/** Measures in turn, so that a busy machine slows all alike, and prints each beside the first. */
async function compare(title: string, subjects: Subject[]) {
  console.log(`\n${title}`);
  const times = subjects.map((): number[] => []);
  // The first visit stores the configuration.
  for (const { measure } of subjects) await measure();
  for (let round = 0; round < rounds; round += 1) {
    for (const [index, { measure }] of subjects.entries()) times[index].push(await measure());
  }
  const medians = times.map(median);
  for (const [index, { name }] of subjects.entries()) {
    const ratio = index > 0 ? `  × ${(medians[index] / medians[0]).toFixed(2)}` : '';
    console.log(`  ${name.padEnd(20)}${medians[index].toFixed(1).padStart(7)} ms${ratio}`);
  }
}

const [operator] = operators;
const addressOf = async (build: string) => `http://${operator?.key}.localhost:${(await serveSite(build)).port}`;

stopWithThisProcess();
const work = await mkdtemp(join(tmpdir(), 'bench-'));
console.log('Exporting the applications …');
const empty = await addressOf(await exportEmptyApplication(resolve('.'), work));
const checkouts: { name: string; application: string; pages: string }[] = [];
for (const folder of [...process.argv.slice(2), '.']) {
  checkouts.push({
    name: folder === '.' ? 'this application' : folder,
    application: await addressOf(await exportBuild(resolve(folder), work)),
    pages: `${await addressOf(await exportPages(resolve(folder), work))}/#desenvolvimento`,
  });
}

const services = await startServices();
const browser = await launch(await chromium(), services);
const phone = await newPhone(browser);
const welcome = `${operator?.configuracaoAcesso.boasVindas?.parametros?.botaoEntrarLabel}`;
console.log(`Processor slowed ${slowdown} times, median of ${rounds}.`);

await compare(`Until the first screen, a fixed wait of ${fixedWait} ms not counted (target: at most × 3):`, [
  { name: 'empty application', measure: () => firstScreen(phone, empty, 'Pronto') },
  ...checkouts.map(({ name, application }) => ({
    name,
    measure: async () => (await firstScreen(phone, application, welcome)) - fixedWait,
  })),
]);

await compare(
  `The longest frame while 5,000 rows scroll at ${scrollSpeed} px/s:`,
  checkouts.map(({ name, pages }) => ({
    name,
    measure: () => longestFrame(phone, `${pages}/kit/listas`, 'Consulta 1'),
  })),
);

await compare('A keystroke in the form of 60 fields (target: at most × 2):', [
  { name: 'bare input', measure: () => keystroke(phone, `${empty}/#input`) },
  ...checkouts.map(({ name, pages }) => ({
    name,
    measure: () => keystroke(phone, `${pages}/formularios/${forms.samples.long}`, 'O que atrapalha o sono'),
  })),
]);

await browser.close();
await services.close();
await rm(work, { recursive: true, force: true });
process.exit(0);
