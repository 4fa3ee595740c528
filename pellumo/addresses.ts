import { build } from '../src/platform/build';

/** The build's hosts by the names that this library's callers use. */
const hostOf = { development: 'testing', testing: 'testing', staging: 'staging', production: 'production' } as const;

const isEnvironment = (name: string): name is keyof typeof hostOf => Object.hasOwn(hostOf, name);

/** Where the setup service is in an environment. */
export function getAddresses(env: string) {
  if (!isEnvironment(env)) throw new Error(`There is no environment "${env}".`);
  const { apiHost } = build.settings.environments[hostOf[env]];
  const host = apiHost.includes('://') ? apiHost : `https://${apiHost}`;
  const setup = `${host}/privado/vexo/serverless/v1/setup`;
  return {
    env,
    SETUP_APP: setup,
    SETUP_FUNCIONALIDADE: `${setup}/funcionalidade`,
    SETUP_ESQUEMA_COR: `${setup}/esquemaCor`,
    SETUP_TEMPLATE_SOLICITACAO: `${setup}/template`,
    SETUP_TEMPLATE_PESQUISA: `${host}/privado/vexo/ocorrencia/v1/gan/setup/pesquisa`,
    VALIDATE_ORIGEM: `${setup}/origem`,
  };
}
