// npm run bench [-- [--only start|bytecode|list|typing] FOLDER…]
// Each folder is another installed checkout, which is measured in turn with this one.
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import type { BrowserContext } from '@playwright/test';
import { launch, newPhone } from '../e2e/browser.ts';
import { serveSite } from '../e2e/site.ts';
import { forms } from '../services/data/formIds.ts';
import { operators } from '../services/data/operators.ts';
import { startServices } from '../services/index.ts';
import { bytecodeSize, exportBuild, exportEmptyApplication, exportPages } from './bench/builds.ts';
import { firstScreen, keystroke, longestFrame, scrollSpeed, slowdown } from './bench/measures.ts';
import { chromium } from './chromium.ts';
import { stopWithThisProcess, temporaryFolder } from './processes.ts';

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
  console.log(`\n${title}\n  processor slowed ${slowdown} times, median of ${rounds}`);
  const times = subjects.map((): number[] => []);
  // The first visit stores the configuration.
  for (const { measure } of subjects) await measure();
  for (let round = 0; round < rounds; round += 1) {
    for (const [index, { measure }] of subjects.entries()) times[index].push(await measure());
  }
  const medians = times.map(median);
  for (const [index, { name }] of subjects.entries()) {
    const ratio = index > 0 ? `  × ${(medians[index] / medians[0]).toFixed(2)}` : '';
    const beside = index > 1 ? `  (× ${(medians[index] / medians[index - 1]).toFixed(2)} of the line above)` : '';
    console.log(`  ${name.padEnd(20)}${medians[index].toFixed(1).padStart(7)} ms${ratio}${beside}`);
  }
}

const { values, positionals } = parseArgs({ options: { only: { type: 'string' } }, allowPositionals: true });
const checkouts = [
  ...positionals.map((name) => ({ name, folder: resolve(name) })),
  { name: 'this application', folder: resolve('.') },
];
const [operator] = operators;
const addresses = new Map<string, string>();

/** The address of a build of a checkout, which is exported when a measure first needs it. */
async function serve(build: typeof exportBuild, folder = resolve('.')): Promise<string> {
  const key = `${build.name} ${folder}`;
  const address =
    addresses.get(key) ?? `http://${operator?.key}.localhost:${(await serveSite(await build(folder, work))).port}`;
  addresses.set(key, address);
  return address;
}

async function eachCheckout(build: typeof exportBuild, measure: (address: string) => Promise<number>) {
  const subjects: Subject[] = [];
  for (const { name, folder } of checkouts) {
    const address = await serve(build, folder);
    subjects.push({ name, measure: () => measure(address) });
  }
  return subjects;
}

const measures: Record<string, (phone: BrowserContext) => Promise<void>> = {
  async start(phone) {
    const welcome = `${operator?.configuracaoAcesso.boasVindas?.parametros?.botaoEntrarLabel}`;
    const empty = await serve(exportEmptyApplication);
    await compare(`Until the first screen, a fixed wait of ${fixedWait} ms not counted (target: at most × 3):`, [
      { name: 'empty application', measure: () => firstScreen(phone, empty, 'Pronto') },
      ...(await eachCheckout(exportBuild, async (address) => (await firstScreen(phone, address, welcome)) - fixedWait)),
    ]);
  },

  async bytecode() {
    console.log("\nThe phones' bytecode:");
    for (const { name, folder } of checkouts) {
      for (const os of ['android', 'ios']) {
        const megabytes = (await bytecodeSize(folder, os, work)) / 1e6;
        console.log(`  ${name.padEnd(20)}${megabytes.toFixed(2).padStart(7)} MB  ${os}`);
      }
    }
  },

  async list(phone) {
    await compare(
      `The longest frame while 5,000 rows scroll at ${scrollSpeed} px/s:`,
      await eachCheckout(exportPages, (address) =>
        longestFrame(phone, `${address}/#desenvolvimento/kit/listas`, 'Consulta 1'),
      ),
    );
  },

  async typing(phone) {
    const form = `#desenvolvimento/formularios/${forms.samples.long}`;
    const empty = await serve(exportEmptyApplication);
    await compare('A keystroke in the form of 60 fields (target: at most × 2):', [
      { name: 'bare input', measure: () => keystroke(phone, `${empty}/#input`) },
      ...(await eachCheckout(exportPages, (address) =>
        keystroke(phone, `${address}/${form}`, 'O que atrapalha o sono'),
      )),
    ]);
  },
};

const names = Object.keys(measures);
const chosen = names.filter((name) => name === (values.only ?? name));
if (chosen.length === 0) throw new Error(`--only is one of ${names.join(', ')}, not ${values.only}.`);

stopWithThisProcess();
const work = temporaryFolder('bench');
const services = await startServices();
const browser = await launch(await chromium(), services);
const phone = await newPhone(browser);
console.log('Each measure first exports the builds that it needs, which takes a few minutes.');
for (const name of chosen) await measures[name](phone);

await browser.close();
await services.close();
process.exit(0);
