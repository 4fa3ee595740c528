import assert from 'node:assert/strict';
import { cameraPermission, showCode } from '../fakes/camera.ts';
import type { Steps } from '../journey.ts';
import { openService, pressNotification, signIn } from '../member.ts';

const ENTRY = 'kxHub/cabine/entrar';

export const steps: Steps = {
  "a booth's code leads into the queue, once the camera is allowed": async (phone, services) => {
    await signIn(phone);
    await openService(phone, 'Cabine de atendimento');
    await phone.tap('Estou em uma cabine');
    await phone.tap('Continuar');
    cameraPermission(phone.device).allows = false;
    await phone.tap('Abrir a câmera');
    await phone.tap('Configurações');
    await phone.until('the settings', () => phone.asked(`${phone.linking}.openSettings`)[0]);

    cameraPermission(phone.device).status = 'granted';
    await phone.tap('Abrir a câmera');
    // Both phones leave out the leading zero, and Android gives the code another type.
    await showCode(phone, phone.device.os === 'ios' ? 'ean13' : 'upc_a', '200000000424');
    await phone.see(/^Cabine do Terminal/);

    services.set(ENTRY, 'lost', 1);
    await phone.tap('Quero ser atendido');
    await phone.see(/^Não recebemos a resposta\..* uma posição na fila/);
    await phone.tap('Entendi');
    await phone.see('4º');
    await phone.tap(/^Posição na fila:/);
    await phone.see('Você está na fila da cabine');
    assert.equal(services.received(ENTRY).length, 1);

    pressNotification(phone, { idf: '53', idr: '5301' });
    await phone.see('CANCELAR CONSULTA');
  },

  "the partner's link goes to the system": async (phone) => {
    await signIn(phone);
    await openService(phone, 'Plantão parceiro');
    await phone.tap(/Nina/);
    const [address] = await phone.until('the link', () => phone.asked(`${phone.linking}.openURL`)[0]);
    assert.match(String(address), /\/parceiro\/./);
    await phone.see('Selecionar o beneficiário');
  },
};
