import assert from 'node:assert/strict';
import { storedValues } from '../fakes/storage.ts';
import type { Steps } from '../journey.ts';
import { arrive, openService, signIn } from '../member.ts';

export const steps: Steps = {
  'a member signs in and is still there after a restart, with nothing readable in the storage': async (phone) => {
    await signIn(phone);
    await phone.wait(2000);
    assert.notDeepEqual(phone.asked('ExpoSplashScreen.hide'), []);
    assert.doesNotMatch([...storedValues(phone.device).values()].join(), /Marina|41010000187/);

    await phone.start();
    await arrive(phone);
    await phone.tap(/^Perfil/);
    await phone.see('Marina Corvalhes Tourivo');
    await openService(phone, 'Carteirinha');
    assert.ok(!phone.application.screen.texts().includes('Rede credenciada'), 'The services are still in front.');
  },
};
