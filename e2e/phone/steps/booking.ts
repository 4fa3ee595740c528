import assert from 'node:assert/strict';
import { savedEvents } from '../fakes/calendars.ts';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';

export const steps: Steps = {
  'a visit is booked and goes into a calendar': async (phone, services) => {
    await signIn(phone);
    await openService(phone, 'Minhas consultas');
    const taps = [/^Nova consulta$/i, /Consulta presencial$/, 'LI E ACEITO OS TERMOS', /Caio Bragante/, 'Continuar'];
    for (const name of [...taps, 'Dermatologia', /^Consultório Vila/, '09:00', 'Confirmar agendamento'])
      await phone.tap(name);
    await phone.see('Consulta agendada');
    assert.equal(services.received('kxHub/consultas/marcar').length, 1);

    await phone.tap('Criar alarme na agenda');
    await phone.tap(/Trabalho/);
    await phone.see('Consunta salva');
    assert.match(JSON.stringify(savedEvents(phone.device)), /Dra\. Lis Montelume Araçari - Dermatologia/);
  },
};
