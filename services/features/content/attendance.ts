/*
 * Takes confirmations and check-ins for events, and shows the QR codes to try them with. Both
 * routes pass the member through `identify` before they record anything: a confirmation goes to
 * the post store, a check-in to `present`. The control section reads the same store and map, shows
 * an event's id as a QR code, and can clear both records.
 */
import { renderSVG } from 'uqr';
import type { Member } from '../../data/members.ts';
import { hub, Refusal } from '../../server/route.ts';
import { section } from '../../server/sections.ts';
import type { Read } from '../../server/shape.ts';
import { EVENTS_TYPE } from './events.ts';
import type { Post, PostStore } from './posts.ts';

/**
 * `identify` counts the optional fields that were sent, so a field added or removed here changes
 * the 6 it expects.
 */
const body = {
  postId: 'id',
  'nome?': 'text',
  'titulo?': 'text',
  'chaveCooperado?': 'id',
  'numeroConselhoRegional?': 'id',
  'celular?': 'text',
  'email?': 'text',
} as const;

const operators = { zelumar: 'Zelumar', brisalva: 'Brisalva' };

/** A cooperado must send all six fields, any other member none. */
function identify(member: Member | undefined, { postId, ...identity }: Read<typeof body>): Member {
  // Past this point, a member without a cooperado profile passes with no extra fields: the count
  // is 0, and both keys compared are undefined.
  if (!member) throw new Refusal(403, 'Entre na sua conta para marcar presença.');
  const profile = member.payload.usuarioLogado.perfis?.find(({ chavePerfil }) => chavePerfil === 'cooperado');
  const isComplete = Object.keys(identity).length === (profile ? 6 : 0);
  if (isComplete && identity.chaveCooperado === profile?.dadosPerfil?.chaveUnica) return member;
  throw new Refusal(400, 'Os dados do cooperado não são os do perfil de quem entrou.');
}

/**
 * Percent-encoding is needed because a raw # would end the data URL. The border is the quiet zone
 * that scanners need around a code.
 */
const toQRCode = (text: string) => `data:image/svg+xml,${encodeURIComponent(renderSVG(text, { border: 4 }))}`;

/** Confirmation before an event, and check-in at its door. */
export function attendance(store: PostStore) {
  // Keyed by the post object, not its id, so a lookup depends on the store returning the same
  // object each time.
  const present = new Map<Post, Set<string>>();
  const eventsOf = (operator: string) => store.type(operator, EVENTS_TYPE).posts ?? [];

  const routes = [
    hub({
      urlBase: 'cms',
      path: '/eventos/confirmaPresenca',
      sends: true,
      body,
      // The event's existence and date are checked before the member, so a guest asking about a
      // past event gets 409, not 403. A space between date and time becomes a T, and a value that
      // has the T stays as it is; the fixed -03:00 makes the result independent of the server's
      // time zone. An event without a date doesn't count as over.
      handle: ({ operator, member, payload }) => {
        const post = store.find(operator.key, payload.postId);
        if (!post?.metaDados) throw new Refusal(404, 'Este evento não existe mais.');
        const start = post.metaDados.find(({ chave }) => chave === 'data_evento')?.valor;
        const isOver = start && Date.parse(`${start.replace(' ', 'T')}-03:00`) < Date.now();
        if (isOver) throw new Refusal(409, 'As inscrições para este evento já foram encerradas.');
        store.confirm(identify(member, payload), post);
        return { status: true, data: {} };
      },
    }),
    hub({
      urlBase: 'cms',
      path: '/eventos/checkin',
      sends: true,
      body,
      // Here the member is checked first. Ids are compared as text, since `postId` may be sent as
      // 501 or '501'. A second check-in with the same login gets 409.
      handle: ({ operator, member, payload }) => {
        const { login } = identify(member, payload).payload.usuarioLogado;
        const post = eventsOf(operator.key).find(({ id }) => String(id) === String(payload.postId));
        if (!post) throw new Refusal(422, 'Este código não é de nenhum evento.');
        if (present.get(post)?.has(login)) throw new Refusal(409, 'Seu check in neste evento já foi feito.');
        present.set(post, new Set(present.get(post)).add(login));
        return { status: true, data: {} };
      },
    }),
  ];

  // Shows one code at a time, because a camera would otherwise read any of them.
  let shown = '501';
  // Clears both operators at once and leaves the shown code as it is.
  const forget = () => {
    present.clear();
    store.forgetConfirmations();
  };
  const codes = () =>
    Object.entries(operators).flatMap(([operator, name]) =>
      eventsOf(operator).map((post) => ({ post, code: String(post.id), text: `${name}: ${post.titulo}` })),
    );

  // The choices are read from the store once, when this runs, so the events have to be in it
  // already. `desconhecido` matches no event id and leads to the 422 refusal.
  const control = section({
    name: 'events',
    title: 'Check in nos eventos',
    fields: {
      code: {
        label: 'Código QR',
        choices: {
          ...Object.fromEntries(codes().map(({ code, text }) => [code, text])),
          desconhecido: 'Um código que não é de evento',
        },
      },
    },
    buttons: {
      show: {
        label: 'Mostrar',
        press: ({ code }) => {
          shown = code;
        },
      },
      forget: { label: 'Apagar confirmações e presenças', press: forget },
    },
    show: () => [
      { text: `Código "${shown}"`, picture: toQRCode(shown) },
      ...[...present].map(([{ titulo }, logins]) => ({ text: `Presentes em ${titulo}: ${[...logins].join(', ')}` })),
    ],
    reset: forget,
  });

  return { routes, control };
}
