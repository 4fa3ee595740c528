/*
 * Sets up telecare and urgent care for each operator. Function 60 opens the partner's urgent care,
 * and its path must match the link route of the partner feature. For brisalva, utilizaTelecare is
 * left out.
 */
import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';
import { brisalvaTelecare, zelumarTelecare } from './texts.ts';
import { brisalvaUrgentCare, zelumarUrgentCare } from './urgentCare.ts';

export const configuration: Configuration = {
  zelumar: {
    aplicacao: {
      utilizaTelecare: true,
      telecare: zelumarTelecare,
      prontoAtendimento: zelumarUrgentCare,
    },
    funcionalidades: {
      // Plantão parceiro
      '60': {
        rotas: calls('kxHub', { obtemLinkMagico: '/pronto-atendimento/link' }),
        parametros: { exibeHeader: true, exibeBotaoVoltar: true },
      },
    },
  },
  // It has the texts, but hasn't switched teleconsultation on.
  brisalva: { aplicacao: { telecare: brisalvaTelecare, prontoAtendimento: brisalvaUrgentCare } },
};
