import { calls } from '../../helpers/calls.ts';
import { memberEntry } from '../../helpers/entry.ts';
import type { Configuration } from '../../server/configuration.ts';

const cadastro = memberEntry('16', 'atualizacaoCadastral', 'Atualização cadastral', 'Dash_atualizacao_cadastral');
const cancelamento = memberEntry('51', 'cancelamentoPlano', 'Cancelamento do plano', 'Dash_cancelamento');

export const configuration: Configuration = {
  zelumar: {
    aplicacao: {
      textos: {
        tituloAvisoCancelarSolicitacao: 'Cancelar esta solicitação?',
        textoAvisoCancelarSolicitacao: 'A análise será encerrada. Se mudar de ideia, será preciso pedir de novo.',
        textoBotaoAvisoCancelarSolicitacao: 'SIM, CANCELAR',
        tituloSucessoCancelarSolicitacao: 'Solicitação cancelada',
        textoSucessoCancelarSolicitacao: 'Ela continua no seu histórico, com o mesmo protocolo.',
      },
    },
    dashBoard: [{ id: '201', funcionalidades: [cadastro, cancelamento] }],
    funcionalidades: {
      '16': { parametros: { idTipoOcorrencia: '30', tituloTelaDetalhe: 'Atualização cadastral' } },
      '51': {
        parametros: {
          quantidadeItensLista: 2,
          idTipoOcorrencia: '31',
          textos: {
            tituloTelaDetalheSolicitacao: 'Pedido de cancelamento',
            tituloErro: 'Nenhum pedido de cancelamento',
            textoErro: 'Que bom ter você com a gente.',
          },
        },
      },
      // Segunda via do cartão
      '50': {
        parametros: {
          quantidadeItensLista: 3,
          idTipoOcorrencia: '32',
          textos: {
            tituloTelaDetalheSolicitacao: 'Segunda via do cartão',
            tituloErro: 'Nenhum pedido',
            textoErro: 'Perdeu seu cartão? A carteirinha do aplicativo vale em toda a rede.',
          },
        },
      },
    },
    configuracaoAcesso: {
      meusProtocolos: {
        id: '49',
        ativo: true,
        rotas: calls('solicitacao', { lista: '/lista' }),
        parametros: {
          quantidadeItensLista: 3,
          textos: {
            tituloTelaDetalheSolicitacao: 'Detalhe da solicitação',
            tituloErro: 'Nenhum protocolo por aqui',
            textoErro: 'O que você pedir à Zelumar aparece nesta lista.',
            textoVazioSolicitacaoContrato: 'Nenhuma solicitação neste contrato.',
          },
        },
      },
    },
  },
  brisalva: {
    aplicacao: {
      textos: {
        tituloAvisoCancelarSolicitacao: 'Desistir do pedido?',
        textoBotaoAvisoCancelarSolicitacao: 'DESISTIR',
        tituloSucessoCancelarSolicitacao: 'Pedido cancelado',
      },
    },
    dashBoard: [{ ...cadastro, nome: 'Meus dados', label: 'Meus dados', escondeParaVisitante: true }],
    funcionalidades: { '16': { parametros: { idTipoOcorrencia: '30' } } },
  },
};
