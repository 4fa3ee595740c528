/*
 * Sends HTTP requests through axios and turns their outcome into a result that holds either the
 * data or a message to show, so a failed request reaches the caller as a value and not as an
 * exception. The constructor fills a block of details about the caller, `updateConfig` adds to it,
 * and each request carries the block as it stands at that moment.
 */
import axios from 'axios';

type Value = string | number | null;

interface Updates {
  versaoConfigurador?: Value;
  versaoPlataforma?: Value;
  versaoNavegador?: Value;
  latitude?: Value;
  longitude?: Value;
  push?: Value;
  voip?: Value;
  zorna?: Value;
  zornaCrm?: Value;
}

interface Settings extends Updates {
  bundle: string;
  versao: string;
  versaoConfigurador: Value;
  plataforma: string;
  versaoPlataforma: Value;
  navegador?: Value;
}

interface Request {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: object;
}

/**
 * `status` here is a flag that tells the two shapes apart, not the HTTP status: check it before
 * reading `data` or `message`.
 */
type Result<Data> = { status: true; data: Data } | { status: false; message: string };

const SUCCESS = 'Requisição realizada com sucesso.';
const FORBIDDEN = 'Desculpe mas você não possui permissão para realizar a requisição.';
const UNEXPECTED = 'Ocorreu um erro inesperado ao realizar a requisição. Por favor tente novamente mais tarde.';

const messages: Record<number, string> = {
  200: SUCCESS,
  201: SUCCESS,
  400: 'Falha ao realizar requisição, verifique os parâmetros preenchidos e tente novamente.',
  401: FORBIDDEN,
  403: FORBIDDEN,
  404: 'Requisição solicitada não pode ser encontrada.',
  408: 'Não conseguimos obter uma resposta para a requisição. Por favor tente novamente mais tarde.',
  500: 'Ocorreu uma falha interna no servidor. Por favor tente novamente mais tarde.',
};

type Section = 'app' | 'dispositivo' | 'localidade' | 'token';

/**
 * Sends requests with a `sistema` block, which describes the application and device. Offered to users of this library;
 * the application has an HTTP client of its own.
 */
export class Conectividade {
  /**
   * Partial because `localidade` and `token` don't exist until a value for them is given.
   */
  private readonly sistema: Partial<Record<Section, object>>;

  constructor(settings: Settings) {
    const { bundle, versao, versaoConfigurador, plataforma, versaoPlataforma, navegador } = settings;
    this.sistema = { app: { bundle, versao, versaoConfigurador }, dispositivo: { plataforma, versaoPlataforma } };
    // Goes through `write` so that an empty browser leaves no key. The values in the line above
    // are stored as they come.
    this.write('dispositivo', { navegador });
    this.updateConfig(settings);
  }

  /** Ignores values that are empty, zero or missing. */
  updateConfig(updates: Updates) {
    const { versaoConfigurador, versaoPlataforma, versaoNavegador, latitude, longitude } = updates;
    const { push, voip, zorna, zornaCrm } = updates;
    this.write('app', { versaoConfigurador });
    this.write('dispositivo', { versaoPlataforma, versaoNavegador });
    this.write('localidade', { latitude, longitude });
    this.write('token', { push, voip, zorna, zornaCrm });
  }

  getDefaultMessage(status?: number | null): string {
    // A missing status becomes 0, which has no entry, so it gets the same text as an unlisted
    // status such as 502.
    return messages[status ?? 0] ?? UNEXPECTED;
  }

  /** Only the status 200 is a success. */
  async doRequest<Data = unknown>({ method, url, headers = {}, body = {} }: Request): Promise<Result<Data>> {
    try {
      // `sistema` comes after the spread, so it replaces a field of that name in the body. Without
      // `validateStatus: null`, axios would throw on a 404 or 500, and the server's own message
      // would be lost in the catch.
      const request = { method, url, headers, data: { ...body, sistema: this.sistema }, validateStatus: null };
      const { status, data } = await axios.request(request);
      if (status === 200) return { status: true, data };
      return { status: false, message: data?.message || this.getDefaultMessage(status) };
    } catch {
      return { status: false, message: this.getDefaultMessage() };
    }
  }

  private write(section: Section, values: Record<string, Value | undefined>) {
    const given = Object.entries(values).filter(([, value]) => value);
    // With nothing given, the section isn't touched or created. Otherwise new values go over the
    // old ones: `push` followed by `voip` leaves both.
    if (given.length > 0) this.sistema[section] = { ...this.sistema[section], ...Object.fromEntries(given) };
  }
}
