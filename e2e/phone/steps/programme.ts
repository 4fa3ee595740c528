import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';

export const steps: Steps = {
  'a member enrols a dependant in the programme and reaches his activities': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Cuidado contínuo');
    await phone.tap(/Caio/);
    await phone.tap('QUERO PARTICIPAR');
    await phone.tap('LI E ACEITO OS TERMOS');
    await phone.tap('Regular', 'radio');
    await phone.tap('CONFIRMAR ADESÃO');
    await phone.tap('VER ATIVIDADES');
    await phone.see('Como você está nesta semana?');
    await phone.tap('Evolução');
    await phone.see('Glicemia capilar');
  },

  'a member opens a picture among the attachments and reaches the team': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Cuidado contínuo');
    await phone.tap(/Marina/);
    await phone.tap('Anexos');
    await phone.tap(/^Eletrocardiograma/);
    await phone.tap('Compartilhar');
    await phone.tap('Voltar');
    await phone.tap('Minha equipe');
    await phone.tap('Ver horários');
    await phone.see('Horários');
  },
};
