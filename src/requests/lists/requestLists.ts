import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { ConfiguracaoFuncionalidade, Talvez } from '../../core/types';
import type { DetalheRoute, HistoricoRoute, ListaRoute } from './routes';

export interface ParametrosLista {
  quantidadeItensLista: Talvez<number>;
  idTemplateSolicitacao: string;
  idTipoOcorrencia: string;
  tituloTelaDetalhe: string;
}

export type ConfigLista = ConfiguracaoFuncionalidade & { parametros?: Partial<ParametrosLista> };

/** The functionalities that list a request of this one. The provider network doesn't list its corrections. */
function listsOf(idFuncionalidade: Talvez<string | number>): string[] {
  const own = String(idFuncionalidade ?? '');
  const { MeusProtocolos, RedeCredenciada } = EnumFuncionalidade;
  return own && own !== RedeCredenciada ? [own, MeusProtocolos] : [MeusProtocolos];
}

const histories: HistoricoRoute[] = [
  'HistoricoProtocolo',
  'HistoricoAtualizacaoCadastral',
  'HistoricoSolicitacaoCartao',
  'HistoricoCancelamento',
  'HistoricoSolicitacoesEspecifica',
];

/** What is out of date after a request has changed. Histories can't load again: they show what their list gave them. */
export const requestsChanged = (idFuncionalidade: Talvez<string | number>) => ({
  changes: listsOf(idFuncionalidade),
  outdated: [...histories, 'HistoricoReembolso', 'HistoricoExtratoAutorizacao'],
});

/** How one functionality lists its requests. */
export interface RequestList {
  /** Missing for operators' own functionalities: their stack is given the configuration. */
  id?: string;
  /** Its configuration is cleared when the list closes. */
  ownsConfig: boolean;
  routes: { lista: ListaRoute; detalhe: DetalheRoute; historico: HistoricoRoute };
  /** When the list loads again: on return to it, also to the application, or with a skeleton at each focus. */
  reloads: 'onReturn' | 'onForeground' | 'onFocus';
  /** The configured route that gives the list, in place of the requests service. */
  rota?: string;
  /** In place of the configuration's name. */
  title?: string;
  historyTitle: string;
  /** The label of the card for a new request, where one can be made. */
  newRequest?: string;
  historyNeedsSections?: boolean;
  sectionsParam: 'lista' | 'listaSolicitacoes';
  /** The screens that open the detail with this `id`, whatever functionality the record names. */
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
  reloads: 'onReturn',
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
    reloads: 'onForeground',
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
    reloads: 'onFocus',
    historyNeedsSections: true,
    sectionsParam: 'listaSolicitacoes',
  },
} satisfies Record<string, RequestList>;
