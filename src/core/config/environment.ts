import type { EnvironmentName } from '../../../settings/types';
import { build } from '../../platform/build';
import { withScheme } from '../../platform/http/withScheme';

/** The environment that this build talks to. */
export const ENVIROMENT: EnvironmentName = 'production';

const enviromentFormBuilder = { testing: 'homolog', staging: 'staging', production: 'production' } as const;

function addresses(name: EnvironmentName) {
  const hosts = build.settings.environments[name];
  const api = `${withScheme(hosts.apiHost)}/privado/vexo`;
  return {
    apiUrl: `${api}/serverless/v1/setup`,
    apiBundleConfiguracao: `${api}/serverless/v1/bundleConfig`,
    templatePesquisa: `${api}/ocorrencia/v1/gan/setup/pesquisa`,
    urlLoginSandbox: `${api}/painel_publico/v1/gan/login`,
    urlAplicacoesSandbox: `${api}/painel_publico/v1/gpu/aplicacoes`,
    urlRecuperarSenhaSandbox: `${api}/painel_publico/v1/gan/login/forgot_password`,
    urlMeeting: `${api}/meeting/v1/gbe/chamada`,
    urlRealTime: withScheme(hosts.realTimeHost, 'wss'),
    hostNameDeepLink: hosts.deepLinkHost,
    enviromentFormBuilder: enviromentFormBuilder[name],
    idFormLoginSandbox: hosts.idFormLoginSandbox,
    idFormRecuperarSenhaSandbox: hosts.idFormRecuperarSenhaSandbox,
  };
}

/** Addresses of the platform's services, for each value of `ENVIROMENT`. */
export const enviromentConfig = {
  get testing() {
    return addresses('testing');
  },
  get staging() {
    return addresses('staging');
  },
  get production() {
    return addresses('production');
  },
};

export const enumInstaciaApp = { SANDBOX: 1, PRODUCAO: 2 } as const;

const IosBundlesSandbox = build.settings.sandboxBundlesIos;

/** Whether this is the sandbox application. Only its bundle id shows that. */
export const isSandbox = (): boolean =>
  build.platformName === 'ios'
    ? IosBundlesSandbox.includes(build.bundleId)
    : build.bundleId === build.settings.sandboxBundleAndroid;

export const isProduction = () => !isSandbox();

export const getInstaciaApp = () => (isSandbox() ? enumInstaciaApp.SANDBOX : enumInstaciaApp.PRODUCAO);
