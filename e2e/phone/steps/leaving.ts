import assert from 'node:assert/strict';
import { storedFiles } from '../fakes/files.ts';
import type { Steps } from '../journey.ts';
import { arrive, fillInLogin, followLink, logOut, openService, signIn } from '../member.ts';
import { switchOn } from './lock.ts';

export const steps: Steps = {
  'neither a link at the lock nor shared files, photos and what pages have stored is left for the next member': async (
    phone,
  ) => {
    await switchOn(phone);
    const files = ['share/boleto.pdf', 'ImagePicker/exame.jpg'].map((path) => `file:///cache/${path}`);
    await phone.start();
    await phone.see('Acessar meus dados');
    for (const file of files) storedFiles(phone.device).set(file, Buffer.from('x'));
    followLink(phone, 'minhas-consultas');
    await phone.tap('Novo acesso');
    await phone.tap('CONFIRMAR');
    await fillInLogin(phone, { login: '41010000691', password: 'ivo12345' });
    await phone.tap('Agora não');
    await arrive(phone);
    await phone.wait(1000);
    assert.ok(!phone.application.screen.texts().includes('Próximas'));
    for (const store of ['PageData.clear', 'ExpoImage.clearDiskCache']) assert.equal(phone.asked(store).length, 1);
    assert.deepEqual(
      files.filter((file) => storedFiles(phone.device).has(file)),
      [],
    );
  },

  'no answer of a server is stored on the phone': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Fale com a Zelumar');
    const requests = phone.asked('Networking.sendRequest').map((request) => JSON.stringify(request));
    const gets = requests.filter((request) => request.includes('"GET"'));
    for (const client of ['/setup/funcionalidade', '/form_builder/']) assert.match(gets.join(), new RegExp(client));
    assert.deepEqual(
      gets.filter((request) => !/cache-control.*no-store/i.test(request)),
      [],
    );
  },
};

export const androidSteps: Steps = {
  "a logout ends a running download, and deletes a page's photos": async (phone) => {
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
    assert.deepEqual(
      photos.filter((photo) => storedFiles(phone.device).has(photo)),
      ['file:///external/notas.txt'],
    );
  },
};
