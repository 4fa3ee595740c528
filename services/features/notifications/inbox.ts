import type { Member } from '../../data/members.ts';
import { inMinutes } from '../../helpers/dates.ts';
import { hub, Refusal } from '../../server/route.ts';
import { type MensagemInbox, sampleMessages, status } from './inboxMessages.ts';

interface Delivery {
  texto: string;
  id_funcionalidade?: string;
  id_registro?: string;
}

const inSaoPaulo = (time: string) => Date.parse(time.replace(' ', 'T').replace(/(-03:00)?$/, '-03:00'));

/** `dataInicio` is a time by the device's clock, without a time zone. It is read in the zone of São Paulo. */
function readStart(dataInicio: string): number {
  if (!/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(dataInicio) || Number.isNaN(inSaoPaulo(dataInicio)))
    throw new Refusal(400, 'A "dataInicio" deve ter a forma "aaaa-MM-dd HH:mm:ss".');
  return inSaoPaulo(dataInicio);
}

const isId = (id: unknown) => typeof id === 'number' || (typeof id === 'string' && id !== '');

/** An inbox for each member, and one for visitors. */
export function makeInbox() {
  const boxes = new Map<string | undefined, MensagemInbox[]>();
  // Devices keep their messages when the services restart, so ids must not repeat after that either.
  let lastId = Date.now();

  /** The newest message first. */
  function boxOf(member?: Member): MensagemInbox[] {
    const login = member?.payload.usuarioLogado.login;
    const box = boxes.get(login) ?? sampleMessages(login);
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
      if (dataInicio === undefined) return { data: box };
      const start = readStart(dataInicio);
      return { data: box.filter(({ data_hora_enviada: sent }) => sent && inSaoPaulo(sent) >= start) };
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
      for (const message of boxOf(member)) {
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
      boxOf(member).unshift({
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
