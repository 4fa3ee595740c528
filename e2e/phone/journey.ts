import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { inspect } from 'node:util';
import { Script } from 'node:vm';
import { type Services, startServices } from '../../services/index.ts';
import { readBuildSettings } from '../../settings/index.ts';
import type { Installation } from './application.ts';
import { Clock } from './clock.ts';
import type { Device, Fake, System } from './device.ts';
import { Phone } from './phone.ts';
import { findMissing, readRegistered } from './registered.ts';

/** Each step has local services of its own and a phone on which the application was just installed. */
export type Steps = Record<string, (phone: Phone, services: Services) => Promise<void>>;

/** The steps of both phones, and those of one alone. */
interface StepFile {
  steps?: Steps;
  androidSteps?: Steps;
  iosSteps?: Steps;
}

/** After each step the phone runs on for this long, because what the step has started may still fail. */
const AFTERMATH_MS = 2000;
/** In real time, for a step that waits for something outside the phone. */
const LONGEST_STEP_MS = 120_000;

async function giveUp() {
  await setTimeout(LONGEST_STEP_MS, undefined, { ref: false });
  throw new Error('The step does not end.');
}

async function importFolder<Exports>(folder: string, only: string[] = []): Promise<Exports[]> {
  const names = (await readdir(join(import.meta.dirname, folder)))
    .filter((file) => file.endsWith('.ts'))
    .map((file) => basename(file, '.ts'))
    .sort();
  return Promise.all((only.length > 0 ? only : names).map((name) => import(`./${folder}/${name}.ts`)));
}

async function install(os: System, exported: string) {
  const folder = join(exported, '_expo/static/js', os);
  const [file] = await readdir(folder);
  const filename = join(folder, file);
  const script = await readFile(filename, 'utf8');
  const [fakes, registered] = await Promise.all([importFolder<{ fake: Fake }>('fakes'), readRegistered(os)]);
  const bundle = new Script(script, { filename });
  const installation: Installation = { bundle, fakes: fakes.map(({ fake }) => fake), registered };
  return { installation, missing: findMissing(os, script, registered) };
}

function createDevice(os: System, { url }: Services): Device {
  const hosts = {
    API_HOST: url,
    FORM_HOST: url,
    UPLOAD_HOST: url,
    STORAGE_HOST: `${url}/storage`,
    REAL_TIME_HOST: url.replace('http', 'ws'),
  };
  return { os, settings: readBuildSettings(hosts), clock: new Clock(), problems: [] };
}

/** Returns what went wrong, or nothing if all went well. */
async function playStep(os: System, installation: Installation, step: Steps[string]): Promise<string[]> {
  const services = await startServices();
  const phone = new Phone(installation, createDevice(os, services));
  const note = (error: unknown) => phone.device.problems.push(inspect(error));
  process.on('unhandledRejection', note).on('uncaughtException', note);
  await Promise.race([step(phone, services).then(() => phone.wait(AFTERMATH_MS)), giveUp()]).catch(note);
  await services.close();
  await phone.stop();
  process.off('unhandledRejection', note).off('uncaughtException', note);

  const problems = [...new Set(phone.takeProblems())];
  const calls = services.received().map(({ method, path, status }) => `${status} ${method} ${path}`);
  return problems.length > 0 ? [...problems, ...phone.describe(), 'Last calls:', ...calls.slice(-10)] : [];
}

function tell(os: System, name: string, failure: string[]): boolean {
  console.log(`${failure.length > 0 ? '✗' : '✓'} ${os}: ${name}`);
  for (const lines of failure) console.log(lines.replaceAll(/^/gm, '    '));
  return failure.length === 0;
}

/** Plays the steps of all files, or of the named ones, on an exported bundle, and says whether all went well. */
export async function playJourney(os: System, exported: string, files: string[]): Promise<boolean> {
  const { installation, missing } = await install(os, exported);
  const modules = await importFolder<StepFile>('steps', files);
  let passed = tell(os, 'the phone has each native view and module that the application needs', missing);
  const steps = modules.flatMap((file) => Object.entries({ ...file.steps, ...file[`${os}Steps`] }));
  for (const [name, step] of steps) passed = tell(os, name, await playStep(os, installation, step)) && passed;
  return passed;
}
