import type { Steps } from '../journey.ts';
import { openService, signIn } from '../member.ts';

export const steps: Steps = {
  'a member completes an activity of the programme and opens the charts': async (phone) => {
    await signIn(phone);
    await openService(phone, 'Cuidado contínuo');
    await phone.tap(/Marina/);
    await phone.tap(/^Como você está/);
    await phone.tap('RESPONDER');
    await phone.tap('Todos os dias');
    await phone.tap('ENVIAR');
    await phone.see('Atividade realizada com sucesso!');
    await phone.tap('CONCLUIDO');
    await phone.tap('Evolução');
    await phone.see('Glicemia capilar');
  },
};
