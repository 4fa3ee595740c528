import type { Member } from '../../data/members.ts';
import { inMinutes } from '../../helpers/dates.ts';
import { hub, Refusal } from '../../server/route.ts';
import { type MensagemInbox, sampleMessages, status } from './inboxMessages.ts';

interface Delivery {
  texto: string;
  id_funcionalidade?: string;
  id_registro?: string;
}

interface Box {
  /** The newest first. */
  messages: MensagemInbox[];
  /** The times at which the application requested the list. */
  asked: number[];
}

const inSaoPaulo = (time: string) => Date.parse(time.replace(' ', 'T').replace(/(-03:00)?$/, '-03:00'));

/**
 * `dataInicio` is the time of an earlier request, by the device's clock and without a time zone. It is read in the zone
 * of São Paulo, or in this machine's if only that matches a request.
 */
function readStart(dataInicio: string, { asked }: Box): number {
  if (!/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(dataInicio) || Number.isNaN(inSaoPaulo(dataInicio)))
    throw new Refusal(400, 'A "dataInicio" deve ter a forma "aaaa-MM-dd HH:mm:ss".');
  const readings = [inSaoPaulo(dataInicio), Date.parse(dataInicio.replace(' ', 'T'))];
  return readings.find((reading) => asked.some((time) => Math.abs(time - reading) < 60_000)) ?? readings[0];
}

const isId = (id: unknown) => typeof id === 'number' || (typeof id === 'string' && id !== '');

/** An inbox for each member, and one for visitors. */
export function makeInbox() {
  const boxes = new Map<string | undefined, Box>();
  // Devices keep their messages when the services restart, so ids must not repeat after that either.
  let lastId = Date.now();

  function boxOf(member?: Member): Box {
    const login = member?.payload.usuarioLogado.login;
    const box = boxes.get(login) ?? { messages: sampleMessages(login), asked: [] };
    boxes.set(login, box);
    return box;
  }

  const list = hub({
    urlBase: 'inbox',
    path: '/lista',
    query: { bundle: 'text', 'chaveUnica?': 'text', 'dataInicio?': 'text' },
    body: {},
    handle: ({ operator, member, query: { bundle, chaveUnica, dataInicio } }) => {
      if (![operator.aplicacao.bundle, operator.ownBundle].includes(bundle))
        throw new Refusal(400, 'O bundle da consulta não é o da operadora.');
      if (chaveUnica !== undefined && !member) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
      if (chaveUnica !== member?.payload.usuarioLogado.chaveUnica)
        throw new Refusal(400, 'A "chaveUnica" deve ser a de quem está conectado.');
      const box = boxOf(member);
      const start = dataInicio === undefined ? undefined : readStart(dataInicio, box);
      box.asked.push(Date.now());
      if (start === undefined) return { data: box.messages };
      return { data: box.messages.filter(({ data_hora_enviada: sent }) => sent && inSaoPaulo(sent) >= start) };
    },
  });

  const report = hub({
    urlBase: 'inbox',
    path: '/status',
    body: { msgIDArray: 'list', statusInbox: 'number' },
    handle: ({ member, payload: { msgIDArray, statusInbox } }) => {
      if (statusInbox !== status.lido && statusInbox !== status.clicado)
        throw new Refusal(400, 'O "statusInbox" deve ser 1 (lido) ou 3 (clicado).');
      if (msgIDArray.length === 0 || !msgIDArray.every(isId))
        throw new Refusal(400, 'O "msgIDArray" deve trazer um ou mais identificadores.');
      const ids = new Set(msgIDArray.map(String));
      for (const message of boxOf(member).messages) {
        if (ids.has(String(message.id_msg_envio))) message.statusInbox = statusInbox;
      }
      return { data: {} };
    },
  });

  return {
    routes: [list, report],
    /** Puts an unread direct message into a member's inbox, and gives its id. */
    deliver(member: Member, { texto, id_funcionalidade, id_registro }: Delivery): number {
      lastId += 1;
      boxOf(member).messages.unshift({
        id_msg_envio: lastId,
        data_hora_enviada: inMinutes(0),
        statusInbox: status.naoLido,
        id_funcionalidade: id_funcionalidade || null,
        id_campanha: null,
        texto,
        ...(id_registro && { id_registro }),
      });
      return lastId;
    },
    /** Puts every inbox back to its first state. */
    reset: () => boxes.clear(),
  };
}

export type Inbox = ReturnType<typeof makeInbox>;
