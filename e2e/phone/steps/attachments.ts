import assert from 'node:assert/strict';
import { withFileField } from '../../fileField.ts';
import { cameraPermission } from '../fakes/camera.ts';
import { sheetChoices } from '../fakes/dialogs.ts';
import { uploadLine } from '../fakes/fileObjects.ts';
import { storedFiles } from '../fakes/files.ts';
import { deadEnds } from '../fakes/http.ts';
import { sharpnessIn } from '../fakes/images.ts';
import { choices } from '../fakes/pickers.ts';
import type { Steps } from '../journey.ts';
import type { Phone } from '../phone.ts';
import { labelOf, roleOf, size } from '../views.ts';

const sample = (name: string, mimeType: string) => ({ name, mimeType, content: Buffer.from(`conteúdo de ${name}`) });

/** Touches the control that offers the sources, and chooses one. */
export async function chooseSource(phone: Phone, control: string, source: string) {
  sheetChoices(phone.device).push(source);
  await phone.tap(control);
  if (phone.device.os === 'android') await phone.tap(source);
}

async function photograph(phone: Phone) {
  for (const verdict of ['Repetir', 'OK']) {
    await phone.fire(await phone.find('the camera', ({ name }) => name.includes('ExpoCamera')), 'onCameraReady');
    await phone.tap('Tirar foto');
    await phone.tap(verdict);
  }
}

async function openPanel(phone: Phone) {
  await phone.start();
  await phone.see('Conhecer como visitante');
  await phone.tap('Entrar');
  await phone.tap('Documentos');
  await phone.tap('Selecionar arquivos…');
}

const alerts = (phone: Phone) =>
  phone.asked(phone.device.os === 'ios' ? 'AlertManager.alertWithArgs' : 'DialogManagerAndroid.showAlert');

