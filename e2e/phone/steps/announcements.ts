import assert from 'node:assert/strict';
import type { Services } from '../../../services/index.ts';
import { slowRoads } from '../fakes/http.ts';
import { EventType, tray } from '../fakes/localNotifications.ts';
import { allowNotifications } from '../fakes/notifications.ts';
import type { Steps } from '../journey.ts';
import { comeBack, followLink, followMagicLink, goOut, setConnection, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

const UNAVAILABLE = /^Funcionalidade indisponível/;

/** The operator doesn't offer the appointments yet, until its setting is "normal". */
function takeBack(services: Services) {
  const withoutAppointments = (_: string, value: unknown) =>
    Array.isArray(value) ? value.filter((entry) => entry?.id !== '53') : value;
  services.set('setup', { rewrite: (answer) => JSON.parse(JSON.stringify(answer, withoutAppointments)) });
}

let presses = 0;
const announcement = (idf: string) => ({
  notification: { id: `announcement-${++presses}`, data: { id: String(presses), idf } },
  pressAction: { id: 'default' },
});

const press = (phone: Phone, idf = '53') =>
  phone.application.emit('app.notifee.notification-event', { type: EventType.press, detail: announcement(idf) });

const ways: Record<string, (phone: Phone) => Promise<void> | void> = {
  closed: (phone) => {
    tray(phone.device).initial = announcement('53');
    return phone.start();
  },
  background: (phone) => {
    goOut(phone);
    press(phone);
    comeBack(phone);
  },
  open: press,
  'open, by a link': (phone) => followLink(phone, 'minhas-consultas'),
  'open, in the inbox': async (phone) => {
    await phone.tap(/Avisos/);
    await phone.tap(/carteirinha foi renovada/);
  },
};

/** A member's application with a configuration in which the appointments are missing. */
async function startWithout(phone: Phone, services: Services) {
  takeBack(services);
  await phone.start();
  await phone.see('Avisos');
  await phone.wait(3000);
}

async function signInWithout(phone: Phone, services: Services) {
  const aboutAppointments = (answer: unknown) =>
    JSON.parse(JSON.stringify(answer).replace('"id_funcionalidade":"3"', '"id_funcionalidade":"53"'));
  services.set('inbox/lista', { rewrite: aboutAppointments });
  takeBack(services);
  await signIn(phone);
  allowNotifications(phone.device, true);
  await startWithout(phone, services);
}

const SETUP = /serverless.v1.setup\?/;

const isShown = (phone: Phone, text: RegExp) => phone.application.screen.texts().some((shown) => text.test(shown));

export const steps: Steps = {
  'the announcement of a new functionality opens it, however long the configuration takes': async (phone, services) => {
    await signInWithout(phone, services);
    for (const [way, follow] of Object.entries(ways)) {
      services.set('setup', 'normal');
      slowRoads(phone.device).push(SETUP);
      await follow(phone);
      await phone.wait(5000);
      assert.ok(!isShown(phone, UNAVAILABLE), way);
      slowRoads(phone.device).pop();
      await phone.see('Nova consulta');
      await startWithout(phone, services);
    }
  },

  'without a newer configuration the announcement and the link say that they lead nowhere': async (phone, services) => {
    await signInWithout(phone, services);
    const failures = {
      'nothing new': () => {},
      maintenance: () => services.set('setup', { status: 503 }),
      'no connection': () => setConnection(phone, false),
    };
    for (const fail of Object.values(failures)) {
      fail();
      for (const follow of [ways.open, ways['open, by a link']]) {
        await follow(phone);
        await phone.see(UNAVAILABLE);
        await phone.tap('Entendi');
      }
    }
  },

  'of two announcements the later opens, and none for the next member': async (phone, services) => {
    await signInWithout(phone, services);
    services.set('setup', 'normal');
    slowRoads(phone.device).push(SETUP);
    press(phone, '404');
    await phone.wait(1000);
    press(phone);
    await phone.wait(1000);
    slowRoads(phone.device).pop();
    await phone.see('Nova consulta');
    await phone.wait(1000);
    assert.ok(!isShown(phone, UNAVAILABLE));
    assert.equal(services.received('inbox/status').length, 2);

    await startWithout(phone, services);
    services.set('setup', 'normal');
    slowRoads(phone.device).push(SETUP);
    press(phone);
    await phone.wait(1000);
    followMagicLink(phone, 'teo');
    await phone.tap('TROCAR');
    await phone.see('Avisos');
    slowRoads(phone.device).pop();
    await phone.wait(5000);
    assert.ok(!isShown(phone, /^Nova consulta|^Funcionalidade indisponível/));
  },
};
