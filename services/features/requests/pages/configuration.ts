import { calls } from '../../../helpers/calls.ts';
import { entry } from '../../../helpers/entry.ts';
import type { Configuration } from '../../../server/configuration.ts';

const rotas = calls('kxHub', { gerarOcorrencia: '/ocorrencias/nova' });

/** An operator's own functionalities, one of each kind. */
export const configuration: Configuration = {
  zelumar: {
    dashBoard: [
      {
        ...entry('290', 'atendimentoDigital', 'Atendimento digital', 'Dash_atendimento'),
        tipo: 'grupo',
        funcionalidades: [
          entry('9010', 'assistente', 'Assistente Zel', 'Dash_headset'),
          entry('9013', 'clube', 'Clube de vantagens', 'Dash_beneficios'),
          entry('9014', 'exames', 'Portal de exames', 'Dash_resultado_exames'),
          entry('9015', 'correcaoGuia', 'Corrigir o guia médico', 'Dash_report_error'),
        ],
      },
    ],
    funcionalidades: {
      '9010': { parametros: { fluxo: 'atendimento-geral', mobile: { timeoutLoadingApp: 10 } } },
      '9012': {
        rotas,
        parametros: {
          AberturaWebviewMobile: 1,
          idTipoOcorrencia: '33',
          exibeHeader: true,
          exibeBotaoVoltar: true,
          idTermoDeUso: '1203',
          textos: { tituloTermoDeUso: 'Termos do Programa Marés' },
        },
      },
      '9013': { rotas, parametros: { AberturaWebviewMobile: 1, idTipoOcorrencia: '34', exibeHeader: false } },
      '9014': { rotas, parametros: { AberturaWebviewMobile: 2, idTipoOcorrencia: '35' } },
      '9015': { parametros: { idTemplateSolicitacao: '705', idTipoOcorrencia: '37', quantidadeItensLista: 3 } },
    },
  },
  brisalva: {
    dashBoard: [entry('9020', 'assistente', 'Fale com a Brisa', 'Dash_atendimento')],
    funcionalidades: {
      '9020': { parametros: { fluxo: true } },
      '9021': { rotas, parametros: { AberturaWebviewMobile: 1, idTipoOcorrencia: '36', idTermoDeUso: '2301' } },
    },
  },
};
