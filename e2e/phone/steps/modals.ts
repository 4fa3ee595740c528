import assert from 'node:assert/strict';
import type { Services } from '../../../services/index.ts';
import { talk } from '../call.ts';
import { choices } from '../fakes/pickers.ts';
import { videoCall } from '../fakes/videoCall.ts';
import type { Steps } from '../journey.ts';
import { followLink, searchHospitals, signIn, startRequest } from '../member.ts';
import type { Phone } from '../phone.ts';
import { chooseSource } from './attachments.ts';

/** Takes a call over whatever is open, loses the connection, and leaves the call, as the professional has. */
async function talkAndLeave(phone: Phone, services: Services) {
  await talk(phone, services);
  assert.equal(phone.application.screen.hasLayer, false);
  videoCall(phone.device).drop();
  await services.press('professional', 'hangUp');
  await phone.tap('VOLTAR PARA SALA DE ESPERA');
  await phone.see(/sala de espera/);
  await phone.tap('Voltar');
}

async function openSearch(phone: Phone) {
  await searchHospitals(phone);
  await phone.tap('Pesquisar');
  await phone.type('Pesquisar', 'Mirante');
}

async function openFileInPanel(phone: Phone) {
  choices(phone.device).push({ name: 'boletim.png', mimeType: 'image/png', content: Buffer.from('imagem') });
  await startRequest(phone, 'Perda ou roubo');
  await phone.tap('ADICIONAR REGISTRO');
  await phone.tap('Foto ou PDF');
  await phone.tap('Selecionar arquivos…');
  await chooseSource(phone, 'Continue', 'Galeria');
  await phone.tap(/^boletim.*Enviado/);
  await phone.see('Arquivo 1 de 1');
}

async function askAboutAppointment(phone: Phone) {
  followLink(phone, 'minhas-consultas/5303');
  await phone.tap('CANCELAR CONSULTA');
  await phone.see('AINDA NÃO');
}

/** All that can be read, with what was typed. */
const read = (phone: Phone) =>
  phone.application.screen
    .views()
    .flatMap(({ name, props }) => (name === 'RCTRawText' || props.text ? props.text : []));

const givesWay = (open: (phone: Phone) => Promise<void>) => async (phone: Phone, services: Services) => {
  await signIn(phone);
  await open(phone);
  await phone.wait(1000);
  const before = read(phone);
  await talkAndLeave(phone, services);
  await phone.wait(1000);
  assert.deepEqual(read(phone), before);
};

export const steps: Steps = {
  'a search that is being typed gives way to a call, and comes back as it was': givesWay(openSearch),
  'a file that is viewed over the upload panel gives way to a call, and comes back with it': givesWay(openFileInPanel),
  'a question about an appointment gives way to a call, and comes back': givesWay(askAboutAppointment),
};
