import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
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
      // Programa Marés
      '9012': {
        parametros: {
          AberturaWebviewMobile: 1,
          idTipoOcorrencia: '33',
          exibeHeader: true,
          exibeBotaoVoltar: true,
          idTermoDeUso: '1202',
          textos: { tituloTermoDeUso: 'Termos do Programa Marés' },
        },
        rotas: calls('kxHub', { gerarOcorrencia: '/ocorrencias/nova' }),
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
            tituloErro: 'Não conseguimos carregar seus protocolos',
            textoErro: 'Toque para tentar de novo.',
            textoVazioSolicitacaoContrato: 'Nenhuma solicitação neste contrato.',
          },
        },
      },
    },
  },
};
