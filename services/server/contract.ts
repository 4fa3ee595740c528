/*
 * Checks the outer form of a call: its headers, and the envelope that some endpoints put around
 * their payload. Faults come back as text for the caller to raise, and undefined means that none
 * was found.
 */
import { findFault, type Shape } from './shape.ts';

/** Logical endpoints whose calls wrap their payload in the envelope; all others send it bare. */
const enveloped = new Set(
  `contatos mensageria inbox termosUsoUltimoValido termosUsoConfirmarAceite termosUsoVerificarAceite solicitacao
  detalheSolicitacao obterModelosCartaoVirtual grupoFamiliar formPreLoadData cms banners termoUso chavePasse
  chavePasseVisitante kxHub pesquisaEnvio cancelarConsultaPA obterAutorizacaoTeleconsulta registraAcesso cmsPublicacao
  gerarTokenBiometria validarTokenBiometria invalidaTokenBiometria validarMagicLink`.split(/\s+/),
);

export const isEnveloped = (urlBase: string) => enveloped.has(urlBase);

const envelope = {
  sistema: {
    app: {
      bundle: 'text',
      canal: 'text',
      versao: 'text',
      'versaoConfigurador?': 'text',
      'idFuncionalidade?': 'text',
      sandbox: 'flag',
    },
    dispositivo: { plataforma: 'text', 'versaoPlataforma?': 'text' },
    localidade: {},
    token: { 'push?': 'text', 'voip?': 'text' },
  },
  negocio: 'record',
} as const satisfies Shape;

/**
 * Holds either a fault or a payload, so look at the fault before using the rest.
 */
export interface Opened {
  payload?: unknown;
  /** Where the device's notifications go. */
  pushTokens?: { push?: string; voip?: string };
  fault?: string;
}

/** Takes the payload out of the envelope, or says what is wrong with it. */
export function openEnvelope(body: unknown, headers: Record<string, string | undefined>): Opened {
  // This must come first: the cast and the reads below rely on the envelope having this shape,
  // while the body may be undefined or plain text.
  const fault = findFault(body, envelope, 'O envelope');
  if (fault) return { fault };
  const { sistema, negocio } = body as { sistema: Record<string, Record<string, unknown>>; negocio: unknown };
  if (sistema.app.canal !== 'appMobile') return { fault: 'O canal do envelope deve ser "appMobile".' };
  if (sistema.app.bundle !== headers.bundle) return { fault: 'O bundle do envelope difere do bundle do cabeçalho.' };
  // Header "1" requires sandbox true; any other value, or no header, requires false.
  if (sistema.app.sandbox !== (headers.instancia_aplicacao === '1'))
    return { fault: 'O envelope e o cabeçalho "instancia_aplicacao" discordam sobre o sandbox.' };
  if (!isPlatform(sistema.dispositivo.plataforma))
    return { fault: 'A plataforma do envelope deve ser "android" ou "ios".' };
  // Only the envelope has been checked by now. The payload is still to be compared with the
  // route's own shape, which readPayload does.
  return { payload: negocio, pushTokens: sistema.token };
}

export const isPlatform = (value: unknown) => value === 'android' || value === 'ios';

/** Says which header is missing or wrong. `forms` has each header's allowed values; an empty list allows any. */
export function findHeaderFault(headers: Record<string, unknown>, forms: Record<string, string[]>): string | undefined {
  for (const [name, values] of Object.entries(forms)) {
    // Node gives incoming header names in lower case, while the message keeps the spelling of the
    // contract.
    const given = headers[name.toLowerCase()];
    // An empty header counts as one that wasn't sent. The loop stops at the first fault, so a call
    // with two learns of them one at a time.
    if (typeof given !== 'string' || given === '') return `O cabeçalho "${name}" não foi enviado.`;
    if (values.length > 0 && !values.includes(given))
      return `O cabeçalho "${name}" deve ser ${values.map((value) => `"${value}"`).join(' ou ')}.`;
  }
  return undefined;
}
