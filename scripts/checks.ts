import { readFile } from 'node:fs/promises';
import { availableParallelism, totalmem } from 'node:os';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import type { JSONReport } from '@playwright/test/reporter';
import { chromium } from './chromium.ts';
import { checkPrebuild } from './prebuild.ts';
import { keepFolder, run, stopWithThisProcess, temporaryFolder } from './processes.ts';

interface CheckResult {
  passed: number;
  failed: number;
  /** Printed if something failed. */
  output: string;
}

interface Check {
  name: string;
  /** The number of processors that the check keeps busy. Each of them needs about a gigabyte of memory. */
  processors: number;
  /** The check whose result this one uses. */
  after?: string;
  run: () => Promise<CheckResult>;
}

stopWithThisProcess();
// The journeys come last, and need a browser: who has none reads it now.
await chromium().catch(({ message }) => {
  console.error(message);
  process.exit(1);
});
const work = temporaryFolder('checks');

const one = ({ ok, output }: { ok: boolean; output: string }): CheckResult => ({
  passed: ok ? 1 : 0,
  failed: ok ? 0 : 1,
  output,
});

interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: { message: string }[];
}

async function unitTests(): Promise<CheckResult> {
  const file = join(work, 'jest.json');
  const { output } = await run('jest', ['--ci', '--json', `--outputFile=${file}`, '--maxWorkers=4']);
  const report: JestReport | null = await readFile(file, 'utf8').then(JSON.parse, () => null);
  if (!report) return one({ ok: false, output });
  return {
    passed: report.numPassedTests,
    failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
    output: report.testResults.map(({ message }) => message).join('\n'),
  };
}

const bundle = (platform: string) => async () => {
  // The browser's build needs a source map, from which a journey reads which files are evaluated at the start.
  const options = ['--max-workers=3', ...(platform === 'web' ? ['--source-maps'] : [])];
  return one(await run('expo', ['export', '--platform', platform, '--output-dir', join(work, platform), ...options]));
};

async function journeys(): Promise<CheckResult> {
  const file = join(work, 'journeys.json');
  const traces = temporaryFolder('journeys');
  const { ok, output } = await run('playwright', ['test', '--config=e2e', '--forbid-only', '--reporter=dot,json'], {
    env: {
      APP_PORT: '',
      APP_BUILD: join(work, 'web'),
      JOURNEY_RESULTS: traces,
      PLAYWRIGHT_JSON_OUTPUT_FILE: file,
    },
  });
  if (!ok) keepFolder(traces);
  const report: JSONReport | null = await readFile(file, 'utf8').then(JSON.parse, () => null);
  return { passed: report?.stats.expected ?? 0, failed: ok ? 0 : report?.stats.unexpected || 1, output };
}

const phoneJourney = (os: string) => async () =>
  one(await run('node', ['scripts/phones.ts', '--os', os, '--bundles', join(work, 'readable')]));

const types = (project: string) => async () => one(await run('tsc', ['--noEmit', '--project', project]));

const checks: Check[] = [
  { name: 'bundle for the browser', processors: 4, run: bundle('web') },
  { name: 'lint and format', processors: 1, run: async () => one(await run('biome', ['ci', '.'])) },
  { name: 'floors', processors: 1, run: async () => one(await run('depcruise', ['.'])) },
  { name: 'nothing unused', processors: 1, run: async () => one(await run('knip', [])) },
  { name: 'types for iOS, tests and tools', processors: 1, run: types('tsconfig.json') },
  { name: 'types for Android and the engine', processors: 1, run: types('tsconfig.android.json') },
  { name: 'types for the browser', processors: 1, run: types('tsconfig.web.json') },
  { name: 'tests', processors: 4, run: unitTests },
  { name: 'bundle for Android', processors: 4, run: bundle('android') },
  { name: 'bundle for iOS', processors: 4, run: bundle('ios') },
  { name: 'journey on Android', processors: 4, after: 'bundle for Android', run: phoneJourney('android') },
  { name: 'journey on iOS', processors: 4, after: 'bundle for iOS', run: phoneJourney('ios') },
  { name: 'phone projects', processors: 1, run: async () => one(await checkPrebuild(join(work, 'phones'))) },
  { name: 'journeys in Chromium', processors: 4, after: 'bundle for the browser', run: journeys },
];

/** Runs as many checks side by side as fit without slowing the tests down. */
async function runAll(): Promise<CheckResult[]> {
  const waiting = new Set(checks);
  const running = new Map<Check, Promise<void>>();
  const outcomes = new Map<string, CheckResult>();
  let free = Math.min(availableParallelism(), (totalmem() / 2 ** 30) * 0.75);

  async function execute(check: Check) {
    const began = Date.now();
    const hasGround = !check.after || outcomes.get(check.after)?.failed === 0;
    const outcome = hasGround
      ? await check.run().catch((error) => one({ ok: false, output: `${error.message}` }))
      : one({ ok: false, output: `Not run without the ${check.after}.` });
    const { passed, failed, output } = outcome;
    const count = passed + failed > 1 ? `, ${passed} passed` : '';
    const seconds = Math.round((Date.now() - began) / 1000);
    console.log(`${failed ? '✗' : '✓'} ${check.name} (${seconds} s${count}${failed ? `, ${failed} failed` : ''})`);
    if (failed) console.log(`\n${stripVTControlCharacters(output).trim().replaceAll(/^/gm, '    ')}\n`);
    outcomes.set(check.name, outcome);
  }

  while (waiting.size + running.size > 0) {
    for (const check of waiting) {
      if (check.after && !outcomes.has(check.after)) continue;
      if (running.size > 0 && check.processors > free) continue;
      waiting.delete(check);
      free -= check.processors;
      const ended = execute(check).finally(() => {
        running.delete(check);
        free += check.processors;
      });
      running.set(check, ended);
    }
    await Promise.race(running.values());
  }
  return [...outcomes.values()];
}

const outcomes = await runAll();
const sum = (count: (outcome: CheckResult) => number) => outcomes.map(count).reduce((all, next) => all + next, 0);
const failed = sum((outcome) => outcome.failed);
console.log(`\n${sum((outcome) => outcome.passed)} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
