import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';
import { followMagicLink, notificationsInvitation } from '../member.ts';

export const steps: Steps = {
  'a link that arrives signs its member in, who allows notifications and is not invited again': async (phone) => {
    await phone.start();
    await phone.see('Conhecer como visitante');
    // The downloads of the partners' logos never end.
    phone.answer('ExponentFileSystem.downloadResumableStartAsync', () => new Promise(() => {}));
    followMagicLink(phone, 'marina');

    await phone.wait(5000);
    await phone.see(notificationsInvitation);
    await phone.tap('Ativar notificações');
    const asking = phone.device.os === 'ios' ? 'NativeRNFBTurboMessaging' : 'PermissionsAndroid';
    assert.equal(phone.asked(`${asking}.requestPermission`).length, 1);
    await phone.see('Avisos');
    await phone.wait(2000);

    await phone.start();
    await phone.see('Avisos');
    await phone.wait(2000);
    assert.ok(!phone.application.screen.texts().includes(notificationsInvitation));
  },
};
