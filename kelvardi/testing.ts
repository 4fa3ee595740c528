// For tests of the documents manager over the local services.

import { buckets } from '../services/features/documents/buckets';
import { startServices } from '../services/index';
import { answerPicker, type SampleFile } from '../src/platform/browser/answerPicker';
import { build } from '../src/platform/build';
import { pickers } from '../src/platform/pickers';
import { getExtensionFromName } from './helpers';
import type { IntakeFile } from './types';

export type Services = Awaited<ReturnType<typeof startServices>>;

/** Starts local services and makes every environment use them. Close them after the tests. */
export async function startUploadServices(): Promise<Services> {
  const services = await startServices();
  for (const environment of Object.values(build.settings.environments)) {
    environment.uploadHost = services.url;
    environment.storageHost = `${services.url}/storage`;
  }
  return services;
}

/** The configuration that a host gives for a member of Zelumar Saúde, whose bucket has a path. */
export const memberConfig = (services: Services) => ({
  awsS3Config: buckets.zelumar,
  authConfig: {
    bundle: 'com.example.zelumar.operadora',
    authorization: services.signIn('marina').token,
    instancia_aplicacao: 2,
    idOperadora: '4101',
    chaveUnica: 'chave-da-marina',
  },
});

/** A file that has gone through the document picker. */
export async function pick(file: Partial<SampleFile> = {}): Promise<IntakeFile> {
  const sample = { name: 'Laudo médico.pdf', type: 'application/pdf', content: '%PDF laudo', ...file };
  const [picked] = await Promise.all([pickers.document(), answerPicker(sample)]);
  return { ...picked, ext: getExtensionFromName(sample.name) };
}

/** The pauses between attempts are shorter, and the time limits of calls and transfers are not. */
const SHORTEST_LIMIT_MS = 30_000;

/**
 * Runs timers fifty times as fast, so that a test needn't wait for the pauses between attempts. Time limits stay, because a
 * busy machine may need more than a fiftieth of them.
 */
export async function hurried<Result>(run: () => Promise<Result>): Promise<Result> {
  const { setTimeout } = globalThis;
  const sooner = (task: () => void, milliseconds = 0) =>
    setTimeout(task, milliseconds < SHORTEST_LIMIT_MS ? milliseconds / 50 : milliseconds);
  Object.assign(globalThis, { setTimeout: sooner });
  try {
    return await run();
  } finally {
    Object.assign(globalThis, { setTimeout });
  }
}
