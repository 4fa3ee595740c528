import assert from 'node:assert/strict';
import type { Services } from '../../../services/index.ts';
import { phoneSettings } from '../fakes/links.ts';
import { type Displayed, EventType, readable, tray } from '../fakes/localNotifications.ts';
import { allowNotifications, tellMessage } from '../fakes/notifications.ts';
import { storedValues } from '../fakes/storage.ts';
import type { Steps } from '../journey.ts';
import {
  arrive,
  fillInLogin,
  followMagicLink,
  goOut,
  logOut,
  notificationsInvitation,
  signIn,
  stayAway,
} from '../member.ts';
import type { Phone } from '../phone.ts';

async function signInAndAllow(phone: Phone) {
  await signIn(phone);
  await phone.wait(1000);
  await phone.start();
  await phone.tap('Ativar notificações');
  await phone.see('Avisos');
}

/** A record as this phone's library delivers it. */
export const toMessage = ({ device }: Phone, record: object) => ({
  messageId: 'm-1',
  data: device.os === 'ios' ? record : { 'br.com.quorival.Data': JSON.stringify(record) },
});

const shown = (phone: Phone) => phone.until('a notification', () => tray(phone.device).displayed[0]);

function push(phone: Phone, record: object): Promise<Displayed> {
  phone.application.emit('rnfb_messaging_message_received', toMessage(phone, record));
  return shown(phone);
}

const background = {
  message: { ios: 'rnfb_messaging_message_received_background', android: 'ReactNativeFirebaseMessagingHeadlessTask' },
  event: { ios: 'app.notifee.notification-event-background', android: 'app.notifee.notification-event' },
};

/** Starts a process without screens for one message or event. */
async function wake(phone: Phone, cause: keyof typeof background, data: object) {
  await phone.start({ withScreens: false });
  const { ios, android } = background[cause];
  if (phone.device.os === 'ios') phone.application.emit(ios, data);
  else phone.application.startTask(android, data);
}

const bodies = (services: Services, route: string) =>
  services.received(route).map(({ status, body }) => [status, body]);

/** The push tokens that the server got. An iPhone also registers its token for calls alone. */
const registered = (services: Services) =>
  services.received('mensageria/inscricao').flatMap(({ body }) => Object(body).sistema.token.push ?? []);

async function comeBackOften(phone: Phone) {
  for (let returns = 0; returns < 3; returns++) await stayAway(phone, 100);
  await phone.wait(2000);
}

/** How each phone asks for its token. */
const askForToken = ({ device }: Phone) =>
  `NativeRNFBTurboMessaging.${device.os === 'ios' ? 'getAPNSToken' : 'getToken'}`;

/** Another member logs in by a link, in the place of the one who is there. */
async function changeMember(phone: Phone) {
  followMagicLink(phone, 'teo');
  await phone.tap('TROCAR');
  await phone.see('Avisos');
  await phone.wait(2000);
}

