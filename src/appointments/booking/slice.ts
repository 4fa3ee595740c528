/*
 * Holds the state of the one booking that can be under way, together with its requests, its search
 * results and a change of the responsible person. The reducer asks three helpers for changes to
 * the record of choices and a fourth for changes to everything around it, then merges both into a
 * new state. A helper returns undefined for an action that is not its own. Nothing here sends a
 * request: the actions that start one only raise a loading flag, which an outcome action lowers.
 */
import type { RootState } from '../../core/store';
import type { Talvez } from '../../core/types';
import type { ConfiguracoesAgenda } from '../types';
import type * as actions from './actions';
import type {
  ConsultaGravada,
  ContratoPermissoes,
  DadosNovaConsulta,
  DiaAgenda,
  FluxoAlteracaoResponsavel,
  Local,
} from './types';

/**
 * Derived from the exports of the actions' file, so a new creator joins the union by itself. Every
 * export there has to be a function that returns an action.
 */
type BookingAction = ReturnType<(typeof actions)[keyof typeof actions]>;

interface BookingState {
  /** The last booking that the server accepted. */
  data: ConsultaGravada;
  /**
   * The reason of the last failure, or false if there is none.
   */
  error: false | string;
  /**
   * Stands for bookings and queue entries alike. While it is true, `closeOlderBooking` lets no
   * other booking start.
   */
  loading: boolean;
  /** The free times that a search by a professional's name found. */
  profissionaisAgendas: DiaAgenda[];
  /**
   * Kept apart from `loading`, so that a search does not count as a booking being saved.
   */
  loadingProfissionaisAgendas: boolean;
  errorProfissionaisAgendas: string | null;
  novaConsulta: DadosNovaConsulta;
  fluxoAlterarReponsavelAtendimento: FluxoAlteracaoResponsavel;
  beneficiariosPermissoes: ContratoPermissoes[];
  /**
   * Missing from the initial state, so it is undefined until set and again after a reset.
   */
  configuracoesAgenda?: Talvez<ConfiguracoesAgenda>;
}

const paciente = { chaveUnica: '', numeroContrato: '', integracao: {} };
const responsavelAtendimento = { ...paciente, permissoesApp: {} };

/**
 * An empty `local.id` means that no place has been chosen. The choice of a professional tests for
 * exactly that value, so it must stay ''.
 */
const blank: DadosNovaConsulta = {
  tipoAgenda: { id: '', descricao: '' },
  paciente,
  responsavelAtendimento,
  especialidade: { id: '', descricao: '', servico: { idServico: '', descricao: '' } },
  nomeProfissional: '',
  locais: [],
  localIndefinido: true,
  local: { id: '', descricao: '', endereco: null },
  profissional: { id: '', nome: '', conselho: '', localAtendimento: { descricao: '' } },
  agenda: { idAgenda: '', dataHora: '' },
  dadosContato: {},
  questionario: {},
};

/**
 * Serves the initial state, a finished search and the clearing, so the three fields cannot drift
 * apart.
 */
const noSearch = { profissionaisAgendas: [], loadingProfissionaisAgendas: false, errorProfissionaisAgendas: null };

/**
 * A reset hands out this very object, so nobody may change it or its parts in place.
 */
const initialState: BookingState = {
  data: {},
  error: false,
  loading: false,
  ...noSearch,
  novaConsulta: blank,
  fluxoAlterarReponsavelAtendimento: {
    agenda: {},
    idMeeting: '',
    paciente,
    responsavelAtendimento,
    dadosContato: {},
    telaFinalizacaoAlteracaoResponsavel: '',
    ignoreChaveUnica: null,
  },
  beneficiariosPermissoes: [],
};

/**
 * Copies just these three fields, which keeps any others that a place carries out of the booking.
 */
const toLocal = ({ id, descricao, endereco }: Local): Local => ({ id, descricao, endereco });

function changesOfEspecialidade({ especialidade }: DadosNovaConsulta, action: BookingAction) {
  switch (action.type) {
    case 'MINHAS_CONSULTAS:SET_ESPECIALIDADE': {
      const { id, descricao } = action.payload.especialidade;
      // The service chosen before survives a new specialty: service 5 stays when specialty 3 is
      // set.
      return { especialidade: { ...especialidade, id, descricao } };
    }
    case 'MINHAS_CONSULTAS:SET_TIPO_SERVICO': {
      const { idServico, descricao } = action.payload.servico;
      return { especialidade: { ...especialidade, servico: { idServico, descricao } } };
    }
    case 'MINHAS_CONSULTAS:CLEAN_TIPO_SERVICO':
      return { especialidade: { ...especialidade, servico: blank.especialidade.servico } };
    case 'MINHAS_CONSULTAS:CLEAN_ESPECIALIDADE':
      return { especialidade: blank.especialidade };
  }
}

/**
 * Keeps the chosen place, the offered places and the flag for an open choice consistent with one
 * another.
 */