export const steps: Steps = {
  'a document, a picture and a photo are sent, and one of them is deleted again': (phone, services) => {
    const play = async () => {
      const isIOS = phone.device.os === 'ios';
      choices(phone.device).push(
        sample('Laudo médico 100%.pdf', 'application/pdf'),
        sample('recibo.png', 'image/png'),
        sample('foto.jpg', 'image/jpeg'),
      );
      await openPanel(phone);
      await chooseSource(phone, 'Continue', isIOS ? 'Arquivo' : 'Gerenciador de arquivos');
      await phone.see('1 de 1 arquivos enviados');
      await chooseSource(phone, 'Selecionar arquivos…', 'Galeria');
      await phone.see('2 de 2 arquivos enviados');
      await chooseSource(phone, 'Selecionar arquivos…', 'Camera');
      if (!isIOS) await photograph(phone);
      await phone.see('3 de 3 arquivos enviados');
      await phone.see(isIOS ? 'foto.jpg' : /^[\da-f-]{36}\.jpg$/);
      assert.equal(phone.asked('ExponentImagePicker.launchCameraAsync').length, isIOS ? 1 : 0);

      await phone.tap('Remover recibo.png');
      await phone.see('2 de 2 arquivos enviados');
      await phone.tap('CONCLUIR');
      await phone.see('2 arquivos enviados');
      assert.equal(services.received('storageDelete').length, 1);
    };
    return withFileField(play, { fileMaxSize: 5 });
  },

  'a sent picture opens in the viewer, and is shared as what it is': (phone, services) =>
    withFileField(async () => {
      // Android's picker codes it as JPEG.
      const [name, type] = phone.device.os === 'ios' ? ['exame.heic', 'image/heic'] : ['exame.jpg', 'image/jpeg'];
      choices(phone.device).push(sample('exame.heic', 'image/heic'));
      await openPanel(phone);
      await chooseSource(phone, 'Continue', 'Galeria');
      await phone.see('1 de 1 arquivos enviados');
      assert.equal(services.received('storagePut')[0]?.headers['content-type'], type);

      await phone.tap(/^exame.*Enviado/);
      await phone.see('Arquivo 1 de 1');
      const sheet = Promise.withResolvers<void>();
      phone.answer('ExpoSharing.shareAsync', () => sheet.promise);
      const shared = () => phone.asked('ExpoSharing.shareAsync');
      await phone.tap('Compartilhar');
      const [address] = await phone.until('the share sheet', () => shared()[0]);
      assert.equal(String(address).split('/').at(-1), name);
      // The sheet takes a moment to appear, and the button is still there.
      await phone.tap('Compartilhar');
      sheet.resolve();
      await phone.wait(1000);
      assert.equal(shared().length, 1);
      await phone.tap('Compartilhar');
      await phone.until('the next share sheet', () => shared().length === 2);
    }),

  'the small print of a picture becomes sharp when a double tap enlarges it': (phone) =>
    withFileField(async () => {
      phone.answer('NativeDOMCxx.measure', (_view: object, tell: (...frame: number[]) => void) =>
        tell(0, 0, size.width, size.height, 0, 0),
      );
      choices(phone.device).push(sample('exame.png', 'image/png'));
      await openPanel(phone);
      await chooseSource(phone, 'Continue', 'Galeria');
      await phone.tap(/^exame.*Enviado/);
      const findPage = () =>
        phone.find('the page', (view) => roleOf(view) === 'image' && labelOf(view) === 'exame.png');
      const tapPage = async () => phone.touch((await findPage()).children[0]);
      await tapPage();
      await phone.wait(1000);
      assert.equal(sharpnessIn(await findPage()), size.width);
      const first = tapPage();
      await phone.wait(100);
      await Promise.all([first, tapPage()]);
      await phone.wait(1000);
      assert.ok(sharpnessIn(await findPage()) > 2 * size.width);
    }),

  'the copies of sent files are gone after a restart': (phone) =>
    withFileField(async () => {
      choices(phone.device).push(sample('recibo.png', 'image/png'));
      await openPanel(phone);
      await chooseSource(phone, 'Continue', 'Galeria');
      await phone.see('1 de 1 arquivos enviados');
      const copies = () => [...storedFiles(phone.device).keys()].filter((path) => path.includes('recibo.png'));
      assert.equal(copies().length, 1);
      await phone.start();
      await phone.see('Conhecer como visitante');
      assert.deepEqual(copies(), []);
    }),

  'a file whose transfer has stopped for a minute is sent again, and one whose deletion has stopped is told of': (
    phone,
  ) =>
    withFileField(async () => {
      choices(phone.device).push(sample('laudo.pdf', 'application/pdf'));
      await openPanel(phone);
      deadEnds(phone.device).push(/storage/);
      await chooseSource(phone, 'Continue', phone.device.os === 'ios' ? 'Arquivo' : 'Gerenciador de arquivos');
      await phone.wait(30_000);
      deadEnds(phone.device).pop();
      await phone.wait(30_000);
      await phone.see('1 de 1 arquivos enviados');

      deadEnds(phone.device).push(/storage/);
      await phone.tap('Remover laudo.pdf');
      await phone.tap('CONCLUIR');
      await phone.wait(60_000);
      assert.match(JSON.stringify(alerts(phone)), /Falha ao remover o arquivo/);
    }),

  'a photo that takes minutes over a slow line shows how far it is, and counts as sent only with the answer': (
    phone,
    services,
  ) =>
    withFileField(async () => {
      uploadLine(phone.device).bytesPerSecond = 2000;
      choices(phone.device).push({ ...sample('receita.jpg', 'image/jpeg'), content: Buffer.alloc(300_000) });
      await openPanel(phone);
      await chooseSource(phone, 'Continue', 'Galeria');
      await phone.wait(60_000);
      await phone.see(/^6\d%$/);
      // By now the phone has handed over all of it.
      await phone.wait(70_000);
      await phone.see('0 de 1 arquivos enviados');
      await phone.wait(20_000);
      await phone.see('1 de 1 arquivos enviados');
      assert.equal(services.received('storagePut').length, 1);
    }),

  'a file that is too large is refused, and one that cannot be fetched from its source says so': (phone, services) =>
    withFileField(
      async () => {
        const isIOS = phone.device.os === 'ios';
        const source = isIOS ? 'Arquivo' : 'Gerenciador de arquivos';
        const large = { ...sample('exame.pdf', 'application/pdf'), content: Buffer.alloc(1_000_001) };
        choices(phone.device).push(large, { ...sample('laudo.pdf', 'application/pdf'), isLost: true });
        await openPanel(phone);
        await chooseSource(phone, 'Continue', source);
        const [alert] = await phone.until('the refusal', () => alerts(phone)[0]);
        assert.match(JSON.stringify(alert), /O arquivo deve conter no máximo 1MB/);
        await phone.see('Nenhum arquivo enviado');
        assert.deepEqual(services.received('storagePut'), []);
        // On iOS the picker itself fetches a file.
        if (isIOS) return;
        await chooseSource(phone, 'Selecionar arquivos…', source);
        await phone.see('Processando arquivo...');
        await phone.see('Não foi possível localizar o arquivo. Anexe o arquivo novamente');
        await phone.tap('Remover arquivo');
        await phone.see('Nenhum arquivo enviado');
      },
      { fileMaxSize: 1 },
    ),

  'a camera that is refused opens nothing; if it stays refused, the next attempt leads to the settings': (phone) =>
    withFileField(async () => {
      cameraPermission(phone.device).allows = false;
      await openPanel(phone);
      await chooseSource(phone, 'Continue', 'Camera');
      await phone.wait(1000);
      assert.equal(cameraPermission(phone.device).status, 'denied');
      assert.deepEqual(phone.asked('ExponentImagePicker.launchCameraAsync'), []);
      assert.deepEqual(alerts(phone), []);

      // On Android the second refusal is for good.
      phone.answer('ExpoCamera.getCameraPermissionsAsync', async () => ({ status: 'denied', canAskAgain: false }));
      await chooseSource(phone, 'Selecionar arquivos…', 'Camera');
      assert.match(JSON.stringify(alerts(phone)), /Permissão de acesso a camera negada.*Abrir configurações/);
    }),
};
