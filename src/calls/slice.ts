import { filledFields } from '../core/helpers/values';
import type { RootState } from '../core/store';
import type { ResponseApi, Talvez } from '../core/types';
import { type CameraStatus, EnumCameraStatus } from '../platform/camera/status';
import type { IdMeeting } from './meeting';

export const EnumCameraPosition = { front: 'front', back: 'back' } as const;

/** How a screen shows a meeting. Not to be confused with `EnumTipoMeeting`, a meeting's purpose. */
export const EnumMeetingType = { AUDIO: 1, VIDEO: 2, SALA_ESPERA: 3 } as const;

/** Where the member joined the queue. */
export const EnumOrigemAtendimento = { PRONTO_ATENDIMENTO: 2, CABINE_ATENDIMENTO: 4 } as const;

interface ConfiguracaoPA {
  permiteAcessoSalaEspera?: boolean;
  permiteAcessoDetalhe?: boolean;
  origem?: number;
}

interface PacientePA {
  nome?: string;
  telefone?: string;
}

/** The member's place in the urgent-care queue. If meeting and position are missing, the member isn't in the queue. */
export interface ProntoAtendimento {
  idMeeting: string;
  configuracao?: ConfiguracaoPA;
  posicaoFila: number;
  idSenha: string;
  paciente: PacientePA | null;
  especialidade: { descricao?: string } | null;
  numeroProtocolo: string;
}

/** A request for a place in the queue: for whom, and for which kind of care. */
export interface PedidoPA {
  /** The person's key, or the number of the contract that was chosen in place of a person. */
  paciente?: Talvez<string>;
  origem: (typeof EnumOrigemAtendimento)[keyof typeof EnumOrigemAtendimento];
}

/** The meeting in progress, with the credentials of its video call. */
interface MeetingAtiva {
  idMeeting?: string | number;
  idAgenda?: number | string;
  tipoMeeting?: number;
  apiKey?: string;
  sessionId?: string;
  token?: string;
  [campo: string]: unknown;
}

export interface AgendaTelecare {
  idAgenda?: number | string;
  [campo: string]: unknown;
}

/** What the member has chosen with the buttons of a video call. */
export interface EscolhasAtendimento {
  publishAudio: boolean;
  publishVideo: boolean;
  cameraPosition: keyof typeof EnumCameraPosition;
}

interface TelecareState {
  /** By the consultation's meeting. */
  data: Record<IdMeeting, EscolhasAtendimento>;
  /** The appointment that belongs to a call. While another one loads, the last one stays. */
  agenda: { loading: boolean; error: ResponseApi | null; data: AgendaTelecare | null };
  prontoAtendimento: ProntoAtendimento;
  /** True while a question about the place has no answer. The next start asks again. */
  lugarIncerto: boolean;
  /** The requests for a place that may have been recorded, because they have no answer. */
  pedidosIncertos: PedidoPA[];
  meetingAtiva: MeetingAtiva | null;
  cameraPermission: CameraStatus;
  microphonePermission: CameraStatus;
  error: unknown;
  loading: boolean;
}

const initialState: TelecareState = {
  data: {},
  agenda: { loading: true, error: null, data: null },
  prontoAtendimento: {
    idMeeting: '',
    configuracao: {
      permiteAcessoSalaEspera: false,
      permiteAcessoDetalhe: false,
      origem: EnumOrigemAtendimento.PRONTO_ATENDIMENTO,
    },
    posicaoFila: 0,
    idSenha: '',
    paciente: null,
    especialidade: null,
    numeroProtocolo: '',
  },
  lugarIncerto: false,
  pedidosIncertos: [],
  meetingAtiva: null,
  cameraPermission: EnumCameraStatus.notDetermined,
  microphonePermission: EnumCameraStatus.notDetermined,
  error: false,
  loading: true,
};

interface PermissoesTelecare {
  cameraPermission?: CameraStatus;
  microphonePermission?: CameraStatus;
}

/** The server's answer to a request for urgent care. */
export interface LugarObtido {
  meeting?: { idMeeting: string; configuracao?: ConfiguracaoPA };
  posicaoFila?: number;
  idSenha?: string;
  paciente?: PacientePA | null;
  especialidade?: { descricao?: string };
  numeroProtocolo?: string;
}

/** The server's record of a place in the queue. */
export interface AtendimentoAtivo {
  idMeeting: string;
  configuracao?: ConfiguracaoPA;
  customData: { posicaoFila?: number; paciente?: PacientePA | null; idAgenda?: number | string };
  identificadorExterno?: string;
  tipoMeeting?: number;
  status?: number;
}

export const setTelecarePermission = (payload: PermissoesTelecare) =>
  ({ type: 'TELECARE:SET_PERMISSION', payload }) as const;