export const steps: Steps = {
  'whoever waits in the queue and allows notifications in the settings is registered at once, and only once': async (
    phone,
    services,
  ) => {
    await services.press('queue', 'enter');
    await signIn(phone);
    await phone.tap(/^Posição na fila:/);
    await phone.tap('Ver detalhes da solicitação');
    phoneSettings(phone.device).change = () => allowNotifications(phone.device, true);
    await phone.tap('Ativar notificações');
    await phone.until('the registration', () => registered(services).length);
    await comeBackOften(phone);
    assert.equal(registered(services).length, 1);

    allowNotifications(phone.device, false);
    await comeBackOften(phone);
    assert.equal(registered(services).length, 1);
    await phone.see('Pronto atendimento solicitado');
  },

  'a registration that has failed is made up for at a return, once': async (phone, services) => {
    await signIn(phone);
    const isIos = phone.device.os === 'ios';
    phone.answer(askForToken(phone), async () => (isIos ? null : Promise.reject(new Error('SERVICE_NOT_AVAILABLE'))));
    allowNotifications(phone.device, true);
    await comeBackOften(phone);
    assert.deepEqual(registered(services), []);

    // Only Android makes the application wait for a token.
    const slow = () => new Promise((give) => phone.device.clock.after(isIos ? 0 : 1000, () => give('late')));
    phone.answer(askForToken(phone), slow);
    await comeBackOften(phone);
    assert.deepEqual(registered(services), ['late']);
  },

  'the invitation to notifications stays until the member answers it, also if a registration is repeated below': async (
    phone,
    services,
  ) => {
    await signInAndAllow(phone);
    await phone.until('the registration', () => registered(services).length);
    allowNotifications(phone.device, false);
    services.set('mensageria/inscricao', 'lost');
    await phone.start();
    await phone.see(notificationsInvitation);
    await comeBackOften(phone);
    await phone.see(notificationsInvitation);
  },

  'a token that comes after a logout is not registered': async (phone, services) => {
    await signIn(phone);
    const slow: ((token: string) => void)[] = [];
    phone.answer(askForToken(phone), () => new Promise((give) => slow.push(give)));
    allowNotifications(phone.device, true);
    await stayAway(phone);
    await phone.until('the question for a token', () => slow[0]);
    await logOut(phone);
    for (const give of slow) give('late');
    await comeBackOften(phone);
    assert.deepEqual(registered(services), []);
  },

  "the next member logs in at once, but is registered only when the last one's token is gone": async (phone) => {
    await signInAndAllow(phone);
    let finish = () => {};
    const deletion = new Promise<void>((resolve) => {
      finish = resolve;
    });
    phone.answer('NativeRNFBTurboMessaging.deleteToken', () => deletion);
    const tokens = () => phone.asked('NativeRNFBTurboMessaging.getToken').length;
    const before = tokens();
    await changeMember(phone);
    assert.equal(tokens(), before);
    finish();
    await phone.wait(100);
    assert.equal(tokens() > before, phone.device.os === 'android');
  },

  'a token that a logout could not delete brings nothing more, and is deleted at the next start': async (phone) => {
    await signInAndAllow(phone);
    const deletions = () => phone.asked('NativeRNFBTurboMessaging.deleteToken').length;
    phone.answer('NativeRNFBTurboMessaging.deleteToken', () => new Promise(() => {}));
    await logOut(phone);
    phone.application.emit('rnfb_messaging_message_received', toMessage(phone, { id: 7, alert: 'Olá' }));
    await phone.wait(1000);
    // On iOS only the server can stop them.
    assert.equal(tray(phone.device).displayed.length, phone.device.os === 'android' ? 0 : 1);
    phone.answer('NativeRNFBTurboMessaging.deleteToken', async () => undefined);
    const expected = phone.device.os === 'android' ? [1, 2, 2] : [0, 0, 0];
    const counts = [deletions()];
    for (let start = 0; start < 2; start++) {
      await phone.start();
      await phone.see('Conhecer como visitante');
      counts.push(deletions());
    }
    assert.deepEqual(counts, expected);
  },

  'a press in the foreground opens the inbox, which clears the badge and copies a message': async (phone) => {
    await signInAndAllow(phone);
    const detail = { notification: await push(phone, { id: 7, alert: 'Olá' }), pressAction: { id: 'default' } };
    assert.ok(!phone.application.screen.texts().includes('Mensagens diretas'));
    phone.application.emit('app.notifee.notification-event', { type: EventType.press, detail });
    await phone.tap('Opções da mensagem');
    await phone.tap('Copiar mensagem');
    await phone.see('Mensagem copiado');
    if (phone.device.os === 'ios') assert.deepEqual(phone.asked('NotifeeApiModule.setBadgeCount'), [[0]]);
  },

  'a pushed message is shown as plain text, and its press starts the application on its target': async (
    phone,
    services,
  ) => {
    await signInAndAllow(phone);
    const isIos = phone.device.os === 'ios';
    const token = isIos ? '"push":"DEVICE-TOKEN"' : '"push":"registration-token"';
    await phone.until(token, () => JSON.stringify(services.received('mensageria/inscricao')).includes(token));
    assert.equal(phone.asked('NotifeeApiModule.createChannel').length > 0, !isIos);

    for (const alert of ['', {}]) {
      assert.equal(readable(await push(phone, { id: 6, alert })), '');
      tray(phone.device).displayed = [];
    }
    const notification = await push(phone, { id: 7, idf: 404, alert: 'Saldo <b>novo</b> para o reembolso de Caio' });
    const [begin, end] = isIos ? ['<b>', '</b>'] : ['&lt;b&gt;', '&lt;/b&gt;'];
    assert.equal(readable(notification), `Saldo ${begin}novo${end} para o reembolso de Caio`);

    tray(phone.device).initial = { notification, pressAction: { id: 'default' } };
    await phone.start();
    await phone.see(/^Funcionalidade indisponível/);
    assert.deepEqual(tray(phone.device).displayed, []);
  },

  'a call rings in a closed application, leaves no readable credentials, and is refused by its dismissal': async (
    phone,
    services,
  ) => {
    await signInAndAllow(phone);
    const meeting = { idMeeting: 'm-9', token: 'video-secret' };
    const payload = { evento: 1, meeting, urgente: true, responsavelAtendimento: { nome: 'Dra. Iolanda' } };
    await wake(phone, 'message', toMessage(phone, { id: 8, payload }));
    const notification = await shown(phone);
    if (phone.device.os === 'android') {
      assert.deepEqual(
        { ...notification.android?.pressAction },
        { id: 'callscreen', launchActivity: 'com.example.zelumar.IncomingCallActivity' },
      );
    }
    assert.doesNotMatch([...storedValues(phone.device).values()].join(), /video-secret/);

    await wake(phone, 'event', { type: EventType.dismissed, detail: { notification } });
    await phone.until('the refusal', () => services.received('meeting/responderLigacao')[0]);
    assert.deepEqual(bodies(services, 'meeting/responderLigacao'), [[200, { evento: 3, idMeeting: 'm-9' }]]);
  },
};

