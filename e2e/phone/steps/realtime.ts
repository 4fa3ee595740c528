import assert from 'node:assert/strict';
import type { Services } from '../../../services/index.ts';
import { allowAndSignIn, answerCall, signInForCalls } from '../call.ts';
import { deadEnds } from '../fakes/http.ts';
import { handshake } from '../fakes/sockets.ts';
import type { Steps } from '../journey.ts';
import { comeBack, followLink, goOut, setConnection, signIn, stayAway } from '../member.ts';
import type { Phone } from '../phone.ts';

const MINUTE_MS = 60_000;

async function enterRoom(phone: Phone) {
  followLink(phone, 'teleconsulta/7301/meeting-7301');
  await phone.see(/^Você está na sala de espera/);
}

const countSockets = (phone: Phone) => phone.asked('WebSocketModule.connect').length;
const isJoined = (services: Services) => services.shown('realtime').some(({ text }) => text.startsWith('meeting/'));
const countReports = (services: Services) => services.shown('meetings').length;

/** The pauses between the questions for a record, in seconds. */
async function notePauses(phone: Phone, services: Services, minutes: number) {
  const count = () => services.received('acessoSalaEspera').length;
  const pauses = [0];
  for (let second = 0; second < 60 * minutes; second++) {
    const before = count();
    await phone.wait(1000);
    pauses[0]++;
    if (count() > before) pauses.unshift(0);
  }
  return pauses.reverse().slice(0, -1);
}

type Event = (phone: Phone, services: Services) => unknown;

const troubles: Record<string, Event> = {
  'refuses all sockets': (_, services) => services.press('realtime', 'down'),
  "can't be reached": (phone) => deadEnds(phone.device).push(/socket\.io/),
};

/** What keeps a member out of the queue's room: how it begins, for how many minutes, and how it ends. */
const interruptions: [string, Event, number, Event][] = [
  [
    'the service restarts',
    (_, services) => services.press('realtime', 'down'),
    0.25,
    (_, services) => services.press('realtime', 'up'),
  ],
  [
    'the phone has no internet',
    async (phone, services) => {
      setConnection(phone, false);
      await services.press('realtime', 'cut');
    },
    5,
    (phone) => setConnection(phone, true),
  ],
  [
    'the service is down until the member looks at another application',
    (_, services) => services.press('realtime', 'down'),
    5,
    async (phone, services) => {
      goOut(phone);
      await services.press('realtime', 'up');
      comeBack(phone);
    },
  ],
  [
    'a new connection gets no answer until the member looks at another application',
    async (phone, services) => {
      handshake(phone.device).takesMs = 60 * MINUTE_MS;
      await services.press('realtime', 'cut');
    },
    0.5,
    (phone) => {
      handshake(phone.device).takesMs = 0;
      return stayAway(phone);
    },
  ],
];

const storms = Object.entries(troubles).map(([trouble, begin]): [string, Steps[string]] => [
  `if the real-time service ${trouble}, a phone seldom comes back to it, and asks for the start instead`,
  async (phone, services) => {
    await begin(phone, services);
    await allowAndSignIn(phone);
    await enterRoom(phone);
    const [first, ...later] = await notePauses(phone, services, 10);
    assert.ok(first <= 13 && Math.max(...later) <= 61 && new Set(later).size > 3, `Pauses: ${[first, ...later]}`);
    assert.equal(countReports(services), 1);

    const before = countSockets(phone);
    await phone.wait(60 * MINUTE_MS);
    const sockets = countSockets(phone) - before;
    assert.ok(sockets > 600 && sockets < 1100, `There were ${sockets} sockets in an hour.`);

    await services.press('professional', 'start');
    await phone.wait(MINUTE_MS);
    assert.ok(phone.asked('OpentokReactNative.connect').length > 0);
  },
]);

/** The screens that only the professional's next start leads on from, each reached from the one before. */
const dependants: Record<string, Event> = {
  'a member has allowed the camera during a call': async (phone) => {
    await answerCall(phone);
    await phone.tap('Permitir câmera e microfone');
  },
  'no professional has come to the video': async (phone) => {
    await phone.wait(70_000);
    await phone.see('Não foi possível se conectar');
  },
  'a new attempt fails': async (phone, services) => {
    await phone.wait(70_000);
    services.set('obterAutorizacaoTeleconsulta', { status: 500 }, 1);
    await phone.tap('TENTAR NOVAMENTE');
    await phone.see('Erro no carregamento');
  },
};

export const steps: Steps = {
  ...Object.fromEntries(storms),

  'whoever depends on the next start hears it half a minute after an outage': async (phone, services) => {
    await signInForCalls(phone);
    // All pauses have their full length, and the service answers again in the longest.
    phone.application.evaluate('Math.random = () => 1');
    const connections = () => phone.asked('OpentokReactNative.connect').length;
    for (const [name, reach] of Object.entries(dependants)) {
      await reach(phone, services);
      await phone.until('the room', () => isJoined(services));
      handshake(phone.device).takesMs = 60 * MINUTE_MS;
      await services.press('realtime', 'cut');
      await phone.wait(230_000);
      handshake(phone.device).takesMs = 0;
      await phone.wait(30_000);
      const before = connections();
      await services.press('professional', 'start');
      await phone.until(`the video after ${name}`, () => connections() > before);
    }
  },

  'a slow real-time service is joined in the end, unless the member has left by then': async (phone, services) => {
    handshake(phone.device).takesMs = 15_000;
    await allowAndSignIn(phone);
    await enterRoom(phone);
    for (let second = 0; second < 60 && !isJoined(services); second++) await phone.wait(1000);
    assert.ok(isJoined(services));
    await phone.goBack();
    await phone.see('Avisos');

    await enterRoom(phone);
    await phone.goBack();
    await phone.see('Avisos');
    const before = [countSockets(phone), countReports(services)];
    await phone.wait(2 * MINUTE_MS);
    assert.deepEqual([isJoined(services), countSockets(phone), countReports(services)], [false, ...before]);
  },

  'a member who waits stays in the room while the phone changes its network': async (phone, services) => {
    await allowAndSignIn(phone);
    await enterRoom(phone);
    await phone.until('the room', () => isJoined(services));
    setConnection(phone, false);
    await phone.wait(300);
    setConnection(phone, true);
    await phone.wait(2000);
    assert.deepEqual([isJoined(services), countSockets(phone), countReports(services)], [true, 1, 1]);
  },

  'the queue is joined again within two seconds': async (phone, services) => {
    await services.press('queue', 'enter');
    await signIn(phone);
    await phone.until('the room', () => isJoined(services));
    for (const [interruption, begin, minutes, end] of interruptions) {
      await begin(phone, services);
      await phone.wait(minutes * MINUTE_MS);
      await end(phone, services);
      await phone.wait(2000);
      assert.deepEqual([interruption, isJoined(services)], [interruption, true]);
    }
  },

  'where no socket reaches the queue, the member still moves up': async (phone, services) => {
    await services.press('realtime', 'down');
    await services.press('queue', 'enter');
    await signIn(phone);
    await phone.tap(/^Posição na fila:/);
    await phone.see('Você está na fila');
    await services.press('queue', 'advance');
    await phone.wait(20_000);
    await phone.see('119º');
  },
};
