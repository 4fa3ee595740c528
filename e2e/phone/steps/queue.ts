import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';
import { arrive, signIn } from '../member.ts';

export const steps: Steps = {
  'a member moves up the queue across a restart, and cancels': async (phone, services) => {
    await services.press('queue', 'enter');
    await signIn(phone);
    await phone.see('120º');
    await phone.wait(2000);

    await phone.start();
    await arrive(phone);
    await services.press('queue', 'move', { position: '1' });
    await phone.see('1º');
    await phone.tap(/^Posição na fila:/);
    await phone.see('Você é o próximo!');

    await phone.tap('Ver detalhes da solicitação');
    await phone.see('Dica: notificações');
    for (const name of ['OK', 'Cancelar atendimento', 'CANCELAR']) await phone.tap(name);
    await phone.see('Consulta cancelada');
    assert.deepEqual(services.shown('queue'), []);
  },
};
