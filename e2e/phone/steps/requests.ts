import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Services } from '../../../services/index.ts';
import { choices } from '../fakes/pickers.ts';
import type { Steps } from '../journey.ts';
import { pressNotification, signIn, startRequest } from '../member.ts';
import type { Phone } from '../phone.ts';
import { chooseSource } from './attachments.ts';
import { toMessage } from './push.ts';

/** Presses a notification of the application and one of the system, and stays. Leaving would discard the file. */
async function keepFile(phone: Phone) {
  const record = { idf: '8' };
  const pressOther = () => phone.application.emit('rnfb_messaging_notification_opened', toMessage(phone, record));
  for (const press of [() => pressNotification(phone, record), pressOther]) {
    press();
    await phone.see('Sair da solicitação?');
    await phone.tap('Ficar');
  }
}

async function addEntryWithFile(phone: Phone) {
  choices(phone.device).push({ name: 'boletim.png', mimeType: 'image/png', content: Buffer.from('imagem') });
  await phone.tap('ADICIONAR REGISTRO');
  await phone.tap('Foto ou PDF');
  await phone.tap('Selecionar arquivos…');
  await chooseSource(phone, 'Continue', 'Galeria');
  await phone.see('1 de 1 arquivos enviados');
  await keepFile(phone);
  await phone.tap('CONCLUIR');
  await phone.tap('Boletim de ocorrência');
  await phone.type(/^Descrição/, 'Feito ontem');
  await phone.tap('SALVAR');
}

/** Back, and then a pressed notification, while the request is on its way. */
async function hurry(phone: Phone, services: Services) {
  const sent = () => services.received('solicitacao').find(({ method }) => method === 'POST');
  while (!sent()) await setTimeout(10);
  const left = phone.goBack();
  pressNotification(phone, { idf: '8' });
  await left;
}

export const steps: Steps = {
  'a member who leaves a request while it is being sent learns its protocol': async (phone, services) => {
    await signIn(phone);
    await startRequest(phone, 'Cartão danificado');
    await phone.tap('LI E ACEITO OS TERMOS');
    await phone.see('ENVIAR');
    services.set('solicitacao', { delay: 500 }, 1);
    await Promise.all([phone.tap('ENVIAR'), hurry(phone, services)]);
    await phone.see(/Protocolo: \d+/);
    await phone.tap('Entendi');
    await phone.see(/^Ligar/);
  },

  'a request with a file is sent, found in list and history, read and cancelled': async (phone, services) => {
    await signIn(phone);
    await startRequest(phone, 'Perda ou roubo');
    await addEntryWithFile(phone);
    await phone.tap('PRÓXIMO');
    await phone.tap('LI E ACEITO OS TERMOS');
    await phone.tap('ENVIAR');
    await phone.see('Pedido enviado');
    await phone.tap('CONCLUIDO');

    await phone.see(/Perda ou roubo$/);
    await phone.wait(500);
    assert.equal(services.received('solicitacaoLista').length, 2);
    await phone.tap('Histórico');
    await phone.see('Ordenar por');
    await phone.tap(/Perda ou roubo/);
    await phone.see('Feito ontem');
    await phone.tap('Histórico', 'tab');
    await phone.see('Recebemos a sua solicitação.');
    await phone.tap('Anexos');
    await phone.see(/^boletim/);

    await phone.tap('Cancelar solicitação');
    await phone.tap('SIM, CANCELAR');
    await phone.see('Solicitação cancelada');
    await phone.tap('CONCLUIDO');
    await phone.tap('Histórico', 'tab');
    await phone.see('Cancelada pelo aplicativo.');
  },
};
