import {
  getConfigMeusProtocolos,
  getConfigPINSS,
  getConfigTrocarSenha,
  getOfereceBiometria,
  getTextosPINSS,
} from '../core/config';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../core/functionalityConfig/slice';
import type { RootState } from '../core/store';

// The operator's settings for the profile.

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.MeuPerfil);
const getParametros = (state: RootState) => getConfigMeuPerfil(state)?.parametros;

export const getConfigMeuPerfil = (state: RootState) => getSlice(state)?.data;
export const getLoadingMeuPerfil = (state: RootState) => getSlice(state)?.loading;
/** Without the operator's word, a visitor would see a button without text. */
export const getLabelBotaoLogar = (state: RootState) => String(getParametros(state)?.labelBotaoLogar ?? 'Entrar');
export const getTituloVisitante = (state: RootState) => getParametros(state)?.tituloVisitante as string | undefined;
export const getMensagemVisitante = (state: RootState) => getParametros(state)?.textoVisitante as string | undefined;
export const getTituloSeguranca = (state: RootState) =>
  getParametros(state)?.textos?.tituloTelaCentralSeguranca ?? 'Central de segurança';

/** The settings that decide which entries the first menu has, joined into one text that is easy to compare. */
export function getOferta(state: RootState) {
  const entradas = [getConfigMeusProtocolos(state), getConfigPINSS(state), getConfigTrocarSenha(state)];
  const ativos = [...entradas.map((entrada) => entrada?.ativo), getOfereceBiometria(state)];
  return JSON.stringify([...ativos, getTextosPINSS(state)?.nome]);
}
