import { build } from '../../src/platform/build';
import { withScheme } from '../../src/platform/http/withScheme';

const PATH = '/privado/vexo/form_builder/v1/gan';

/** The build's hosts by the names that a form's parameters use. */
const hostOf = {
  production: 'production',
  staging: 'staging',
  development: 'testing',
  homolog: 'testing',
} as const;

export const validateEnviroment = (name: unknown): name is keyof typeof hostOf =>
  typeof name === 'string' && Object.hasOwn(hostOf, name);

/** Addresses of the form service. An unknown name leads to the testing host. */
export function getEnviroment(name: unknown) {
  const { formHost } = build.settings.environments[hostOf[validateEnviroment(name) ? name : 'homolog']];
  const baseUrl = `${withScheme(formHost)}${PATH}`;
  return { baseUrl, middlewareUrl: `${baseUrl}/{clientKey}/request` };
}
