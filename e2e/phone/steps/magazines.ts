import assert from 'node:assert/strict';
import { storedFiles } from '../fakes/files.ts';
import type { Steps } from '../journey.ts';
import { findPages, openService, signIn } from '../member.ts';
import type { Phone } from '../phone.ts';

async function view(phone: Phone, title: string) {
  await phone.tap(title);
  await phone.tap('Visualizar');
}

export const steps: Steps = {
  'a member leaves a lost manual, shares a magazine, and reads it again from its copy': async (phone, services) => {
    await signIn(phone);
    await openService(phone, 'Manuais e revistas');
    await view(phone, 'Guia da gestante');
    await phone.see('Não foi possível carregar o documento.');
    await phone.tap('Voltar');
    await phone.tap('Voltar');

    await phone.tap(/^Ver mais/);
    await view(phone, 'Vacinas para toda a vida');
    await phone.fire(await findPages(phone), 'onChange', { message: 'loadComplete|2|595|842|' });
    await phone.tap('Compartilhar');
    const [address] = await phone.until('the share sheet', () => phone.asked('ExpoSharing.shareAsync')[0]);
    assert.match(decodeURIComponent(String(address)), /\/Vacinas.para.toda.a.vida\.pdf$/);
    assert.equal(storedFiles(phone.device).get(String(address))?.toString('latin1', 0, 5), '%PDF-');

    services.set('publicacoes', 'lost');
    await phone.tap('Voltar');
    await phone.tap('Visualizar');
    await findPages(phone);
  },
};
