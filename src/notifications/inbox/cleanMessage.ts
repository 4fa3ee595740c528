import { filledFields } from '../../core/helpers/values';
import { asText } from '../message';
import type { MensagemInbox } from '../slice';

/** A message as it can be drawn and opened. Some servers write `{}` for what is missing, and the phone keeps it so. */
export const cleanMessage = (mensagem: MensagemInbox): MensagemInbox => ({
  id_msg_envio: mensagem.id_msg_envio,
  ...filledFields(mensagem),
  texto: asText(mensagem.texto),
});
