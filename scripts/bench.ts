import { mkdir, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { BrowserContext } from '@playwright/test';
import { launch, newPhone } from '../e2e/browser.ts';
import { serveSite } from '../e2e/site.ts';
import { operators } from '../services/data/operators.ts';
import { startServices } from '../services/index.ts';
import { chromium } from './chromium.ts';
import { run, stopWithThisProcess } from './processes.ts';

const rounds = 9;
/** The application always waits this long once it has the session key. */
const fixedWait = 500;
const target = 3;

const emptyApplication = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { createElement } from 'react';
    import { Text, View } from 'react-native';
    registerRootComponent(() => createElement(View, { style: { flex: 1 } }, createElement(Text, null, 'Pronto')));`,
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.watchFolders = [${JSON.stringify(resolve('node_modules'))}];
    module.exports = config;`,
};

async function exportBuild(project: string, folder: string) {
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', folder], { cwd: project });
  if (!ok) throw new Error(output);
}

async function exportEmptyApplication(project: string, folder: string) {
  await mkdir(project);
  for (const [file, text] of Object.entries(emptyApplication)) await writeFile(join(project, file), text);
  await symlink(resolve('node_modules'), join(project, 'node_modules'));
  await exportBuild(project, folder);
}

/** Milliseconds from the request of the page until it shows the text, with nothing over it. */
async function measure(context: BrowserContext, address: string, text: string, slowdown: number): Promise<number> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript((expected) => {
    new MutationObserver((_, observer) => {
      const root = document.getElementById('root');
      if (!root?.textContent?.includes(expected)) return;
      if (!root.contains(document.elementFromPoint(innerWidth / 2, innerHeight / 2))) return;
      observer.disconnect();
      requestAnimationFrame(() => {
        document.documentElement.dataset.shown = `${performance.now()}`;
      });
    }).observe(document, { childList: true, subtree: true, characterData: true });
  }, text);
  await page.goto(address);
  const shown = await page.waitForFunction(() => document.documentElement.dataset.shown, null, { polling: 100 });
  const time = Number(await shown.jsonValue());
  await page.close();
  return time;
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

stopWithThisProcess();
const work = await mkdtemp(join(tmpdir(), 'bench-'));
console.log('Exporting both applications …');
await exportBuild('.', join(work, 'application'));
await exportEmptyApplication(join(work, 'project'), join(work, 'empty'));

const services = await startServices();
const browser = await launch(await chromium(), services);
const phone = await newPhone(browser);
const [application, empty] = [await serveSite(join(work, 'application')), await serveSite(join(work, 'empty'))];
const [operator] = operators;
const subjects = {
  empty: { address: `http://localhost:${empty.port}`, text: 'Pronto' },
  application: {
    address: `http://${operator?.key}.localhost:${application.port}`,
    text: `${operator?.configuracaoAcesso.boasVindas?.parametros?.botaoEntrarLabel}`,
  },
};

// The first visit stores the configuration.
await measure(phone, subjects.application.address, subjects.application.text, 1);
const times = { empty: [] as number[], application: [] as number[] };
for (let round = 0; round < rounds; round += 1) {
  times.empty.push(await measure(phone, subjects.empty.address, subjects.empty.text, 4));
  const shown = await measure(phone, subjects.application.address, subjects.application.text, 4);
  times.application.push(shown - fixedWait);
}

const [emptyTime, applicationTime] = [median(times.empty), median(times.application)];
console.log(`
Until the first screen, processor slowed 4 times, median of ${rounds}:
  empty application  ${Math.round(emptyTime)} ms
  this application   ${Math.round(applicationTime)} ms, its fixed wait of ${fixedWait} ms not counted
  ratio              ${(applicationTime / emptyTime).toFixed(2)} (target: at most ${target})`);

await browser.close();
await services.close();
application.close();
empty.close();
await rm(work, { recursive: true, force: true });
process.exit(0);
