import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    aplicacao: {
      utilizaTelecare: true,
      telecare: { textoBotaoEntrarConsulta: 'ENTRAR NA CONSULTA', textoBotaoSalaEspera: 'IR PARA A SALA DE ESPERA' },
    },
    funcionalidades: {
      // Pronto atendimento por vídeo
      '60': {
        rotas: calls('kxHub', { obtemLinkMagico: '/pronto-atendimento/link' }),
        parametros: { exibeHeader: true, exibeBotaoVoltar: true },
      },
    },
  },
};
