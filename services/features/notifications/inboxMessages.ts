/*
 * Supplies the messages that an inbox holds before anything is delivered to it. `sampleMessages`
 * chooses a set by login and builds it through functions, not constants: the inbox later changes
 * statuses and adds messages in place, so each call must return new objects. Building them late
 * also keeps the times relative to the moment of the call.
 */
import { inDays, inMinutes } from '../../helpers/dates.ts';

/**
 * Of these, the inbox's `/status` route accepts `lido` and `clicado` from a device, and `deliver`
 * sets `naoLido`.
 */
export const status = { lido: 1, naoLido: 2, clicado: 3, respondido: 4 } as const;
const { lido, naoLido, clicado, respondido } = status;

export interface MensagemInbox {
  /**
   * Ids can be numbers or texts, such as 9012 and `av-9011`, so compare them as texts, as the
   * inbox does.
   */
  id_msg_envio: number | string;
  /**
   * A message without a time is left out when the list is asked for with a `dataInicio`.
   */
  data_hora_enviada?: string;
  statusInbox: number;
  id_funcionalidade: number | string | null;
  id_registro?: string;
  id_campanha: number | string | null;
  texto: string;
}

/**
 * A message counts as read unless `more` says otherwise; `more` is spread last so that it can
 * replace any default.
 */
const message = (
  id_msg_envio: number | string,
  sent: string | undefined,
  texto: string,
  more?: Partial<MensagemInbox>,
): MensagemInbox => ({
  id_msg_envio,
  data_hora_enviada: sent,
  statusInbox: lido,
  id_funcionalidade: null,
  id_campanha: null,
  texto,
  ...more,
});

const longText = [
  'Seu plano tem novidades a partir do próximo mês. A rede ganha 14 clínicas no litoral norte, dois laboratórios com coleta em casa e um pronto atendimento infantil aberto a noite toda.',
  'Consultas por vídeo com clínico geral e pediatra deixam de ter coparticipação. Exames simples, como hemograma e glicemia, não precisam mais de autorização: basta levar o pedido médico e a carteirinha.',
  'Nada muda na sua mensalidade, nas carências já cumpridas ou nos tratamentos em andamento. Em caso de dúvida, fale com a gente pelo aplicativo, a qualquer hora.',
].join('\n\n');

const tips = [
  'Dia de calor: beba água mesmo sem sede e procure a sombra entre 10h e 16h.',
  'Trinta minutos de caminhada por dia já fazem bem ao coração. Que tal começar hoje?',
  'Água parada no quintal? Dez minutos por semana bastam para afastar o mosquito.',
  'Dormir e acordar sempre no mesmo horário melhora o sono em poucos dias.',
  'Seus exames de rotina estão em dia? Converse com o seu médico na próxima consulta.',
];

/** Weekly tips, with a message of the member's own now and then. */
const older = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    // Goes back four days at a time from 20 days ago: index 0 is 20 days old, index 5 is 40. Ids
    // fall along with the dates, so the newest message stays first.
    const sent = inDays(-20 - index * 4, '09:00');
    // Indexes 5, 11, 17 and so on get the payment message instead of a tip. The tips repeat after
    // five, so index 6 shows the second one.
    if (index % 6 !== 5) return message(7000 - index, sent, tips[index % tips.length], { id_campanha: 40 });
    return message(7000 - index, sent, 'Recebemos o pagamento da sua mensalidade. Obrigado!');
  });

/**
 * Mixes the forms a reader must cope with: ids and functionalities as numbers or texts,
 * `id_campanha` as null, 0 or an empty text, one time with a space and no zone, and one message
 * with no time. Keep the newest first, since the inbox does not sort, and keep 9012 within 30
 * minutes, which the inbox test expects.
 */
const marina = () => [
  message(9012, inMinutes(-12), 'O boleto deste mês já está disponível. Toque para ver e pagar.', {
    statusInbox: naoLido,
    id_funcionalidade: 14,
  }),
  message('av-9011', inMinutes(-95), 'Sua coparticipação de R$ 584,94 foi fechada. Veja os detalhes.', {
    statusInbox: naoLido,
    id_funcionalidade: '14',
    id_registro: '7004',
    id_campanha: '',
  }),
  message(9010, inDays(-1, '16:40'), 'A vacina contra a gripe chegou às nossas clínicas. Não precisa agendar.', {
    statusInbox: naoLido,
    id_campanha: 31,
  }),
  message(9009, inDays(-2, '08:05'), 'Sua carteirinha foi renovada e já pode ser usada.', {
    statusInbox: clicado,
    id_funcionalidade: '3',
    id_campanha: 0,
  }),
  message('av-9008', inDays(-3, '11:20'), 'Obrigado por avaliar o seu atendimento.', { statusInbox: respondido }),
  message(9007, inDays(-5, '10:00'), longText, { id_campanha: 'novidades' }),
  // No operator offers this functionality.
  message(9006, inDays(-8, '14:30'), 'Conheça o clube de benefícios dos médicos cooperados.', {
    id_funcionalidade: 404,
    id_campanha: 29,
  }),
  message(9005, inDays(-9, '19:15'), 'Entre no aplicativo para acompanhar o seu plano de perto.', {
    id_funcionalidade: 9,
    id_campanha: 28,
  }),
  message(9004, `${inDays(-12)} 07:45:00`, 'Veja o que aconteceu na Zelumar nesta semana.', {
    id_funcionalidade: 0,
    id_campanha: 27,
  }),
  message(9003, undefined, 'Seus dados de contato foram atualizados.'),
  ...older(220),
];

const welcome = () => message(100, inDays(-6, '09:00'), 'Que bom ter você com a gente! Seus avisos ficam aqui.');

/** For a member who may not open the bills. */
const withBarredLink = () => [
  message(8001, inDays(-1, '09:10'), 'O boleto do plano já está disponível.', {
    statusInbox: naoLido,
    id_funcionalidade: 14,
  }),
  welcome(),
];

/**
 * Logins without an entry get the welcome message alone.
 */
const byLogin: Record<string, (() => MensagemInbox[]) | undefined> = {
  marina,
  teo: withBarredLink,
  dalva: withBarredLink,
  heloisa: () => older(3),
  // An empty inbox on purpose: an empty array is not nullish, so the `??` in `sampleMessages` does
  // not replace it with the welcome message.
  ivo: () => [],
};

/** What an inbox holds at first, the newest first. Without a login: what went to every user of the application. */
export function sampleMessages(login?: string): MensagemInbox[] {
  // Visitors get three tips; the payment message first comes at index 5, so nothing personal is
  // among them.
  if (login === undefined) return older(3);
  return byLogin[login]?.() ?? [welcome()];
}
