import doctor from '../assets/pictures/doctor.png';
import { getUtilizaTelecare } from '../core/config/selectors';
import { decodeBase64Json } from '../core/helpers/base64';
import { asText, toNumber } from '../core/helpers/values';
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

/** The purpose of a meeting. Not to be confused with `EnumMeetingType`, which is how a screen shows one. */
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

const over: unknown[] = [
  EnumStatusMeeting.canceladoOperadora,
  EnumStatusMeeting.canceladoBeneficiario,
  EnumStatusMeeting.canceladoRascunho,
  EnumStatusMeeting.encerrado,
  EnumStatusMeeting.encerradoOperadora,
  EnumStatusMeeting.encerradoBeneficiario,
];

export const isMeetingOver = (status: Talvez<number>) => over.includes(status);

/** The two buttons of a call notification, and the notification itself. */
export const EnumNotificationActions = { aceitar: 'aceitar', recusar: 'recusar', callscreen: 'callscreen' } as const;

/** From where a meeting was opened. */
export const EnumMeetingOrigem = { salaEspera: 1, chamada: 2 } as const;

export type IdMeeting = string | number;

interface ResponsavelAtendimento {
  chaveUnica?: string;
  nome?: string;
  descricao?: string;
}

/** The data about a meeting in a pushed message or in the waiting room. */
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
  /** Whether the application was open when the call came, or the member has opened it since to find the call there. */
  appAberto?: boolean;
}

/** The data about a call in a pushed message. */
export interface PayloadMeeting extends DadosMeeting {
  evento?: number;
  meeting?: Meeting;
}

/** One call, as the call screens get it. */
export interface MeetingData extends PayloadMeeting {
  idRegistro?: string | number;
  idFuncionalidade?: string | number;
  /** The id of the pushed message, and of the notification with which the phone rings. */
  notificationId?: string | number;
  idf?: string | number;
  idr?: string | number;
  /** In epoch milliseconds: when the phone began to ring, and when the member was last in the accepted call. */
  ringsSince?: number;
  liveAt?: number;
  /** Android has hidden the call's notification, from the beginning or since. */
  isHidden?: boolean;
}

/** Removes the authorisation. Only the waiting room may set it, never a message, a notification or a link. */
export const withoutAutorizacao = <Data extends object>(data: Data): Data => ({ ...data, autorizacao: undefined });

// Android shows no notification with a number for its text, such as a doctor's registration.
export const formatNome = (data: Talvez<MeetingData>) =>
  asText(data?.responsavelAtendimento?.nome) || 'Não identificado';

export const formatDescricao = (data: Talvez<MeetingData>) =>
  asText(data?.responsavelAtendimento?.descricao) || 'Não informado';

/** Always the same picture, because calls contain none of the professional. */
export const formatAvatar = (_data?: Talvez<MeetingData>) => doctor;

export const invertCamera = (position: unknown) =>
  position === EnumCameraPosition.front ? EnumCameraPosition.back : EnumCameraPosition.front;

export const isForeground = (state: AppStateName) => state === 'active';

/** Some servers send the number as text. */
export const eventOf = (payload: Talvez<PayloadMeeting>) => toNumber(payload?.evento, undefined);

export const isTelecareNotification = (message: Talvez<{ payload?: PayloadMeeting }>) =>
  Boolean(message?.payload?.meeting);

export const isVideoMeeting = (type: Talvez<number>) => type === EnumMeetingType.VIDEO;
/** @public */
export const isAudioMeeting = (type: Talvez<number>) => type === EnumMeetingType.AUDIO;
export const isSalaEspera = (type: Talvez<number>) => type === EnumMeetingType.SALA_ESPERA;
/** @public */
export const startsWithVideo = (type: Talvez<number>) => isVideoMeeting(type) || isSalaEspera(type);

export const isProntoAtendimento = (tipoMeeting: Talvez<number>) => tipoMeeting === EnumTipoMeeting.prontoAtendimento;

export const isVisiblePAComponent = (entry: Talvez<Partial<ProntoAtendimento>>, utilizaTelecare: Talvez<boolean>) =>
  Boolean(utilizaTelecare && entry?.idMeeting && entry.posicaoFila);

export const isInQueue = (state: RootState) => isVisiblePAComponent(getDataPA(state), getUtilizaTelecare(state));

/** @public */
export const decodeData = decodeBase64Json;
