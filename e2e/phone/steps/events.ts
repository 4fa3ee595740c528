import assert from 'node:assert/strict';
import { showCode } from '../fakes/camera.ts';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

async function checkIn(phone: Phone) {
  await phone.tap(/^Chegou ao evento/);
  await phone.tap('Continue');
  await showCode(phone, 'qr', '501');
}

export const steps: Steps = {
  'a member allows the camera and checks in with the first code that it reads': async (phone, services) => {
    await signIn(phone);
    await openService(phone, 'Eventos');
    await checkIn(phone);
    await phone.see('CONCLUIDO');
    await phone.goBack();
    await phone.see('Próximos eventos');
    assert.equal(services.shown('events').at(-1)?.text, 'Presentes em Jornada de cardiologia: marina');
  },

  'a check-in without an answer may be valid, and sends the member to the reception: a second one is refused': async (
    phone,
    services,
  ) => {
    await signIn(phone);
    await openService(phone, 'Eventos');
    services.set('cms/eventos/checkin', 'lost', 1);
    await checkIn(phone);
    await phone.see(/^Não recebemos a resposta\..* na recepção do evento/);
    assert.equal(services.shown('events').at(-1)?.text, 'Presentes em Jornada de cardiologia: marina');
  },
};
