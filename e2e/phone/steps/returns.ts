import assert from 'node:assert/strict';
import { nextStart } from '../fakes/appState.ts';
import type { Steps } from '../journey.ts';
import { logOut, signIn, stayAway } from '../member.ts';

const BILLS = 'kxHub/boletos/lista';
const MINUTE = 60_000;

export const steps: Steps = {
  'the feed renews itself after two hours, not after a moment, and stops at the logout': async (phone, services) => {
    await signIn(phone);
    await phone.see('VER FATURA');
    await phone.wait(MINUTE);
    const calls = () => services.received(BILLS).length;
    const before = calls();
    await stayAway(phone, MINUTE / 2);
    await phone.wait(MINUTE);
    assert.equal(calls(), before);
    await stayAway(phone, 120 * MINUTE);
    await phone.wait(MINUTE);
    assert.equal(calls(), before + 1);

    services.set(BILLS, 'lost');
    await stayAway(phone, 120 * MINUTE);
    await phone.see('Atualizando...');
    await phone.see('VER FATURA');
    await logOut(phone);
    const atLogout = calls();
    await phone.wait(10 * MINUTE);
    assert.equal(calls(), atLogout);
    services.reset();
    await phone.tap('Conhecer como visitante');
    await phone.see('Olá visitante');
  },

  'what has loaded in the background is renewed if the member opens the application much later': async (
    phone,
    services,
  ) => {
    await signIn(phone);
    await phone.start();
    await phone.tap('Ativar notificações');
    await phone.see('Avisos');
    await phone.wait(1000);
    nextStart(phone.device).state = 'background';
    await phone.start();
    await phone.see('VER FATURA');
    await phone.wait(120 * MINUTE);
    const before = services.received(BILLS).length;
    phone.application.emit('appStateDidChange', { app_state: 'active' });
    await phone.wait(MINUTE);
    assert.equal(services.received(BILLS).length, before + 1);
  },
};