export const setAtendimentoData = (payload: TelecareState['data']) => ({ type: 'TELECARE:SET_DATA', payload }) as const;
export const setErrorTelecarePermission = (payload: unknown) => ({ type: 'TELECARE:ERROR', payload }) as const;
export const setLoadingTelecarePermission = (payload: boolean) => ({ type: 'TELECARE:LOADING', payload }) as const;
export const clearTelecareData = () => ({ type: 'TELECARE:CLEAR_ALL' }) as const;
export const clearPAData = () => ({ type: 'TELECARE:CLEAR_PA' }) as const;
/** Clears the data of a meeting that has ended. The place in the queue stays if it belongs to another meeting. */
export const clearData = (idMeeting?: IdMeeting) => ({ type: 'TELECARE:CLEAR_DATA', payload: idMeeting }) as const;
/** From now on this request may have been recorded. */
export const doubtPA = (payload: PedidoPA) => ({ type: 'TELECARE:DOUBT_PA', payload }) as const;
/** It is known what has become of these requests. */
export const settlePA = (payload: PedidoPA[]) => ({ type: 'TELECARE:SETTLE_PA', payload }) as const;
export const setPAData = (payload: LugarObtido) => ({ type: 'TELECARE:SET_PA_DATA', payload }) as const;
export const getActivePA = ({ idMeeting }: { idMeeting: string | null }) =>
  ({ type: 'TELECARE:GET_ACTIVE_PA', payload: idMeeting }) as const;
/**
 * Asks the server whether the member still has a place in the queue, until it says so; with `once` only once. The answer
 * opens no screen.
 */
export const checkPA = ({ once = false } = {}) => ({ type: 'TELECARE:CHECK_PA', payload: { once } }) as const;
export const setActivePA = (payload: AtendimentoAtivo) => ({ type: 'TELECARE:SET_ACTIVE_PA_DATA', payload }) as const;
export const updatePositionPA = (payload: number) => ({ type: 'TELECARE:UPDATE_POSITION_PA', payload }) as const;
/** The server has ended the place, perhaps because it calls. */
export const cleanPositionPA = () => ({ type: 'TELECARE:CLEAN_POSITION_PA' }) as const;
export const fetchAgenda = (payload: number | string) => ({ type: 'TELECARE:FETCH_AGENDA', payload }) as const;
export const fetchAgendaError = (payload: ResponseApi) => ({ type: 'TELECARE:FETCH_AGENDA_ERROR', payload }) as const;
export const fetchAgendaSuccess = (payload: AgendaTelecare) =>
  ({ type: 'TELECARE:FETCH_AGENDA_SUCCESS', payload }) as const;
export const setMeetingAtiva = (payload: MeetingAtiva) => ({ type: 'TELECARE:SET_MEETING_ATIVA', payload }) as const;
/** Removes the meeting that has ended. If another one has begun since, it stays. */
export const clearMeetingAtiva = (idMeeting?: IdMeeting) =>
  ({ type: 'TELECARE:CLEAR_MEETING_ATIVA', payload: idMeeting }) as const;

type TelecareAction = ReturnType<
  | typeof setTelecarePermission
  | typeof setAtendimentoData
  | typeof setErrorTelecarePermission
  | typeof setLoadingTelecarePermission
  | typeof clearTelecareData
  | typeof clearPAData
  | typeof clearData
  | typeof doubtPA
  | typeof settlePA
  | typeof checkPA
  | typeof setPAData
  | typeof setActivePA
  | typeof updatePositionPA
  | typeof cleanPositionPA
  | typeof fetchAgenda
  | typeof fetchAgendaError
  | typeof fetchAgendaSuccess
  | typeof setMeetingAtiva
  | typeof clearMeetingAtiva
>;

const isOther = (held?: IdMeeting, ended?: IdMeeting) => Boolean(held && ended) && String(held) !== String(ended);

type News = Partial<Omit<ProntoAtendimento, 'configuracao'>>;

/** What the server leaves out of a place that is known stays as it was. Another meeting's place begins anew. */
function renewPA(entry: ProntoAtendimento, configuracao: Talvez<ConfiguracaoPA>, news: News): ProntoAtendimento {
  const { especialidade, numeroProtocolo } = entry;
  const isNew = news.idMeeting && String(news.idMeeting) !== String(entry.idMeeting);
  const known = isNew ? { ...initialState.prontoAtendimento, especialidade, numeroProtocolo } : entry;
  return {
    ...known,
    ...filledFields(news),
    configuracao: {
      ...initialState.prontoAtendimento.configuracao,
      // Older versions stored what the server had left empty.
      ...filledFields(known.configuracao),
      ...filledFields(configuracao),
    },
  };
}