const queueMeeting = { idMeeting: 'meeting-pa-001' };

/** What the server sends of a meeting, and what the member sees of it in the tray: title, text and buttons. */
const ofMeeting: [record: object, shown?: unknown[]][] = [
  [
    { payload: { evento: 14, meeting: queueMeeting }, alert: 'Agora você é o 2º.' },
    [undefined, 'Agora você é o 2º.', 0],
  ],
  [{ payload: { evento: 11, meeting: queueMeeting } }],
  [{ payload: { evento: 1, meeting: queueMeeting } }, ['Não identificado', 'Não informado', 2]],
  [
    { payload: { meeting: queueMeeting, responsavelAtendimento: { nome: 'Dra. Iolanda' } } },
    ['Dra. Iolanda', 'Não informado', 2],
  ],
];

export const androidSteps: Steps = {
  'a call rings for whoever entered the queue before Google had a token for the phone': async (phone, services) => {
    await services.press('queue', 'enter');
    await signIn(phone);
    await phone.until('the registration', () => registered(services).length);
    const payload = { meeting: queueMeeting, responsavelAtendimento: { nome: 'Dra. Iolanda' } };
    phone.application.emit('rnfb_messaging_message_received', toMessage(phone, { id: 8, payload }));
    await phone.see('Dra. Iolanda');
  },

  'a token that comes while the member is away is registered at once': async (phone, services) => {
    phone.answer(askForToken(phone), () => Promise.reject(new Error('SERVICE_NOT_AVAILABLE')));
    await services.press('queue', 'enter');
    await signIn(phone);
    goOut(phone);
    phone.answer(askForToken(phone), async () => 'late');
    phone.application.emit('rnfb_messaging_token_refresh', { token: 'late' });
    await phone.wait(100);
    assert.deepEqual(registered(services), ['late']);
  },

  'a phone without a token asks for one again and again, but only while the member waits for messages': async (
    phone,
    services,
  ) => {
    phone.answer(askForToken(phone), () => Promise.reject(new Error('SERVICE_NOT_AVAILABLE')));
    await services.press('queue', 'enter');
    await signIn(phone);
    const questionsIn = async (minutes: number) => {
      await comeBackOften(phone);
      const before = phone.asked(askForToken(phone)).length;
      await phone.wait(minutes * 60_000);
      return phone.asked(askForToken(phone)).length - before;
    };
    assert.equal(await questionsIn(5), 5);
    await services.press('queue', 'remove');
    assert.equal(await questionsIn(5), 0);
  },

  "of a meeting's messages only a call rings, also without its caller, and the others show their text": async (
    phone,
  ) => {
    await signInAndAllow(phone);
    for (const [record, expected] of ofMeeting) {
      phone.application.emit('rnfb_messaging_message_received', toMessage(phone, { id: 8, ...record }));
      await phone.wait(1000);
      const seen = tray(phone.device).displayed.map(({ title, body, android }) => [
        title,
        body,
        android?.actions?.length ?? 0,
      ]);
      assert.deepEqual(seen, expected ? [expected] : []);
      tray(phone.device).displayed = [];
    }
  },

  'without notifications an Android phone is registered for whoever waits in the queue, but for nobody else': async (
    phone,
    services,
  ) => {
    await signIn(phone);
    await comeBackOften(phone);
    assert.deepEqual(registered(services), []);

    await logOut(phone);
    await services.press('queue', 'enter');
    const slow: ((token: string) => void)[] = [];
    phone.answer(askForToken(phone), () => new Promise((give) => slow.push(give)));
    await fillInLogin(phone);
    await phone.tap('Agora não');
    await phone.see(notificationsInvitation);
    for (const give of slow) give('token');
    await phone.until('the registration', () => registered(services).length);
    await comeBackOften(phone);
    await arrive(phone);
    await phone.tap(/Avisos/, 'tab');
    await phone.see(notificationsInvitation);
    await comeBackOften(phone);
    assert.equal(registered(services).length, 1);
  },

  'a token that was asked for by one member is not registered for the next': async (phone, services) => {
    await signInAndAllow(phone);
    const slow: ((token: string) => void)[] = [];
    phone.answer('NativeRNFBTurboMessaging.getToken', () => new Promise((resolve) => slow.push(resolve)));
    await phone.start();
    await phone.until('the question for a token', () => slow[0]);
    await changeMember(phone);
    for (const [index, give] of slow.entries()) give(`token-${index}`);
    const newest = `"push":"token-${slow.length - 1}"`;
    const registered = () => JSON.stringify(services.received('mensageria/inscricao').at(-1)?.body);
    await phone.until("the next member's own token", () => registered().includes(newest));
  },

  'where Android no longer asks, "Ativar notificações" leads to the settings': async (phone) => {
    await signIn(phone);
    await phone.tap(/Avisos/, 'tab');
    const alertsAfter = async (answer: string) => {
      phone.answer('PermissionsAndroid.requestPermission', async () => answer);
      await phone.tap('Ativar notificações');
      return phone.asked('DialogManagerAndroid.showAlert').length;
    };
    assert.deepEqual([await alertsAfter('denied'), await alertsAfter('never_ask_again')], [0, 1]);
  },
};

