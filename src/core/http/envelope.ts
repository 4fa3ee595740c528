import { build } from '../../platform/build';
import { getBundleId } from '../config/bundleInForce';
import { getInstaciaApp, isSandbox } from '../config/environment';
import { getConfigKxHash, getConfigVersion } from '../config/selectors';
import { getTokenUsuarioLogado } from '../member/slice';
import { getTokenPushNotification, getTokenVoipNotification } from '../push/slice';
import { store } from '../store';
import type { Rota } from '../types';
import { appInfo } from './appInfo';

/** Header names with their values. A header without a value is not sent. */
export type RequestHeaders = Record<string, string | number | null | undefined>;

export const conexaoApiDefault = { canal: 'appMobile' } as const;

/** The endpoints whose calls are wrapped in the envelope. All others get the caller's payload as it is. */
export const connectPayload: readonly string[] = [
  'contatos',
  'mensageria',
  'inbox',
  'termosUsoUltimoValido',
  'termosUsoConfirmarAceite',
  'termosUsoVerificarAceite',
  'solicitacao',
  'detalheSolicitacao',
  'obterModelosCartaoVirtual',
  'grupoFamiliar',
  'formPreLoadData',
  'cms',
  'banners',
  'termoUso',
  'chavePasse',
  'chavePasseVisitante',
  'kxHub',
  'pesquisaEnvio',
  'cancelarConsultaPA',
  'obterAutorizacaoTeleconsulta',
  'registraAcesso',
  'cmsPublicacao',
  'gerarTokenBiometria',
  'validarTokenBiometria',
  'invalidaTokenBiometria',
  'validarMagicLink',
];

/** If an answer to one of these calls offers new session data, the offer is ignored. */
export const isRelogin = (rota: Rota | undefined) => rota?.urlBase === 'contatos';

interface TokensNotificacao {
  push?: string;
  voip?: string;
}

/**
 * The envelope: the caller's payload, with the member, operator and installation that send it. Unset fields are left
 * out.
 */
export function buildRequestKxHub(headers: RequestHeaders, payload: object, idFuncionalidade?: string) {
  const state = store.getState();
  const bundle = getBundleId() ?? undefined;
  const token: TokensNotificacao = {
    push: getTokenPushNotification(state) ?? undefined,
    voip: getTokenVoipNotification(state) ?? undefined,
  };
  const baseHeaders: RequestHeaders = {
    ...headers,
    kxhash: getConfigKxHash(state),
    bundle,
    instancia_aplicacao: getInstaciaApp(),
    Authorization: getTokenUsuarioLogado(state),
  };
  const sistema = {
    app: {
      bundle,
      canal: conexaoApiDefault.canal,
      versao: appInfo.version,
      versaoConfigurador: getConfigVersion(state) ?? undefined,
      idFuncionalidade,
      sandbox: isSandbox(),
    },
    dispositivo: { plataforma: build.platformName, versaoPlataforma: appInfo.systemVersion },
    localidade: {},
    token,
  };
  return { baseHeaders, body: { sistema, negocio: { ...payload } } };
}

type RequestKxHub = ReturnType<typeof buildRequestKxHub>['body'];
export const isEnvelope = (body: object): body is RequestKxHub => 'sistema' in body;
