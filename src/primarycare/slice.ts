import { findDadosBeneficiario, findDadosBeneficiarioFromChaveUnica } from '../core/member/lookups';
import { getBeneficiarios } from '../core/member/slice';
import type { RootState } from '../core/store';
import type { BeneficiarioAPS, Codigo } from './types';

/** The booking in progress. Each step overwrites its own fields; nothing clears them. */
export interface Agendamento {
  /** Compare it strictly: 0 means remote, and an empty text that no kind is chosen. */
  tipoAgenda: Codigo;
  idAtividade: Codigo;
  idAtendimento: Codigo;
  idTipoAtendimento: Codigo;
  idLocal: Codigo;
  idProfissional: Codigo;
  idAgenda: Codigo;
  dataHora: string;
  dadosContato: object | null;
  idRegiao: Codigo;
}

interface State {
  beneficiario: BeneficiarioAPS | null;
  agendamento: Agendamento;
}

const initialState: State = {
  beneficiario: null,
  agendamento: {
    tipoAgenda: '',
    idAtividade: '',
    idAtendimento: '',
    idTipoAtendimento: '',
    idLocal: '',
    idProfissional: '',
    idAgenda: '',
    dataHora: '',
    dadosContato: null,
    idRegiao: '',
  },
};

const action = <Name extends string, Payload>(name: Name, payload: Payload) =>
  ({ type: `APS/${name}`, payload }) as const;

export const setBeneficiario = (payload: BeneficiarioAPS) => action('setBeneficiario', payload);
export const setIdAtividade = (payload: Pick<Agendamento, 'idAtividade' | 'idAtendimento'>) =>
  action('setIdAtividade', payload);
export const setIdTipoAtendimento = (payload: Codigo) => action('setIdTipoAtendimento', payload);
export const setTipoAgenda = (payload: Codigo) => action('setTipoAgenda', payload);
export const setDadosContato = (payload: object) => action('setDadosContato', payload);
export const setIdLocal = (payload: Codigo) => action('setIdLocal', payload);
export const setProfissional = (payload: Pick<Agendamento, 'idProfissional' | 'idAgenda' | 'dataHora'>) =>
  action('setProfissional', payload);

type APSAction = ReturnType<
  | typeof setBeneficiario
  | typeof setIdAtividade
  | typeof setIdTipoAtendimento
  | typeof setTipoAgenda
  | typeof setDadosContato
  | typeof setIdLocal
  | typeof setProfissional
>;

export function apsReducer(state = initialState, action: APSAction): State {
  const book = (changes: Partial<Agendamento>) => ({ ...state, agendamento: { ...state.agendamento, ...changes } });
  switch (action.type) {
    case 'APS/setBeneficiario':
      return { ...state, beneficiario: action.payload };
    case 'APS/setIdAtividade':
    case 'APS/setProfissional':
      return book(action.payload);
    case 'APS/setIdTipoAtendimento':
      return book({ idTipoAtendimento: action.payload });
    case 'APS/setTipoAgenda':
      return book({ tipoAgenda: action.payload });
    case 'APS/setDadosContato':
      return book({ dadosContato: action.payload });
    case 'APS/setIdLocal':
      return book({ idLocal: action.payload });
    default:
      return state;
  }
}

export const getBeneficiario = (state: RootState) => state.APS.beneficiario;
/** The chosen person, as the login knows them under the chosen contract, or else under another one. */
export function getPaciente(state: RootState) {
  const { chaveUnica, numeroContrato } = getBeneficiario(state) ?? {};
  const people = getBeneficiarios(state);
  return (
    findDadosBeneficiario(chaveUnica, people, numeroContrato) ?? findDadosBeneficiarioFromChaveUnica(chaveUnica, people)
  );
}
export const getDadosPessoais = (state: RootState) => getPaciente(state)?.dadosPessoais;
export const getPayloadAgendamento = (state: RootState) => state.APS.agendamento;
export const getIdAtividade = (state: RootState) => getPayloadAgendamento(state).idAtividade;
/** @public */
export const getIdAtendimento = (state: RootState) => getPayloadAgendamento(state).idAtendimento;
/** @public */
export const getIdTipoAtendimento = (state: RootState) => getPayloadAgendamento(state).idTipoAtendimento;
/** @public */
export const getIdLocal = (state: RootState) => getPayloadAgendamento(state).idLocal;
/** @public */
export const getIdRegiao = (state: RootState) => getPayloadAgendamento(state).idRegiao;
export const getTipoAgenda = (state: RootState) => getPayloadAgendamento(state).tipoAgenda;
