import assert from 'node:assert/strict';
import { previewed } from '../fakes/fileObjects.ts';
import { storedFiles } from '../fakes/files.ts';
import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';

export const steps: Steps = {
  "an operator's page fails to load, loads, and has a file shared and one shown": async (phone, services) => {
    await signIn(phone);
    await openService(phone, 'Atendimento digital');
    await phone.tap('Clube de vantagens');
    const findPage = () => phone.findNamed('RNCWebView');
    await phone.fire(await findPage(), 'onLoadingError', { code: -2, description: 'Servidor não encontrado' });
    await phone.see('Servidor não encontrado');
    await phone.tap('TENTAR NOVAMENTE');
    await phone.see('Carregando...');

    const file = { type: 'download-file', base64: btoa('%PDF-'), mimeType: 'application/pdf', fileName: '../a.pdf' };
    await phone.fire(await findPage(), 'onMessage', { data: JSON.stringify(file) });
    const [address] = await phone.until('the share sheet', () => phone.asked('ExpoSharing.shareAsync')[0]);
    assert.equal(address, 'file:///cache/share/-a.pdf');
    assert.equal(storedFiles(phone.device).get(String(address))?.toString(), '%PDF-');
    if (phone.device.os !== 'ios') return;

    await phone.fire(await findPage(), 'onFileDownload', { downloadUrl: `${services.url}/paginas/comprovante` });
    assert.equal(await phone.until('the preview', () => previewed(phone.device)[0]), 'file:///cache/Comprovante.pdf');
  },
};
