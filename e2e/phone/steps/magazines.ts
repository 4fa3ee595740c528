import type { Steps } from '../journey.ts';
import { findPages, openService, share, signIn } from '../member.ts';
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
    await share(phone, /\/Vacinas.para.toda.a.vida\.pdf$/);

    services.set('publicacoes', 'lost');
    await phone.tap('Voltar');
    await phone.tap('Visualizar');
    await findPages(phone);
  },

  'a yearbook whose title the server writes as a number is read out, opened and shared': async (phone, services) => {
    await services.press('manners', 'choose', { titles: 'numbers' });
    await signIn(phone);
    await openService(phone, 'Manuais e revistas');
    await view(phone, '2025');
    await phone.fire(await findPages(phone), 'onChange', { message: 'loadComplete|2|595|842|' });
    await share(phone, /\/2025\.pdf$/);
  },
};
