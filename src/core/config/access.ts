import { toNumber } from '../helpers/values';
import type { RootState } from '../store';
import type { EntradaAcesso } from '../types';
import { layLoginTexts, layRecoveryTexts } from './ownTexts';
import { getConfigurador } from './selectors';

// The access screens as the operator configures them. Any entry, route or text may be missing.

const noEntry: EntradaAcesso = {};

export const getConfigAcesso = (state: RootState) => getConfigurador(state).configuracaoAcesso;
export const getBoasVindas = (state: RootState) => getConfigAcesso(state)?.boasVindas;
export const getConfigLogin = (state: RootState) => getConfigAcesso(state)?.login ?? noEntry;
export const getConfigPrimeiroAcesso = (state: RootState) => getConfigAcesso(state)?.primeiroAcesso;
export const getConfigRecuperarSenha = (state: RootState) => getConfigAcesso(state)?.recuperarSenha;
/** @public */
export const getConfigConfirmarCodigo = (state: RootState) => getConfigAcesso(state)?.confirmarCodigo;
/** @public */
export const getConfigConfirmarIdentidade = (state: RootState) => getConfigAcesso(state)?.confirmarIdentidade;
/** @public */
export const getConfigRedefinirSenha = (state: RootState) => getConfigAcesso(state)?.redefinirSenha;
export const getConfigTrocarSenha = (state: RootState) => getConfigAcesso(state)?.trocarSenha;
export const getConfigCentralDeAjuda = (state: RootState) => getConfigAcesso(state)?.centralDeAjuda;
export const getConfigMeusProtocolos = (state: RootState) => getConfigAcesso(state)?.meusProtocolos;
export const getConfigPINSS = (state: RootState) => getConfigAcesso(state)?.PINSS;

export const getRotaRelogin = (state: RootState) => getConfigLogin(state).rotas?.relogin;
export const getRotaSolicitaRelogin = (state: RootState) => getConfigLogin(state).rotas?.solicitaRelogin;
export const getRotaObtemDadosRelogin = (state: RootState) => getConfigLogin(state).rotas?.obtemDadosRelogin;
export const getRotaLogout = (state: RootState) => getConfigLogin(state).rotas?.logout;
/** @public */
export const getRotaRegistroChavePublica = (state: RootState) => getConfigLogin(state).rotas?.registroChavePublica;
/** @public */
export const getRotaDesafioAutenticacao = (state: RootState) => getConfigLogin(state).rotas?.desafioAutenticacao;

export const getIdTermosUsoPadrao = (state: RootState) =>
  getConfigLogin(state).parametros?.idTermosUso as string | undefined;
export const getOfereceBiometria = (state: RootState) =>
  getConfigLogin(state).parametros?.utilizaBiometria as boolean | undefined;
export const getTextosLogin = (state: RootState) => layLoginTexts(getConfigLogin(state).parametros?.textos);
export const getTextosRecuperarSenha = (state: RootState) =>
  layRecoveryTexts(getConfigRecuperarSenha(state)?.parametros?.textos);
export const getTextosPINSS = (state: RootState) => getConfigPINSS(state)?.parametros?.textos;
/** @public */
export const getQuantidadeItemListaCarencias = (state: RootState) =>
  toNumber(getConfigPINSS(state)?.parametros?.quantidadeItensLista, undefined);
