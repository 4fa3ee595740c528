import { type Services, startServices } from '../index.ts';
import { testApplication } from './application.ts';

/**
 * Starts services for the tests of one file, with calls for both operators' applications. Usable from the first hook
 * on.
 */
export function runningServices() {
  const services = {} as Services;
  beforeAll(async () => {
    Object.assign(services, await startServices());
  });
  afterAll(() => services.close());

  const application =
    (key: string): ReturnType<typeof testApplication> =>
    (...given) =>
      testApplication(services.url, key)(...given);
  return { services, zelumar: application('zelumar'), brisalva: application('brisalva') };
}
