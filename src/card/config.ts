import { getCorPrimariaAplicacao } from '../core/colourScheme/slice';
import { textsOver } from '../core/config/texts';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../core/functionalityConfig/slice';
import { mensagensPadrao } from '../core/messages';
import type { RootState } from '../core/store';
import type { ParametrosCartao } from './types';

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.CartaoVirtual);

// The card's configuration is never cleared, so that the card also opens offline.

export const getConfigCartao = (state: RootState) => getSlice(state)?.data;
export const getLoadingConfig = (state: RootState) => getSlice(state)?.loading;
export const getErrorConfig = (state: RootState) => getSlice(state)?.error;
export const getParametros = (state: RootState): ParametrosCartao | undefined => getConfigCartao(state)?.parametros;

/** The background of the family card's screens. Their texts are white, so there must be one. */
export const getCorFundoTela = (state: RootState) =>
  getParametros(state)?.corFundoTelaCartao ?? getCorPrimariaAplicacao(state);

/** Lays the operator's texts over those that members read otherwise. */
const layTexts = textsOver({
  tituloErroDadosIncompletos: 'Dados incompletos',
  textoErroDadosIncompletos: 'Faltam dados no seu cadastro para mostrar a carteirinha.',
  tituloErroCartaoNaoCadastrado: 'Carteirinha indisponível',
  textoErroCartaoNaoCadastrado: 'Não encontramos a carteirinha desta pessoa.',
  labelBotaoErroCartaoNaoCadastrado: 'VER CONTATOS',
  tituloErroCarregamento: mensagensPadrao.tituloErroApi,
  textoErroCarregamento: 'Não foi possível mostrar a carteirinha.',
  labelBotaoErroCarregamento: 'TENTAR NOVAMENTE',
  tituloTokenGeradoSucesso: 'Token gerado',
  tituloAlertaSemConexao: 'Token gerado sem conexão',
  mensagemAlertaSemConexao: 'Se o token for recusado, confira a data e a hora do seu celular.',
  tituloCarenciaVazia: 'Nenhuma carência',
});
export const getTextos = (state: RootState) => layTexts(getParametros(state)?.textos);
