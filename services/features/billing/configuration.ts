import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Boletos
      '14': {
        rotas: calls('kxHub', {
          lista: '/boletos/lista',
          detalhe: '/boletos/detalhe',
          gerarBoleto: '/boletos/gerar',
          boletoPdf: '/boletos/pdf',
          comprovantePagamentoPdf: '/boletos/comprovante',
          resumoCobranca: '/boletos/resumo',
          resumoCobrancaPdf: '/boletos/resumo/pdf',
        }),
        parametros: {
          quantidadeItensLista: 3,
          exibicaoVencimento: 1,
          exibicaoValor: 1,
          visualizarBoletoEmPdf: true,
          labelDoBotaoBoletoEmPdf: 'Ver boleto em PDF',
          visualizarComprovantePagamento: true,
          labelDoBotaoComprovantePagamento: 'Comprovante de pagamento',
          visualizarResumoCobranca: true,
          labelDoBotaoResumoCobranca: 'O que está sendo cobrado',
          visualizarResumoCobrancaPdf: true,
          solicitaGeracaoDeBoleto: true,
          textos: { tituloVazio: 'Nenhum boleto', textoVazio: 'Você não tem boletos nos últimos 12 meses.' },
        },
      },
      // Declarações
      '20': {
        rotas: calls('kxHub', { lista: '/declaracoes/lista', detalhe: '/declaracoes/detalhe' }),
        parametros: {
          tituloErro: 'Nenhuma declaração',
          textoErro: 'As declarações do seu plano aparecem aqui a partir de fevereiro.',
          detalheDeclaracaoTituloNavegacao: 'Declaração',
        },
      },
    },
  },
  brisalva: {
    funcionalidades: {
      // Boletos
      '14': {
        rotas: calls('kxHub', { lista: '/boletos/lista', detalhe: '/boletos/detalhe', boletoPdf: '/boletos/pdf' }),
        parametros: { visualizarBoletoEmPdf: true, labelDoBotaoBoletoEmPdf: 'Abrir o boleto' },
      },
    },
  },
};