export const iosSteps: Steps = {
  'an iPhone whose registration got no answer is registered at the return, also without notifications': async (
    phone,
    services,
  ) => {
    services.set('mensageria/inscricao', 'lost', 1);
    await signIn(phone);
    await phone.wait(1000);
    const sent = () => services.received('mensageria/inscricao').length;
    const before = sent();
    await comeBackOften(phone);
    assert.deepEqual([before, sent()], [1, 2]);
  },

  'on iOS a message that came without Firebase is shown once and opened once, like any other': async (
    phone,
    services,
  ) => {
    await signInAndAllow(phone);
    const clicks = () => services.received('inbox/status').length;
    for (const [index, key] of [{}, { 'gcm.message_id': 'm-1' }].entries()) {
      const message = { ...key, aps: { alert: 'Saldo novo' }, id: 7 + index, idf: 404 };
      tray(phone.device).displayed = [];
      tellMessage(phone, 'arrives', message);
      assert.equal(readable(await shown(phone)), 'Saldo novo');
      tellMessage(phone, 'arrivesInBackground', message);
      await phone.wait(1000);
      assert.equal(tray(phone.device).displayed.length, 1);

      const before = clicks();
      await phone.start();
      tellMessage(phone, 'isPressed', message);
      await phone.see(/^Funcionalidade indisponível/);
      await phone.wait(1000);
      assert.equal(clicks(), before + 1);
    }
  },
};
