import doctor from '../assets/pictures/doctor.png';
import { getUtilizaTelecare } from '../core/config/selectors';
import { decodeBase64Json } from '../core/helpers/base64';
import type { RootState } from '../core/store';
import type { Talvez } from '../core/types';
import type { AppStateName } from '../platform/appState';
import { EnumCameraPosition, EnumMeetingType, getDataPA, type ProntoAtendimento } from './slice';

export const EnumEventosMeeting = {
  ligando: 1,
  atendida: 2,
  recusada: 3,
  naoAtendida: 4,
  salaEspera: 5,
  atendenteDesconectado: 6,
  pacienteDesconectado: 7,
  atendenteEncerrou: 8,
  pacienteEncerrou: 9,
  atendenteInterrompeuLigacao: 10,
  teleconsultaNaoAutorizada: 16,
  videoChamadaIniciada: 17,
  videoChamadaEncerrada: 18,
  pacienteSemPermissoes: 19,
} as const;

/** What a meeting is for. How a screen presents it is `EnumMeetingType`, whose numbers mean other things. */
export const EnumTipoMeeting = { consultaEletiva: 1, prontoAtendimento: 2, APS: 5 } as const;

export const EnumStatusMeeting = {
  rascunho: 1,
  ativo: 2,
  canceladoOperadora: 3,
  canceladoBeneficiario: 4,
  canceladoRascunho: 5,
  encerrado: 6,
  emAtendimento: 7,
  encerradoOperadora: 8,
  encerradoBeneficiario: 9,
} as const;

/** The two buttons of a call notification, and the notification itself. */
export const EnumNotificationActions = { aceitar: 'aceitar', recusar: 'recusar', callscreen: 'callscreen' } as const;

/** The screen that opened a meeting. */
export const EnumMeetingOrigem = { salaEspera: 1, chamada: 2 } as const;

export type IdMeeting = string | number;

interface ResponsavelAtendimento {
  chaveUnica?: string;
  nome?: string;
  descricao?: string;
}

/** What a message or the waiting room says about a meeting. */
export interface DadosMeeting {
  tipoMeeting?: number;
  ocorrencia?: { protocolo?: string };
  responsavelAtendimento?: ResponsavelAtendimento;
  configuracao?: Record<string, unknown>;
}

interface Meeting extends DadosMeeting {
  idMeeting?: IdMeeting;
  /** The credentials of the video call: never logged, never stored in the clear. */
  apiKey?: string;
  sessionId?: string;
  token?: string;
  /** Whether the application was open when the call came. */
  appAberto?: boolean;
}

/** What a pushed message carries about a call. */
export interface PayloadMeeting extends DadosMeeting {
  evento?: number;
  meeting?: Meeting;
}

/** One call, as the call screens get it. */
export interface MeetingData extends PayloadMeeting {
  idRegistro?: string | number;
  idFuncionalidade?: string | number;
  /** The id of the pushed message, and of the notification that rings for it. */
  notificationId?: string | number;
  idf?: string | number;
  idr?: string | number;
  /** When the phone began to ring for it, and when the member was last seen in it, in epoch milliseconds. */
  ringsSince?: number;
  liveAt?: number;
}

/** Only the waiting room says that a call is authorised: a message, a press or a link never does. */
export const withoutAutorizacao = <Data extends object>(data: Data): Data => ({ ...data, autorizacao: undefined });

export const formatNome = (data: Talvez<MeetingData>) => data?.responsavelAtendimento?.nome || 'Não identificado';

export const formatDescricao = (data: Talvez<MeetingData>) =>
  data?.responsavelAtendimento?.descricao || 'Não informado';

/** No call brings a picture of its professional. */
export const formatAvatar = (_data?: Talvez<MeetingData>) => doctor;

export const invertCamera = (position: unknown) =>
  position === EnumCameraPosition.front ? EnumCameraPosition.back : EnumCameraPosition.front;

export const isForeground = (state: AppStateName) => state === 'active';

export const isTelecareNotification = (message: Talvez<{ payload?: PayloadMeeting }>) =>
  Boolean(message?.payload?.meeting);

export const isVideoMeeting = (type: Talvez<number>) => type === EnumMeetingType.VIDEO;
/** @public For a call without video. */
export const isAudioMeeting = (type: Talvez<number>) => type === EnumMeetingType.AUDIO;
export const isSalaEspera = (type: Talvez<number>) => type === EnumMeetingType.SALA_ESPERA;
/** @public For a screen that asks for the camera before a meeting. */
export const startsWithVideo = (type: Talvez<number>) => isVideoMeeting(type) || isSalaEspera(type);

export const isProntoAtendimento = (tipoMeeting: Talvez<number>) => tipoMeeting === EnumTipoMeeting.prontoAtendimento;

export const isVisiblePAComponent = (entry: Talvez<Partial<ProntoAtendimento>>, utilizaTelecare: Talvez<boolean>) =>
  Boolean(utilizaTelecare && entry?.idMeeting && entry.posicaoFila);

export const isInQueue = (state: RootState) => isVisiblePAComponent(getDataPA(state), getUtilizaTelecare(state));

/** @public For a link that carries a call as encoded text. */
export const decodeData = decodeBase64Json;
