import axios from 'axios';
import { build } from '../src/platform/build';
import { withScheme } from '../src/platform/http/withScheme';

type Id = string | number;
type Params = Record<string, Id | null | undefined>;

interface Settings {
  bundle?: string;
  bundleWeb?: string;
  configVersion?: Id;
  platform?: string;
  platformVersion?: Id;
  appVersion?: string;
  env?: string;
  instanciaAplicacao?: Id;
}

/** The body of an answer with its HTTP status; a failure has one too. */
interface Reply {
  statusCode: number;
  bundle?: string;
  aplicacao?: { versao?: Id };
  [field: string]: unknown;
}

const origins = { plataforma: 1, funcionalidade: 2 };

const withValues = (params: Params): Params =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined && value !== null));

/** The build's hosts by the names that this library's callers use. */
const hostOf = { development: 'testing', testing: 'testing', staging: 'staging', production: 'production' } as const;

const isEnvironment = (name: string): name is keyof typeof hostOf => Object.hasOwn(hostOf, name);

/** The addresses of the setup service in an environment. */
function getAddresses(env: string) {
  if (!isEnvironment(env)) throw new Error(`There is no environment "${env}".`);
  const { apiHost } = build.settings.environments[hostOf[env]];
  const base = `${withScheme(apiHost)}/privado/vexo`;
  const setup = `${base}/serverless/v1/setup`;
  return {
    env,
    SETUP_APP: setup,
    SETUP_FUNCIONALIDADE: `${setup}/funcionalidade`,
    SETUP_ESQUEMA_COR: `${setup}/esquemaCor`,
    SETUP_TEMPLATE_SOLICITACAO: `${setup}/template`,
    SETUP_TEMPLATE_PESQUISA: `${base}/ocorrencia/v1/gan/setup/pesquisa`,
    VALIDATE_ORIGEM: `${setup}/origem`,
  };
}

/**
 * Client of the setup service. A call without an answer gives undefined. Offered to users of this library; the
 * application has an HTTP client of its own.
 */
export class Configurador {
  readonly timeout = 10000;
  private readonly settings: Settings;
  private readonly addresses: ReturnType<typeof getAddresses>;

  constructor({ env = 'production', ...settings }: Settings) {
    this.settings = settings;
    this.addresses = getAddresses(env);
  }

  mountParams(extra: Params = {}): Params {
    const { platform, appVersion, platformVersion, configVersion, bundle, bundleWeb } = this.settings;
    return withValues({
      plataforma: platform,
      appVersion,
      plataformaVersion: platformVersion,
      versao: configVersion || undefined,
      ...(bundle ? { bundle } : { bundleweb: bundleWeb || undefined }),
      ...extra,
      ...(extra.tipo && bundleWeb ? { refererParent: bundleWeb } : {}),
    });
  }

  /** Later calls send the bundle that the service answers here. */
  async validateOrigem(tipo: number, funcionalidade?: Id) {
    const reply = await this.request(this.addresses.VALIDATE_ORIGEM, this.mountParams({ tipo, funcionalidade }));
    if (reply?.bundle) this.settings.bundle = reply.bundle;
    return reply;
  }

  validateOrigemPlataforma() {
    return this.validateOrigem(origins.plataforma);
  }

  validateOrigemFuncionalidade(funcionalidade: Id) {
    return this.validateOrigem(origins.funcionalidade, funcionalidade);
  }

  /** Later calls send the configuration's version from this answer. */
  async getConfig(canal?: Id) {
    const reply = await this.request(this.addresses.SETUP_APP, this.mountParams(), { canal_atendimento: canal });
    if (reply?.aplicacao?.versao) this.settings.configVersion = reply.aplicacao.versao;
    return reply;
  }

  getFuncionalidade(funcionalidade: Id) {
    return this.request(this.addresses.SETUP_FUNCIONALIDADE, this.mountParams({ funcionalidade }));
  }

  getEsquemaCor(esquemaCor: Id) {
    return this.request(this.addresses.SETUP_ESQUEMA_COR, this.mountParams({ esquemaCor }));
  }

  getTemplateSolicitacao(idTemplate: Id) {
    return this.request(this.addresses.SETUP_TEMPLATE_SOLICITACAO, this.mountParams({ idTemplate }));
  }

  getTemplatePesquisa(pesquisa_envio_id: Id) {
    return this.request(this.addresses.SETUP_TEMPLATE_PESQUISA, this.mountParams({ pesquisa_envio_id }));
  }

  async request(url: string, params: Params, headers: Params = {}): Promise<Reply | undefined> {
    const own = { 'Content-Type': 'application/json', instancia_aplicacao: this.settings.instanciaAplicacao };
    try {
      const { status, data } = await axios.get(url, {
        params,
        headers: withValues({ ...own, ...headers }),
        // In a browser or on a phone, the HTTP library drops the content type of a request whose body is undefined.
        data: null,
        transformRequest: (body) => body,
        timeout: this.timeout,
        validateStatus: null,
      });
      return { ...(typeof data === 'object' && data), statusCode: status };
    } catch {
      return undefined;
    }
  }
}
