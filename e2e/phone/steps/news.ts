import assert from 'node:assert/strict';
import { speaker } from '../fakes/audio.ts';
import { videos } from '../fakes/video.ts';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

async function openPost(phone: Phone, title: RegExp) {
  await signIn(phone);
  await openService(phone, 'Notícias');
  await phone.tap(title);
}

export const steps: Steps = {
  'a podcast follows the bar and the lock screen, and falls silent with its page': async (phone) => {
    const audio = speaker(phone.device);
    await openPost(phone, /como dormir melhor/);
    await phone.see('00:00 / 01:15');
    assert.equal(audio.playing, false);

    await phone.tap('Reproduzir');
    assert.deepEqual([audio.playing, audio.lockScreenTitle], [true, 'Podcast Maré Mansa: como dormir melhor']);
    assert.match(JSON.stringify(phone.asked('ExpoAudio.setAudioModeAsync')), /"shouldPlayInBackground":true/);
    const slider = await phone.find('the slider', ({ name }) => name === 'RNCSlider');
    await phone.fire(slider, 'onChange', { value: 30 });
    assert.deepEqual(audio.seeks, [[30, 500, 500]]);

    audio.report({ playing: false, currentTime: 61 });
    await phone.see('01:01 / 01:15');
    await phone.tap('Reproduzir');
    audio.report({ didJustFinish: true, currentTime: 75 });
    await phone.wait(100);
    await phone.see('00:00 / 01:15');
    await phone.tap('Reproduzir');

    if (phone.device.os === 'android') {
      audio.report({ playing: false, isLoaded: false, playbackState: 'idle' });
      await phone.tap('Reproduzir');
      assert.equal(audio.players, 2);
    }
    assert.equal(audio.playing, true);
    await phone.tap('Voltar');
    assert.equal(audio.playing, false);
  },

  "a video waits; iOS has a fullscreen of its own, and Android turns the video's way": async (phone) => {
    const isTurned = () =>
      phone.application.screen.views().some(({ props }) => props.screenOrientation === 'landscape');
    await openPost(phone, /minuto de respiração/);
    const view = await phone.find('the video', ({ name }) => name.includes('ExpoVideo'));
    await phone.wait(100);
    assert.equal(videos(phone.device).playing, false);
    assert.equal(JSON.stringify(view.props.fullscreenOptions), `{"enable":${phone.device.os === 'ios'}}`);
    if (phone.device.os === 'ios') return;

    await phone.tap('Tela cheia');
    assert.equal(isTurned(), true);
    await phone.tap('Sair da tela cheia');
    assert.equal(isTurned(), false);

    await phone.tap('Voltar');
    videos(phone.device).frame = { width: 360, height: 640 };
    await phone.tap(/Suba o farol/);
    await phone.tap('Tela cheia');
    assert.equal(isTurned(), false);
    await phone.tap('Sair da tela cheia');
  },
};
