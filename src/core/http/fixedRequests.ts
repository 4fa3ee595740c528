import { build } from '../../platform/build';
import type { PedidoEsquemaCor } from '../colourScheme/slice';
import { getBundleId } from '../config/bundleInForce';
import { ENVIROMENT, enviromentConfig, getInstaciaApp } from '../config/environment';
import { getConfigVersion } from '../config/selectors';
import { getTokenUsuarioLogado } from '../member/slice';
import { store } from '../store';
import { appInfo } from './appInfo';
import { conexaoApiDefault, type RequestHeaders } from './envelope';
import type { RequestDescription } from './transport';

// The calls with fixed addresses, which don't need the operator's route table.

type FixedRequest = Omit<RequestDescription, 'timeout'>;

const json = { 'Content-Type': 'application/json' };
const addresses = () => enviromentConfig[ENVIROMENT];
const configVersion = () => getConfigVersion(store.getState());
const installed = () => ({ appVersao: appInfo.version, plataforma: build.platformName, configVersao: configVersion() });

export const configRequest = (headers: RequestHeaders): FixedRequest => ({
  url: addresses().apiUrl,
  method: 'GET',
  headers: {
    ...json,
    bundle: getBundleId(),
    instancia_aplicacao: getInstaciaApp(),
    canal_atendimento: conexaoApiDefault.canal,
    ...headers,
  },
  params: { bundle: getBundleId(), ...installed() },
});

/** Asks which operator's application has this installation's bundle id. */
export const bundleConfiguracaoRequest = (headers: RequestHeaders): FixedRequest => ({
  url: addresses().apiBundleConfiguracao,
  method: 'GET',
  headers: { ...json, bundle: appInfo.bundleId, instancia_aplicacao: getInstaciaApp(), ...headers },
  params: { bundleAplicacao: appInfo.bundleId, ...installed() },
});

export const esquemaCorRequest = ({ esquemaCor, versao }: PedidoEsquemaCor): FixedRequest => ({
  url: `${addresses().apiUrl}/esquemaCor`,
  method: 'GET',
  headers: { ...json, bundle: getBundleId(), instancia_aplicacao: getInstaciaApp() },
  params: { bundle: getBundleId(), versao: configVersion() || versao, esquemaCor },
});

export const templateSolicitacaoRequest = (idTemplate: string): FixedRequest => ({
  url: `${addresses().apiUrl}/template`,
  method: 'GET',
  headers: { ...json, instancia_aplicacao: getInstaciaApp() },
  params: { idTemplate, bundle: getBundleId() },
});

export const templatePesquisaRequest = (pesquisa_envio_id: string): FixedRequest => ({
  url: addresses().templatePesquisa,
  method: 'GET',
  headers: { ...json, instancia_aplicacao: getInstaciaApp() },
  params: { pesquisa_envio_id, bundle: getBundleId() },
});

export const funcionalidadeRequest = (headers: RequestHeaders, idFuncionalidade: string): FixedRequest => ({
  url: `${addresses().apiUrl}/funcionalidade`,
  method: 'GET',
  headers: { ...json, instancia_aplicacao: getInstaciaApp(), ...headers },
  params: { bundle: getBundleId(), versao: configVersion(), funcionalidade: idFuncionalidade },
});

export const meetingRequest = (url: string, data: unknown): FixedRequest => ({
  url,
  method: 'POST',
  headers: {
    Authorization: getTokenUsuarioLogado(store.getState()),
    bundle: getBundleId(),
    instancia_aplicacao: getInstaciaApp(),
  },
  data,
});

export const loginSandboxRequest = (data: unknown): FixedRequest => ({
  url: addresses().urlLoginSandbox,
  method: 'POST',
  headers: { instancia_aplicacao: getInstaciaApp() },
  data,
});

export const recuperarSenhaSandboxRequest = (data: unknown): FixedRequest => ({
  url: addresses().urlRecuperarSenhaSandbox,
  method: 'POST',
  headers: { bundle: getBundleId(), instancia_aplicacao: getInstaciaApp() },
  data,
});

/**
 * Here the header's name is in lower case, so that the sandbox's own token isn't compared with the member's session.
 */
export const aplicacoesSandboxRequest = (authorization: string | null): FixedRequest => ({
  url: addresses().urlAplicacoesSandbox,
  method: 'GET',
  headers: { authorization, instancia_aplicacao: getInstaciaApp() },
});
