/*
 * Declares, for one operator, a dashboard group for its providers and the three functions behind
 * its entries: payments, income reports and capital quota. The first argument of memberEntry on
 * each inner entry, such as '503', is repeated as a key under funcionalidades, where the routes
 * and texts of that function stand. The paths must equal those that providerFeature registers,
 * since both sides write them as plain text.
 */
import { calls } from '../../../helpers/calls.ts';
import { memberEntry } from '../../../helpers/entry.ts';
import type { Configuration } from '../../../server/configuration.ts';

/**
 * The group's fields tipo, escondeParaVisitante and funcionalidades come after the spread, so they
 * win over whatever memberEntry returns under those names. Functions '500' and '503' both set
 * utilizaSelecaoContrato and differ in perfilUsuario: 'beneficiario' where a person is asked for,
 * 'cooperado' where a contract is. '501' leaves both out, and its list route takes an empty body.
 * In '503' each exibeBotao flag goes with a route (transactions, production and PDF), so a route
 * removed there should take its flag and label with it.
 */
export const configuration: Configuration = {
  zelumar: {
    dashBoard: [
      {
        // The permissions of members without the profile hide it.
        ...memberEntry('250', 'cooperado', 'Área do cooperado', 'Dash_cooperado'),
        tipo: 'grupo',
        escondeParaVisitante: true,
        funcionalidades: [
          memberEntry('503', 'extratoPagamento', 'Meus pagamentos', 'Dash_pagamentos'),
          memberEntry('500', 'informeRendimento', 'Informe de rendimentos', 'Dash_imposto_renda'),
          memberEntry('501', 'extratoCotaCapital', 'Cota capital', 'Dash_previdencia'),
        ],
      },
    ],
    funcionalidades: {
      // Asks for a person.
      '500': {
        rotas: calls('kxHub', { lista: '/rendimentos/lista', detalhe: '/rendimentos/detalhe' }),
        parametros: {
          utilizaSelecaoContrato: true,
          dashboard: { perfilUsuario: 'beneficiario' },
          detalheTituloNavegacao: 'Informe de rendimentos',
          tituloErro: 'Nenhum informe',
          textoErro: 'O informe de cada ano fica pronto até o fim de fevereiro.',
          textos: { tituloTelaSelecaoContrato: 'De quem é o informe?' },
        },
      },
      // Asks for nothing.
      '501': {
        rotas: calls('kxHub', { lista: '/cota-capital/lista', detalhe: '/cota-capital/detalhe' }),
        parametros: { detalheTituloNavegacao: 'Cota capital' },
      },
      // Asks for a contract.
      '503': {
        rotas: calls('kxHub', {
          extratoPagamento: '/pagamentos/extrato',
          resumoPagamento: '/pagamentos/resumo',
          detalhePagamento: '/pagamentos/detalhe',
          producaoPagamento: '/pagamentos/producao',
          detalheRegistroTransacao: '/pagamentos/transacoes',
          extratoAnaliticoPdf: '/pagamentos/pdf',
        }),
        parametros: {
          utilizaSelecaoContrato: true,
          dashboard: { perfilUsuario: 'cooperado' },
          exibeBotaoDetalheTransacoes: true,
          exibeBotaoRelatorioProducao: true,
          exibeBotaoRelatorioPagamentoPdf: true,
          detalheTituloNavegacao: 'Extrato analítico',
          textos: {
            tituloTelaSelecaoContrato: 'Escolha o contrato',
            tituloErro: 'Pagamentos indisponíveis',
            textoErro: 'Tente de novo em alguns minutos.',
            tituloVazio: 'Nenhum pagamento',
            textoVazio: 'Seus pagamentos aparecem aqui assim que a competência fecha.',
            tituloTelaResumoPagamento: 'Resumo do pagamento',
            labelBotaoDetalheTransacoes: 'Créditos e descontos',
            labelBotaoRelatorioProducao: 'Relatório de produção',
            labelBotaoRelatorioPagamentoPdf: 'Extrato analítico em PDF',
            tituloTelaDetalhePagamento: 'Detalhe do pagamento',
            tituloTelaRelatorioProducao: 'Produção',
            tituloTelaDetalheProducaoPagamento: 'Atendimento',
            tituloTelaDetalheRegistroTransacoes: 'Transações',
          },
        },
      },
    },
  },
};
