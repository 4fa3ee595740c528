import assert from 'node:assert/strict';
import type { Services } from '../../../services/index.ts';
import { EventType } from '../fakes/localNotifications.ts';
import { choices } from '../fakes/pickers.ts';
import { videoCall } from '../fakes/videoCall.ts';
import type { Steps } from '../journey.ts';
import { openService, signIn, startRequest } from '../member.ts';
import type { Phone } from '../phone.ts';
import { chooseSource } from './attachments.ts';
import { swipe } from './ringing.ts';

const callUUID = '0b5c1a52-7301-4c11-9e0a-5d1f00000001';
const credentials = { apiKey: 'key', sessionId: 'session', token: 'token' };
const meeting = { ...credentials, idMeeting: 'meeting-7301', tipoMeeting: 1, appAberto: true };
const payload = { evento: 1, tipoMeeting: 1, meeting, responsavelAtendimento: { nome: 'Dra. Iolanda' } };

/** A press on the body of Android's notification opens the ringing screen; its button answers at once. */
export function pressCall(phone: Phone, pressed: 'aceitar' | 'callscreen') {
  const notification = { id: '8', data: { ...payload, idRegistro: 7301, ringsSince: phone.device.clock.now } };
  const detail = { notification, pressAction: { id: pressed } };
  phone.application.emit('app.notifee.notification-event', { type: EventType.press, detail });
}

export async function answerCall(phone: Phone, pressed: 'aceitar' | 'callscreen' = 'callscreen') {
  if (phone.device.os === 'ios') {
    phone.application.emit('RNVoipPushRemoteNotificationReceivedEvent', { uuid: callUUID, idr: 7301, payload });
    await phone.wait(100);
    return phone.application.emit('RNCallKeepPerformAnswerCallAction', { callUUID });
  }
  pressCall(phone, pressed);
  if (pressed === 'callscreen') await swipe(phone, 'Aceitar chamada');
}

/** A call comes over whatever is open, breaks off, and is left. */
async function talk(phone: Phone, services: Services) {
  await answerCall(phone);
  await phone.tap('Permitir câmera e microfone');
  await phone.until('the waiting', () => services.received('meeting/atualizar')[0]);
  await services.press('professional', 'start');
  await phone.findNamed('OTRNPublisher');
  const layers = phone.application.screen.views().filter(({ name }) => name === 'RNSFullWindowOverlay');
  const takesTouches = layers.some(({ children }) => children.some(({ props }) => props.display !== 'none'));
  assert.equal(takesTouches, false);
  videoCall(phone.device).drop();
  await phone.tap('VOLTAR PARA SALA DE ESPERA');
  await phone.see(/sala de espera/);
  await phone.tap('Voltar');
}

async function openSearch(phone: Phone) {
  await openService(phone, 'Rede credenciada');
  for (const name of [/^Plano/, /Maré Alta/, /^Onde/, /Mais próximos/, /^Tipo de atendimento/, /^Hospitais/]) {
    await phone.tap(name);
  }
  await phone.tap('Buscar');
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
  await talk(phone, services);
  await phone.wait(1000);
  assert.deepEqual(read(phone), before);
};

export const steps: Steps = {
  'a search that is being typed gives way to a call, and comes back as it was': givesWay(openSearch),
  'a file that is viewed over the upload panel gives way to a call, and comes back with it': givesWay(openFileInPanel),
};
