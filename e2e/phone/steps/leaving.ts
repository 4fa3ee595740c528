import assert from 'node:assert/strict';
import { storedFiles } from '../fakes/files.ts';
import type { Steps } from '../journey.ts';
import { logOut, openService, signIn } from '../member.ts';

export const steps: Steps = {
  "a logout ends a running download, and takes along a page's photos and data": async (phone) => {
    if (phone.device.os === 'ios') return;
    await signIn(phone);
    await openService(phone, 'Chat');
    const page = await phone.findNamed('RNCWebView');
    const url = String(Object(page.props.newSource).uri);
    phone.answer('ReactNativeBlobUtil.fetchBlob', () => undefined);
    const message = { command: 'downloadArquivo', data: { name: 'laudo.pdf', url: 'https://a.example/laudo' } };
    await phone.fire(page, 'onMessage', { url, data: JSON.stringify(message) });
    const [, download] = await phone.until('the download', () => phone.asked('ReactNativeBlobUtil.fetchBlob')[0]);

    const photos = ['file:///external/image-1.jpg', 'file:///external/notas.txt'];
    for (const photo of photos) storedFiles(phone.device).set(photo, Buffer.from('x'));
    phone.application.emit('hardwareBackPress', {});
    await logOut(phone);
    assert.deepEqual(phone.asked('ReactNativeBlobUtil.cancelRequest')[0]?.[0], download);
    assert.equal(phone.asked('PageData.clear').length, 1);
    assert.deepEqual(
      photos.filter((photo) => storedFiles(phone.device).has(photo)),
      ['file:///external/notas.txt'],
    );
  },
};
