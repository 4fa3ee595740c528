import assert from 'node:assert/strict';
import { storedFiles } from '../fakes/files.ts';
import type { Steps } from '../journey.ts';
import { openService, pressNotification, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

async function openPicture(phone: Phone) {
  await signIn(phone);
  await openService(phone, 'Cuidado contínuo');
  for (const name of [/Marina/, 'Anexos', /^Eletrocardiograma/, 'Compartilhar']) await phone.tap(name);
}

export const steps: Steps = {
  'a member enrols a dependant in the programme and reaches his activities': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Cuidado contínuo');
    await phone.tap(/Caio/);
    await phone.tap('QUERO PARTICIPAR');
    await phone.tap('LI E ACEITO OS TERMOS');
    await phone.tap('Regular');
    await phone.tap('CONFIRMAR ADESÃO');
    await phone.tap('VER ATIVIDADES');
    await phone.see('Como você está nesta semana?');
    await phone.tap('Evolução');
    await phone.see('Glicemia capilar');
  },

  'a notification about the programme asks before it closes a form that is being filled in there': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Cuidado contínuo');
    for (const name of [/Caio/, 'QUERO PARTICIPAR', 'LI E ACEITO OS TERMOS']) await phone.tap(name);
    await phone.tap('Regular');
    pressNotification(phone, { idf: '61', idr: '5' });
    await phone.tap('Ficar');
    await phone.tap('CONFIRMAR ADESÃO');
    await phone.see('VER ATIVIDADES');
  },

  'a member opens a picture among the attachments and reaches the team': async (phone) => {
    await openPicture(phone);
    await phone.tap('Voltar');
    await phone.tap('Minha equipe');
    await phone.tap('Ver horários');
    await phone.see('Horários');
  },

  'an attachment that was left while it loaded is not offered over the next one': async (phone) => {
    phone.answer(
      'ExponentFileSystem.downloadResumableStartAsync',
      (_url: string, uri: string) =>
        new Promise((resolve) => {
          storedFiles(phone.device).set(uri, Buffer.from('<svg/>'));
          phone.device.clock.after(1500, () => resolve({ uri, status: 200, headers: {} }));
        }),
    );
    await openPicture(phone);
    await phone.goBack();
    await phone.tap(/^Plano de cuidado/);
    await phone.wait(2000);
    assert.deepEqual(phone.asked('ExpoSharing.shareAsync'), []);
  },
};
