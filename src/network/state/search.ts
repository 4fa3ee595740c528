import type { RootState } from '../../core/store';
import { EnumTipoPesquisa, type ItemHistorico, type Selecoes, type TipoPesquisa } from '../types';

interface BuscaRedeState extends Selecoes {
  nomePrestador: string;
}

// Each choice empties those that depend on it.
const afterEspecialidade = { subespecialidade: null };
const afterTipoPrestador = { especialidade: null, ...afterEspecialidade };
const afterRegiao = { tipoPrestador: null, ...afterTipoPrestador };
const afterPlano = { regiao: null, ...afterRegiao };

const initialState: BuscaRedeState = {
  plano: null,
  ...afterPlano,
  nomePrestador: '',
  tipoPesquisa: EnumTipoPesquisa.especialidade,
};

/** Sets the plan but keeps the other choices, unlike `setPlano`, which clears them. */
export const setPlanoInicial = (payload: Selecoes['plano']) =>
  ({ type: 'BUSCA_REDE:SET_PLANO_INICIAL', payload }) as const;
export const setPlano = (payload: Selecoes['plano']) => ({ type: 'BUSCA_REDE:SET_PLANO', payload }) as const;
export const setRegiao = (payload: Selecoes['regiao']) => ({ type: 'BUSCA_REDE:SET_REGIAO', payload }) as const;
export const setTipoPrestador = (payload: Selecoes['tipoPrestador']) =>
  ({ type: 'BUSCA_REDE:SET_TIPO_PRESTADOR', payload }) as const;
export const setEspecialidade = (payload: Selecoes['especialidade']) =>
  ({ type: 'BUSCA_REDE:SET_ESPECIALIDADE', payload }) as const;
export const setSubespecialidade = (payload: Selecoes['subespecialidade']) =>
  ({ type: 'BUSCA_REDE:SET_SUBESPECIALIDADE', payload }) as const;
export const setNomePrestador = (payload: string) => ({ type: 'BUSCA_REDE:SET_NOME_PRESTADOR', payload }) as const;
export const setTipoPesquisa = (payload: TipoPesquisa) => ({ type: 'BUSCA_REDE:SET_TIPO_PESQUISA', payload }) as const;

export type BuscaRedeAction = ReturnType<
  | typeof setPlanoInicial
  | typeof setPlano
  | typeof setRegiao
  | typeof setTipoPrestador
  | typeof setEspecialidade
  | typeof setSubespecialidade
  | typeof setNomePrestador
  | typeof setTipoPesquisa
>;

export function buscaRedeReducer(
  state = initialState,
  action: BuscaRedeAction | { type: 'LOGIN_SUCCESS' },
): BuscaRedeState {
  switch (action.type) {
    case 'BUSCA_REDE:SET_PLANO_INICIAL':
      return { ...state, plano: action.payload };
    case 'BUSCA_REDE:SET_PLANO':
      return { ...state, plano: action.payload, ...afterPlano };
    case 'BUSCA_REDE:SET_REGIAO':
      return { ...state, regiao: action.payload, ...afterRegiao };
    case 'BUSCA_REDE:SET_TIPO_PRESTADOR':
      return { ...state, tipoPrestador: action.payload, ...afterTipoPrestador };
    case 'BUSCA_REDE:SET_ESPECIALIDADE':
      return { ...state, especialidade: action.payload, ...afterEspecialidade };
    case 'BUSCA_REDE:SET_SUBESPECIALIDADE':
      return { ...state, subespecialidade: action.payload };
    case 'BUSCA_REDE:SET_NOME_PRESTADOR':
      return { ...state, nomePrestador: action.payload };
    case 'BUSCA_REDE:SET_TIPO_PESQUISA':
      return { ...state, tipoPesquisa: action.payload };
    // Clears a visitor's choice at the login, so that the member's own plan can be chosen.
    case 'LOGIN_SUCCESS':
      return initialState;
    default:
      return state;
  }
}

export const getPlanoBuscaRede = (state: RootState) => state.buscaRede.plano;
export const getRegiaoBuscaRede = (state: RootState) => state.buscaRede.regiao;
export const getTipoPrestadorBuscaRede = (state: RootState) => state.buscaRede.tipoPrestador;
export const getEspecialidadeBuscaRede = (state: RootState) => state.buscaRede.especialidade;
export const getSubespecialidadeBuscaRede = (state: RootState) => state.buscaRede.subespecialidade;
export const getNomePrestadorBuscaRede = (state: RootState) => state.buscaRede.nomePrestador;
export const getTipoPesquisaBuscaRede = (state: RootState) => state.buscaRede.tipoPesquisa;

/** The current search as an entry of the history. */
export function getItemHistoricoBuscaRede(state: RootState): ItemHistorico {
  const { nomePrestador, ...selecoes } = state.buscaRede;
  return { ...selecoes, nome: nomePrestador };
}
