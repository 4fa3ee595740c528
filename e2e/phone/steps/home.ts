import type { Steps } from '../journey.ts';
import { signIn } from '../member.ts';

export const steps: Steps = {
  'a member reads the feed after a restart, and opens a bill from it': async (phone) => {
    await signIn(phone);
    await phone.start();
    await phone.tap('Ativar notificações');
    await phone.see('Avisos');
    await phone.wait(1000);
    // At this start the feed is the first screen, and it is drawn before the fingerprint sensor has answered.
    await phone.start();
    await phone.see('Olá, Marina.');
    await phone.see('Você possui 4 tarefas pendentes');
    await phone.see('Marcar consulta');
    await phone.see(/^Entre com a biometria/);
    await phone.see('Total de copart.:');
    await phone.see('Últimas solicitações');
    await phone.see('Contrato: Sem contrato');
    await phone.tap('VER FATURA');
    await phone.see('O que está sendo cobrado');
  },
};
