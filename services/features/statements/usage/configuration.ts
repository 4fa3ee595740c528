/*
 * Describes the usage statement to the app for each operator. Both operators get the statement,
 * but only zelumar gets the PDF address, the totals and the calendar limits. The paths must stay
 * equal to those of the routes in the usage feature.
 */
import { calls } from '../../../helpers/calls.ts';
import type { Configuration } from '../../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      '55': {
        rotas: calls('kxHub', { extrato: '/utilizacao/extrato', extratoPdf: '/utilizacao/extrato/pdf' }),
        parametros: {
          tipoAgrupamentoRegistros: 2,
          visualizarValorPorItem: true,
          visualizarValorPorGrupo: true,
          visualizarTotalgeral: true,
          labelTotilizador: 'Total do período',
          exibeExtratoPDF: true,
          maxMesesFuturo: 0,
          maxMesesPassado: 24,
          textos: { textoLoadingCalendario: 'Abrindo o calendário...' },
        },
      },
    },
  },
  brisalva: {
    funcionalidades: { '55': { rotas: calls('kxHub', { extrato: '/utilizacao/extrato' }), parametros: {} } },
  },
};
