import assert from 'node:assert/strict';
import { microphonePermission } from '../fakes/camera.ts';
import { fullScreen } from '../fakes/fullScreen.ts';
import type { Steps } from '../journey.ts';
import { comeBack, goOut, openService, signIn } from '../member.ts';

export const steps: Steps = {
  'a teleconsultation asks for camera and microphone, and on Android for the full screen': async (phone) => {
    const isAndroid = phone.device.os === 'android';
    await signIn(phone);
    await openService(phone, 'Minhas consultas');
    await phone.tap('Nova consulta');
    await phone.tap('Consulta por video');
    await phone.tap('Fechar');
    await phone.tap('LI E ACEITO OS TERMOS');
    await phone.see(isAndroid ? 'Prepare seu celular' : 'Câmera e microfone');

    microphonePermission(phone.device).allows = false;
    await phone.tap('Permitir câmera e microfone');
    await phone.see(/acesso a microfone do dispositivo/);
    await phone.tap('OK');
    // iOS asks only once: the member allows it in the settings.
    microphonePermission(phone.device).status = 'granted';
    await phone.tap('Permitir câmera e microfone');

    if (isAndroid) {
      await phone.tap('Permitir tela cheia');
      assert.equal(phone.asked('FullScreenIntent.openFullScreenIntentSettings').length, 1);
      goOut(phone);
      fullScreen(phone.device).isAllowed = true;
      comeBack(phone);
    }
    await phone.see('Para quem é a consulta?');
  },
};
