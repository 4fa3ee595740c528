/*
 * Declares what each of two operators offers for refunds and authorisations: the routes to call,
 * the parameters and texts, and the templates of new requests. The object is built once, when the
 * module loads, and statementsFeature hands it on unchanged next to the routes. The authorisation
 * paths repeat, as plain text, those registered by authorisationRoutes, so a path renamed on one
 * side alone no longer leads to its handler.
 */
import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';
import { authorisationTemplate } from './authorisations/request.ts';
import { refundTemplate } from './refundTemplate.ts';

/**
 * An entry that allows new requests names its template by idTemplateSolicitacao, and the same
 * operator's templates must hold one with that id: '701' is refundTemplate's and '731' is
 * authorisationTemplate's. zelumar has permiteNovaSolicitacao false under '31' and lists no
 * authorisation template. brisalva sets it true, but declares only the list and detail routes,
 * without the attachment and PDF routes or the flags ativaTabAnexos and exibeAutorizacaoPDF that
 * go with them in zelumar.
 */
export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Reembolso
      '10': {
        rotas: calls('kxHub', { lista: '/reembolsos/lista', detalhe: '/reembolsos/detalhe' }),
        parametros: {
          rangeDataListaReembolso: 6,
          permiteNovoReembolso: true,
          idTemplateSolicitacao: '701',
          idTipoOcorrencia: '31',
          quantidadeItensLista: 3,
          exibeFiltroPeriodo: true,
          textos: {
            paginaVaziaTitulo: 'Nenhum reembolso',
            paginaVaziaTexto: 'Pagou uma consulta fora da rede? Peça o reembolso por aqui.',
            labelBotaoNovoReembolso: 'Pedir reembolso',
            tituloDespesas: 'Despesas enviadas',
            textoVazioSolicitacaoContrato: 'Nenhum reembolso neste contrato.',
            tituloErro: 'Nada por aqui',
            textoErro: 'Quando houver novidades, elas aparecem nesta tela.',
          },
        },
      },
      // Autorizações
      '31': {
        rotas: calls('kxHub', {
          listaExtratos: '/autorizacoes/lista',
          detalheExtrato: '/autorizacoes/detalhe',
          listaAnexos: '/autorizacoes/anexos',
          detalheAnexo: '/autorizacoes/anexo',
          extratoPdf: '/autorizacoes/pdf',
        }),
        parametros: {
          periodoBuscaMeses: 6,
          permiteNovaSolicitacao: false,
          quantidadeItensLista: 3,
          exibeFiltroPeriodo: true,
          ativaTabAnexos: true,
          exibeAutorizacaoPDF: true,
          textos: {
            paginaVaziaTitulo: 'Nenhuma autorização',
            paginaVaziaTexto: 'Os pedidos do seu médico aparecem aqui assim que chegam.',
            textoVazioSolicitacaoContrato: 'Nenhuma autorização neste contrato.',
            tituloTelaDetalhe: 'Autorização',
            tituloTabDadosPedido: 'Pedido',
            tituloTabAnexos: 'Anexos',
            textoBotaoAutorizacaoPDF: 'Baixar a guia',
            textoRodapeTelaDetalhe: 'A autorização não garante vaga: marque com o prestador.',
            tituloVazioTabAnexos: 'Nenhum anexo',
            textoVazioTabAnexos: 'Este pedido veio sem documentos.',
            tituloTelaExportarAutorizacao: 'Guia de autorização',
            tituloErro: 'Nada por aqui',
            textoErro: 'Quando houver novidades, elas aparecem nesta tela.',
          },
        },
      },
    },
    templates: [refundTemplate],
  },
  brisalva: {
    funcionalidades: {
      '31': {
        rotas: calls('kxHub', { listaExtratos: '/autorizacoes/lista', detalheExtrato: '/autorizacoes/detalhe' }),
        parametros: {
          permiteNovaSolicitacao: true,
          idTemplateSolicitacao: '731',
          idTipoOcorrencia: '34',
          textos: { tituloTabDadosPedido: 'Dados da guia' },
        },
      },
    },
    templates: [authorisationTemplate],
  },
};
