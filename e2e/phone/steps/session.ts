import assert from 'node:assert/strict';
import { deadEnds } from '../fakes/http.ts';
import { storedValues } from '../fakes/storage.ts';
import type { Steps } from '../journey.ts';
import { arrive, openService, setConnection, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

const DAY_MS = 86_400_000;

async function openNextDay(phone: Phone) {
  await phone.stop();
  phone.device.clock.now += DAY_MS;
  await phone.start();
  await arrive(phone);
  await phone.wait(30_000);
  await phone.see('Avisos');
}

export const steps: Steps = {
  'a first start whose first request gets no answer says so after two seconds, and can be left': async (phone) => {
    deadEnds(phone.device).push(/./);
    await phone.start();
    const began = phone.device.clock.now;
    await phone.see('Carregando...');
    assert.ok(phone.device.clock.now - began < 2100);
    if (phone.device.os === 'android') {
      await phone.goBack();
      assert.equal(phone.asked('DeviceEventManager.invokeDefaultBackPressHandler').length, 1);
    }
    deadEnds(phone.device).pop();
    await phone.wait(25_000);
    await phone.until('the first screen', () => {
      const texts = phone.application.screen.texts();
      assert.notDeepEqual(texts, [], 'The screen is empty in between.');
      return texts.includes('Entrar');
    });
  },

  'a quick start shows nothing of its loading': async (phone) => {
    await phone.start();
    const seen = await phone.until('the first screen', () => phone.application.screen.texts()[0]);
    assert.doesNotMatch(seen, /Carregando/);
  },

  'a member signs in and is still there after a restart, with nothing readable in the storage': async (phone) => {
    await signIn(phone);
    await phone.wait(2000);
    assert.doesNotMatch([...storedValues(phone.device).values()].join(), /Marina|41010000187/);

    await phone.start();
    await arrive(phone);
    await phone.tap(/^Perfil/);
    await phone.see('Marina Corvalhes Tourivo');
    await openService(phone, 'Carteirinha');
    assert.ok(!phone.application.screen.texts().includes('Rede credenciada'), 'The services are still in front.');
  },

  'after days without an answer the member is still in, and the first answer renews the session': async (
    phone,
    services,
  ) => {
    const renewals = () => services.received('acesso/dadosRelogin').filter(({ status }) => status === 200);
    await signIn(phone);
    await phone.wait(2000);
    setConnection(phone, false);
    for (let day = 0; day < 3; day++) await openNextDay(phone);
    // Now the phone says that it is connected, but nothing gets through.
    setConnection(phone, true);
    deadEnds(phone.device).push(/./);
    for (let day = 0; day < 3; day++) await openNextDay(phone);
    await openService(phone, 'Carteirinha');
    await phone.wait(20_000);
    await phone.see(/7788120001/);
    assert.equal(renewals().length, 0);

    setConnection(phone, true);
    await openNextDay(phone);
    assert.equal(renewals().length, 1);
  },

  'a member is still in after days on which the server was always in trouble': async (phone, services) => {
    await signIn(phone);
    await phone.wait(2000);
    for (const trouble of [{ status: 500 }, { status: 521 }, { status: 429 }, 'firewall'] as const) {
      services.set('acesso/solicitaRelogin', trouble);
      await openNextDay(phone);
    }
    assert.ok(services.received('acesso/solicitaRelogin').length >= 4);
  },
};
