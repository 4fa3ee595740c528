import assert from 'node:assert/strict';
import { nextStart } from '../fakes/appState.ts';
import type { Steps } from '../journey.ts';
import { comeBack, logOut, openService, signIn, stayAway } from '../member.ts';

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
    comeBack(phone);
    await phone.wait(MINUTE);
    assert.equal(services.received(BILLS).length, before + 1);
  },

  'a child who joins the plan is in the open list of people as soon as the login has been renewed': async (
    phone,
    services,
  ) => {
    await signIn(phone);
    await openService(phone, 'Carteirinha');
    await phone.see('Contrato: 0410-778812');
    await phone.wait(120 * MINUTE);

    const member = services.signIn('marina');
    const family = member.beneficiarios ?? [];
    const child = { ...family[0], chaveUnica: '4101-0099', dadosPessoais: { nome: 'Aurora Corvalhes Tourivo' } };
    const contratos = [{ numeroContrato: '0410-778812', beneficiarios: [child] }];
    services.set('acesso/dadosRelogin', { body: { data: { ...member, beneficiarios: [...family, child] } } });
    services.set('grupoFamiliar', { body: { data: { contratos } } });
    await stayAway(phone);
    await phone.see('Aurora Corvalhes Tourivo');
  },
};
