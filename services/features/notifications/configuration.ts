/*
 * Configures the inbox and messaging calls of `zelumar`; `/lista` and `/status` are also the paths
 * of the routes in `makeInbox`, so they must change together.
 */
import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Avisos
      '1': {
        rotas: calls('inbox', { lista: '/lista', pushLido: '/status' }),
        parametros: { tituloErro: 'Nenhum aviso', textoErro: 'Quando tivermos algo para contar, avisamos aqui.' },
      },
    },
    mensageria: {
      rotas: calls('mensageria', { inscreverMensageria: '/inscricao' }),
    },
  },
};
