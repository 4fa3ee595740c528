/*
 * Registers the push tokens that members' devices bring, and sends messages and calls to those
 * devices. A message from the control section goes into the member's inbox first and then, as JSON
 * text under one data key, to the devices. The number of devices reached decides the answer. Calls
 * leave the inbox alone and go out on two channels at once.
 */
import { randomUUID } from 'node:crypto';
import { findMember, members } from '../../data/members.ts';
import { hub, Refusal } from '../../server/route.ts';
import { section } from '../../server/sections.ts';
import type { Delivery, Devices } from './devices.ts';
import type { Inbox } from './inbox.ts';

const DATA_KEY = 'br.com.quorival.Data';
const RING_MS = 60_000;

/** For a section's field that chooses one of Zelumar's members. */
export const memberChoices = Object.fromEntries(
  members
    .filter(({ operator }) => operator === 'zelumar')
    .map(({ payload: { usuarioLogado } }) => [usuarioLogado.login, usuarioLogado.nome ?? usuarioLogado.login]),
);

const member = { label: 'Para', choices: memberChoices };

const wrap = (text: string): Delivery => ({ messageId: randomUUID(), data: { [DATA_KEY]: text } });

const NO_DEVICE = 'nenhum aparelho está inscrito. Entre de novo no aplicativo e permita as notificações.';

/**
 * Turns a count of zero into a 409 refusal, for sends that leave nothing behind when no device is
 * reached.
 */
function confirm(reached: number) {
  if (reached === 0) throw new Refusal(409, `Nada foi enviado: ${NO_DEVICE}`);
  return 'Enviado.';
}

/** Registers a device for its member's notifications. The push tokens are in the envelope. */
export const registrationRoute = (devices: Devices) =>
  hub({
    urlBase: 'mensageria',
    path: '/inscricao',
    member: true,
    body: {},
    handle: ({ pushTokens, member }) => {
      // Either token is enough; the request is refused when both are absent or empty. With both,
      // the same login is registered twice, the second time as 'voip'.
      if (!pushTokens.push && !pushTokens.voip)
        throw new Refusal(400, 'O envelope não traz nenhum token de notificações.');
      if (pushTokens.push) devices.register(pushTokens.push, member.payload.usuarioLogado.login);
      if (pushTokens.voip) devices.register(pushTokens.voip, member.payload.usuarioLogado.login, 'voip');
      return { data: {} };
    },
  });

export const messageSection = (devices: Devices, inbox: Inbox) =>
  section({
    name: 'push',
    title: 'Notificações',
    fields: {
      member,
      text: { label: 'Texto', initial: 'Seu boleto deste mês já está disponível.' },
      idf: { label: 'Funcionalidade', initial: '14' },
      idr: { label: 'Registro' },
      shownBy: { label: 'Em segundo plano, mostra', choices: { application: 'o aplicativo', system: 'o sistema' } },
    },
    buttons: {
      send: {
        label: 'Enviar',
        press: ({ member: login, text, idf, idr, shownBy }) => {
          // An emptied field becomes undefined, which JSON.stringify drops, so the device gets no
          // such key at all.
          const target = { idf: idf || undefined, idr: idr || undefined };
          // Delivered before the push, because the push carries the id that the inbox gives. The
          // message therefore stays in the inbox even if no device is reached, and the answer says
          // so instead of refusing.
          const id = inbox.deliver(findMember(login), { texto: text, id_funcionalidade: idf, id_registro: idr });
          const notification = shownBy === 'system' ? { body: text } : undefined;
          const delivery = { ...wrap(JSON.stringify({ id, ...target, alert: text })), notification };
          return devices.send(login, delivery) > 0 ? 'Enviado.' : `Ficou só nos avisos: ${NO_DEVICE}`;
        },
      },
      damaged: {
        label: 'Enviar danificada',
        // The JSON breaks off in the middle of a key, so an application that parses it has to cope
        // with the failure. Nothing is put into the inbox.
        press: ({ member: login }) => confirm(devices.send(login, wrap('{"id": 1, "ale'))),
      },
    },
    show: () =>
      devices.list().map(({ login, token, connected }) => ({
        text: `${login}: aparelho …${token.slice(-6)}, ${connected ? 'conectado' : 'sem conexão'}`,
      })),
    reset: inbox.reset,
  });

/** A call waits for an offline device only as long as it would ring. iPhones get it as a VoIP push. */
export function pushCall(devices: Devices, login: string, { id, ...call }: Record<string, unknown>) {
  // The VoIP push leaves out the call's id and carries a fresh uuid instead. The two counts are
  // added, so the call is refused only if neither channel reaches a device.
  const reached =
    devices.send(login, { ...wrap(JSON.stringify({ id, ...call })), androidOnly: true }, RING_MS) +
    devices.send(login, { uuid: randomUUID(), ...call }, RING_MS, 'voip');
  return confirm(reached);
}
