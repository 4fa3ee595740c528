import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { ConfiguracaoFuncionalidade, Numerico, Talvez } from '../../core/types';
import type { DetalheRoute, HistoricoRoute, ListaRoute } from './routes';

export interface ParametrosLista {
  quantidadeItensLista: Numerico;
  idTemplateSolicitacao: string;
  idTipoOcorrencia: string;
  tituloTelaDetalhe: string;
}

export type ConfigLista = ConfiguracaoFuncionalidade & { parametros?: Partial<ParametrosLista> };

/** The functionalities whose lists show a request of this one. The provider network has no list of its own. */
export function listsOf(idFuncionalidade: Talvez<string | number>): string[] {
  const own = String(idFuncionalidade ?? '');
  const { MeusProtocolos, RedeCredenciada } = EnumFuncionalidade;
  return own && own !== RedeCredenciada ? [own, MeusProtocolos] : [MeusProtocolos];
}

/** How one functionality lists its requests. */
export interface RequestList {
  /** Missing for functionalities that an operator has added: their configuration is passed to the stack. */
  id?: string;
  /** The configuration is cleared when the list closes. */
  ownsConfig: boolean;
  routes: { lista: ListaRoute; detalhe: DetalheRoute; historico: HistoricoRoute };
  renewsOnReturnTo: 'screen' | 'application';
  /** The name of the configured route that loads the list, instead of the requests service. */
  rota?: string;
  /** Replaces the name in the configuration. */
  title?: string;
  historyTitle: string;
  /** The label of the card for a new request. Without it there is no card. */
  newRequest?: string;
  historyNeedsSections?: boolean;
  sectionsParam: 'lista' | 'listaSolicitacoes';
  /** The screens that always open the detail with this `id`, even if the record has another functionality. */
  ownIdFrom?: ('lista' | 'historico')[];
  skeleton: { options: 1 | 2; tallCards: boolean };
  skeletonWhileFinished?: boolean;
  texts: (parametros: ConfigLista['parametros']) => Texts;
}

interface Texts {
  detailTitle?: string;
  emptySection?: string;
  empty?: { titulo?: string; mensagem?: string };
}

const configuredTexts: RequestList['texts'] = (parametros) => ({
  detailTitle: parametros?.textos?.tituloTelaDetalheSolicitacao,
  empty: { titulo: parametros?.textos?.tituloErro, mensagem: parametros?.textos?.textoErro },
});

const usual = {
  ownsConfig: true,
  renewsOnReturnTo: 'screen',
  historyTitle: 'Histórico',
  newRequest: 'Nova solicitação',
  sectionsParam: 'lista',
  skeleton: { options: 2, tallCards: true },
  texts: configuredTexts,
} satisfies Partial<RequestList>;

export const requestLists = {
  protocolos: {
    ...usual,
    id: EnumFuncionalidade.MeusProtocolos,
    routes: { lista: 'ListaProtocolos', detalhe: 'Detalhe_49', historico: 'HistoricoProtocolo' },
    ownsConfig: false,
    renewsOnReturnTo: 'application',
    rota: 'lista',
    title: 'Meus protocolos',
    newRequest: undefined,
    skeleton: { options: 1, tallCards: true },
    texts: (parametros) => ({
      ...configuredTexts(parametros),
      emptySection: parametros?.textos?.textoVazioSolicitacaoContrato,
    }),
  },
  cadastro: {
    ...usual,
    id: EnumFuncionalidade.AtualizacaoCadastral,
    routes: {
      lista: 'ListaSolicitacoesAtualizacaoCadastral',
      detalhe: 'Detalhe_16',
      historico: 'HistoricoAtualizacaoCadastral',
    },
    historyTitle: 'Atualização cadastral - Histórico',
    newRequest: 'Nova solicitacao',
    ownIdFrom: ['lista', 'historico'],
    skeleton: { options: 1, tallCards: false },
    skeletonWhileFinished: true,
    texts: (parametros) => ({
      detailTitle: parametros?.tituloTelaDetalhe,
      emptySection: 'Não há solicitações recentes para este contrato.',
    }),
  },
  cartao: {
    ...usual,
    id: EnumFuncionalidade.SolicitacaoCartao,
    routes: { lista: 'ListaSolicitacoesCartao', detalhe: 'Detalhe_50', historico: 'HistoricoSolicitacaoCartao' },
    ownIdFrom: ['historico'],
  },
  cancelamento: {
    ...usual,
    id: EnumFuncionalidade.CancelamentoPlano,
    routes: { lista: 'ListaCancelamentos', detalhe: 'Detalhe_51', historico: 'HistoricoCancelamento' },
    historyNeedsSections: true,
    sectionsParam: 'listaSolicitacoes',
  },
  especifica: {
    ...usual,
    routes: {
      lista: 'ListaSolicitacoesEspecificas',
      detalhe: 'DetalheSolicitacao',
      historico: 'HistoricoSolicitacoesEspecifica',
    },
    ownsConfig: false,
    historyNeedsSections: true,
    sectionsParam: 'listaSolicitacoes',
  },
} satisfies Record<string, RequestList>;