/** The fields of the queue's place that an action changes. */
function changesOfPA(entry: ProntoAtendimento, action: TelecareAction): Partial<ProntoAtendimento> | undefined {
  switch (action.type) {
    case 'TELECARE:SET_PA_DATA': {
      const { meeting, posicaoFila, idSenha, paciente, especialidade, numeroProtocolo } = action.payload;
      const news = { idMeeting: meeting?.idMeeting, posicaoFila, idSenha, paciente, especialidade, numeroProtocolo };
      return renewPA(entry, meeting?.configuracao, news);
    }
    case 'TELECARE:SET_ACTIVE_PA_DATA': {
      const { idMeeting, configuracao, customData, identificadorExterno } = action.payload;
      const { posicaoFila, paciente } = customData;
      return renewPA(entry, configuracao, { idMeeting, posicaoFila, paciente, idSenha: identificadorExterno });
    }
    case 'TELECARE:UPDATE_POSITION_PA':
      return { posicaoFila: action.payload };
    case 'TELECARE:CLEAN_POSITION_PA':
      return { posicaoFila: 0, idSenha: '', idMeeting: '' };
    case 'TELECARE:CLEAR_PA':
      return initialState.prontoAtendimento;
    case 'TELECARE:CLEAR_DATA':
      return isOther(entry.idMeeting, action.payload) ? undefined : initialState.prontoAtendimento;
  }
}

function changesOfAgenda(action: TelecareAction): Partial<TelecareState['agenda']> | undefined {
  switch (action.type) {
    case 'TELECARE:FETCH_AGENDA':
      return { loading: true, error: null };
    case 'TELECARE:FETCH_AGENDA_ERROR':
      return { loading: false, error: action.payload };
    case 'TELECARE:FETCH_AGENDA_SUCCESS':
      return { loading: false, error: null, data: action.payload };
    case 'TELECARE:CLEAR_DATA':
      return initialState.agenda;
  }
}

function changesOf(state: TelecareState, action: TelecareAction): Partial<TelecareState> | undefined {
  switch (action.type) {
    case 'TELECARE:SET_PERMISSION': {
      const { cameraPermission = state.cameraPermission, microphonePermission = state.microphonePermission } =
        action.payload;
      return { cameraPermission, microphonePermission, error: false, loading: false };
    }
    case 'TELECARE:SET_DATA':
      return { data: action.payload };
    case 'TELECARE:ERROR':
      return { error: action.payload, loading: false };
    case 'TELECARE:LOADING':
      return { loading: action.payload };
    case 'TELECARE:SET_MEETING_ATIVA':
      return { meetingAtiva: action.payload };
    case 'TELECARE:CLEAR_MEETING_ATIVA':
      return isOther(state.meetingAtiva?.idMeeting, action.payload) ? undefined : { meetingAtiva: null };
    case 'TELECARE:DOUBT_PA':
      return { pedidosIncertos: [...new Set([...state.pedidosIncertos, action.payload])] };
    case 'TELECARE:SETTLE_PA':
      return { pedidosIncertos: state.pedidosIncertos.filter((pedido) => !action.payload.includes(pedido)) };
    case 'TELECARE:CHECK_PA':
      return { lugarIncerto: true };
  }
}

export function telecareReducer(state = initialState, action: TelecareAction): TelecareState {
  if (action.type === 'TELECARE:CLEAR_ALL') return initialState;
  const queue = changesOfPA(state.prontoAtendimento, action);
  const agenda = changesOfAgenda(action);
  const others = changesOf(state, action);
  if (!queue && !agenda && !others) return state;
  return {
    ...state,
    ...others,
    ...(queue && { prontoAtendimento: { ...state.prontoAtendimento, ...queue }, lugarIncerto: false }),
    agenda: agenda ? { ...state.agenda, ...agenda } : state.agenda,
  };
}

/** The part of the slice to store: without a video call's credentials, and without loads that were still running. */
export function selectStoredTelecare(state: TelecareState): TelecareState {
  const { data } = state.agenda;
  const stored = { ...state, agenda: { loading: !data, error: null, data } };
  if (!state.meetingAtiva) return stored;
  const { apiKey, sessionId, token, ...meetingAtiva } = state.meetingAtiva;
  return { ...stored, meetingAtiva };
}

export const getCameraPermission = (state: RootState) => state.telecare.cameraPermission;
export const getMicrophonePermission = (state: RootState) => state.telecare.microphonePermission;
/** @public */
export const getLoadingTelecarePermission = (state: RootState) => state.telecare.loading;
export const getAtendimentoData = (state: RootState) => state.telecare.data;
export const getDataPA = (state: RootState) => state.telecare.prontoAtendimento;
export const getPacientePA = (state: RootState) => getDataPA(state).paciente;
export const getPedidosIncertos = (state: RootState) => state.telecare.pedidosIncertos;
/** Whether the member may have a place in the queue that isn't known here. */
export const isLugarIncerto = (state: RootState) => state.telecare.lugarIncerto || getPedidosIncertos(state).length > 0;
export const getPositionPA = (state: RootState) => getDataPA(state).posicaoFila;
/** @public */
export const getConfigPA = (state: RootState) => getDataPA(state).configuracao;
export const getAgenda = (state: RootState) => state.telecare.agenda;
export const getAgendaData = (state: RootState) => getAgenda(state).data;
export const getMeetingAtiva = (state: RootState) => state.telecare.meetingAtiva;
