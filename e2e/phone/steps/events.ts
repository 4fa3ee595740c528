import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';

export const steps: Steps = {
  'a member allows the camera and checks in with the first code that it reads': async (phone, services) => {
    await signIn(phone);
    await openService(phone, 'Eventos');
    await phone.tap(/^Chegou ao evento/);
    await phone.tap('Continue');
    const camera = await phone.find('the camera', ({ name }) => name.includes('ExpoCamera'));
    await phone.fire(camera, 'onBarcodeScanned', { type: 'qr', data: '501' });
    await phone.see('CONCLUIDO');
    await phone.goBack();
    await phone.see('Próximos eventos');
    assert.equal(services.shown('events').at(-1)?.text, 'Presentes em Jornada de cardiologia: marina');
  },
};
