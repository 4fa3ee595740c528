import assert from 'node:assert/strict';
import { allowAndSignIn } from '../call.ts';
import { nextStart } from '../fakes/appState.ts';
import type { Steps } from '../journey.ts';
import { comeBack, followLink, logOut, openService, pressNotification, signIn, stayAway } from '../member.ts';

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

  'a hiccup at a return closes nothing that is open, while a list becomes empty once the server has none': async (
    phone,
    services,
  ) => {
    await allowAndSignIn(phone);
    const answerAtReturn = async (route: string, message: string) => {
      const before = services.received(route).length;
      services.set(route, { body: { status: false, message } });
      await stayAway(phone, 2 * MINUTE);
      await phone.until('the renewal', () => services.received(route).length > before);
      await phone.wait(1000);
    };
    const bill = () => pressNotification(phone, { idf: '14', idr: '7001' });
    const toLink = (path: string) => () => followLink(phone, path);
    for (const [open, route, text] of [
      [bill, 'kxHub/boletos/detalhe', 'Gerar código para boleto'],
      [toLink('minhas-consultas/5301'), 'kxHub/consultas/detalhe', '20535301'],
      [toLink('teleconsulta/7301/meeting-7301'), 'acessoSalaEspera', /^Você está na sala de espera/],
    ] as const) {
      open();
      await phone.see(text);
      await answerAtReturn(route, 'Ocorreu um problema. Tente novamente mais tarde.');
      await phone.see(text);
    }
    await phone.tap('Voltar');
    followLink(phone, 'minhas-consultas');
    await phone.see('AGORA');
    await answerAtReturn('kxHub/consultas/lista', 'Você não possui consultas agendadas.');
    await phone.see('Nenhuma consulta');
  },

  'after the operator has moved its servers, what is open comes from the new ones, also if their settings come late':
    async (phone, services) => {
      const [operator] = services.operators;
      await allowAndSignIn(phone);
      followLink(phone, 'minhas-consultas');
      await phone.see('AGORA');
      operator.aplicacao = { ...operator.aplicacao, kxhash: 'zl-novo' };
      services.set('setup', { status: 503 }, 1);
      await stayAway(phone, 2 * MINUTE);
      await phone.wait(1000);
      assert.ok(!phone.application.screen.texts().includes('AGORA'));
      await stayAway(phone);
      await phone.see('AGORA');
    },

  'after an outage of the settings, "Avisos" opens at the next return': async (phone, services) => {
    services.set('funcionalidade', { status: 503 });
    await signIn(phone);
    await phone.tap(/^Avisos/);
    await phone.see('TENTAR NOVAMENTE');
    services.reset();
    await stayAway(phone);
    await phone.see('Ativar notificações');
  },
};