function changesOfLocal(
  { local, locais }: DadosNovaConsulta,
  action: BookingAction,
): Partial<DadosNovaConsulta> | undefined {
  switch (action.type) {
    case 'MINHAS_CONSULTAS:CLEAN_LOCAL':
      // Leaves `locais` alone, so the places offered earlier can still be searched.
      return { localIndefinido: true, local: blank.local };
    case 'MINHAS_CONSULTAS:SET_LOCAL':
      return { localIndefinido: false, locais: [], local: toLocal(action.payload.local) };
    case 'MINHAS_CONSULTAS:SET_LOCAL_INDEFINIDO':
      return { localIndefinido: true, locais: action.payload.locais, local: blank.local };
    case 'MINHAS_CONSULTAS:SEARCH_LOCAL':
      // Falls back to the current place if the id is not among those offered. The flag stays true
      // even on a match, since the member left the choice open.
      return { localIndefinido: true, local: toLocal(locais.find(({ id }) => id === action.payload.idLocal) ?? local) };
    case 'MINHAS_CONSULTAS:SET_PROFISSIONAL': {
      const { profissional } = action.payload;
      // A professional without a place gives an empty id, so the place still counts as not chosen.
      const { id = '', descricao = '' } = profissional.localAtendimento ?? {};
      // Only an open choice takes the professional's place. With clinic 1 chosen, a professional
      // at place 2 changes nothing; with '' the id becomes 2 and the address remains as it was.
      return { profissional, local: local.id === '' ? { ...local, id, descricao } : local };
    }
  }
}

function changesOfChoices(action: BookingAction): Partial<DadosNovaConsulta> | undefined {
  switch (action.type) {
    case 'MINHAS_CONSULTAS:SET_TIPO_AGENDA':
    case 'MINHAS_CONSULTAS:SET_PACIENTE':
    case 'MINHAS_CONSULTAS:SET_RESPONSAVEL_ATENDIMENTO':
      // Works only because each of these payloads has one key, named like the field it replaces.
      return action.payload;
    case 'MINHAS_CONSULTAS:SET_DADOS_CONTATO':
      return { dadosContato: action.payload.contato };
    case 'MINHAS_CONSULTAS:SET_NOME_PROFISSIONAL':
      return { nomeProfissional: action.payload.nome };
    case 'MINHAS_CONSULTAS:LIMPA_NOME_PROFISSIONAL':
      return { nomeProfissional: '' };
    case 'MINHAS_CONSULTAS:SET_AGENDA': {
      // Drops whatever else the chosen time carries.
      const { idAgenda, dataHora } = action.payload.agenda;
      return { agenda: { idAgenda, dataHora } };
    }
    case 'MINHAS_CONSULTAS:SET_DADOS_QUESTIONARIO':
      return { questionario: action.payload.questionarioData };
  }
}

function changesOf(state: BookingState, action: BookingAction): Partial<BookingState> | undefined {
  switch (action.type) {
    case 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA':
    case 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_PRONTO_ATENDIMENTO':
      // The data of the last accepted booking stays until a new success replaces it.
      return { error: false, loading: true };
    case 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_FAILURE':
      return { error: action.payload.error, loading: false };
    case 'MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_SUCCESS':
      return { data: action.payload.data, error: false, loading: false };
    case 'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS':
      // Earlier results stay during the search and also after a failure; only a success or a
      // clearing replaces them.
      return { loadingProfissionaisAgendas: true, errorProfissionaisAgendas: null };
    case 'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS_SUCCESS':
      // Spreading `noSearch` first lowers the flag and clears the error, then the times found take
      // the place of its empty list.
      return { ...noSearch, profissionaisAgendas: action.payload.data };
    case 'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS_FAILURE':
      return { loadingProfissionaisAgendas: false, errorProfissionaisAgendas: action.payload.error };
    case 'MINHAS_CONSULTAS:CLEAN_PROFISSIONAIS_AGENDAS':
      return noSearch;
    case 'MINHAS_CONSULTAS:LIMPA_NOME_PROFISSIONAL':
      // The same action also empties the name in `changesOfChoices`, so times found for a name do
      // not outlive it.
      return { profissionaisAgendas: [] };
    case 'MINHAS_CONSULTAS:SET_CONFIGURACOES_AGENDA':
      return action.payload;
    case 'MINHAS_CONSULTAS:SET_BENEFICIARIOS_PERMISSOES':
      return { beneficiariosPermissoes: action.payload.beneficiarios };
    case 'MINHAS_CONSULTAS:INICIA_FLUXO_ALTERAR_REPONSAVEL_ATENDIMENTO':
    case 'MINHAS_CONSULTAS:SET_RESPONSAVEL_FLUXO_ALTERAR_REPONSAVEL_ATENDIMENTO':
      // Merges into the change under way, so starting it and naming the person can come as
      // separate actions.
      return { fluxoAlterarReponsavelAtendimento: { ...state.fluxoAlterarReponsavelAtendimento, ...action.payload } };
  }
}

export function minhasConsultasReducer(state = initialState, action: BookingAction): BookingState {
  // Comes first and replaces everything, including a raised `loading`. That is why
  // `closeOlderBooking` asks `isRecording` before it closes anything.
  if (action.type === 'MINHAS_CONSULTAS:LIMPA_FLUXO') return initialState;
  const { novaConsulta } = state;
  // The first helper that knows the action wins. The three share no action type; a type handled by
  // two of them would take effect only in the first.
  const choices =
    changesOfChoices(action) ?? changesOfEspecialidade(novaConsulta, action) ?? changesOfLocal(novaConsulta, action);
  // Runs in addition to the helpers above, because clearing the professional's name changes both
  // the record and the search results.
  const others = changesOf(state, action);
  // An action of another slice gets the same object back, so nothing that depends on this state is
  // drawn again.
  if (!choices && !others) return state;
  // Without a new choice the record keeps its identity, so a mere change of a loading flag does
  // not look like a change of the booking.
  return { ...state, ...others, novaConsulta: choices ? { ...novaConsulta, ...choices } : novaConsulta };
}

/** A booking or a place in the queue is being recorded. */
export const isRecording = (state: RootState) => state.minhasConsultas.loading;
