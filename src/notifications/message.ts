import { EnumEventosMeeting, isTelecareNotification, type PayloadMeeting } from '../calls/meeting';
import { toNumber } from '../core/helpers/values';
import type { PushMessage } from '../platform/push';

/** A message pushed by the operator. If its payload has a meeting, it is a call. */
export interface MensagemPush {
  /** Also the message's id in the inbox. */
  id?: string | number;
  /** The functionality to open, and the record in it. */
  idf?: string | number;
  idr?: string | number;
  alert?: string;
  payload?: PayloadMeeting;
}

/** The data of an ordinary notification. */
export interface DadosNotificacao {
  id?: string;
  idf?: string;
  idr?: string;
}

/** Some servers write a number for a text or an id, a list around it, and `{}` for none. */
export const asText = (value: unknown) =>
  value === undefined || (typeof value === 'object' && !Array.isArray(value)) ? undefined : String(value);

/** Keeps only the ids: any Android application can forge a press, so other fields can't be trusted. */
export const toDados = ({ id, idf, idr }: Pick<MensagemPush, 'id' | 'idf' | 'idr'>): DadosNotificacao => ({
  id: asText(id),
  idf: asText(idf || undefined),
  idr: asText(idr || undefined),
});

export const EnumEventosMeetingNotificacao = {
  ...EnumEventosMeeting,
  atendenteCancelou: 11,
  pacienteCancelou: 12,
  operadoraEncerrou: 13,
  posicaoFilaAtualizada: 14,
  atendimentoIniciado: 15,
  naoAutorizado: EnumEventosMeeting.teleconsultaNaoAutorizada,
} as const;

/** Throws for a damaged message, without quoting it. */
export function formatMessage({ content }: PushMessage): MensagemPush {
  if (!content) throw new Error('A pushed message has no readable content');
  return content;
}

const eventOf = ({ payload }: MensagemPush) => toNumber(payload?.evento, undefined);

export const isWithdrawnCall = (mensagem: MensagemPush) =>
  eventOf(mensagem) === EnumEventosMeetingNotificacao.atendenteInterrompeuLigacao;

/** Whether a message lets the phone ring, or ends that. Others about a meeting are news, such as of the queue. */
export function isOfRing(mensagem: MensagemPush) {
  const rings = (eventOf(mensagem) ?? EnumEventosMeetingNotificacao.ligando) === EnumEventosMeetingNotificacao.ligando;
  return isTelecareNotification(mensagem) && (rings || isWithdrawnCall(mensagem));
}
