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

/** The functionalities that list a request of this one. A correction of the provider network is not listed there. */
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

/** What is out of date once a request of a functionality has changed. Histories can't load again: lists fill them. */
export const requestsChanged = (idFuncionalidade: Talvez<string | number>) => ({
  changes: listsOf(idFuncionalidade),
  outdated: [...histories, 'HistoricoReembolso', 'HistoricoExtratoAutorizacao'],
});

/** The points in which the functionalities that list requests differ. */
export interface Member {
  /** An operator's own functionality has none here: its stack is given the configuration. */
  id?: string;
  /** Its configuration is cleared when the list closes. */
  ownsConfig: boolean;
  routes: { lista: ListaRoute; detalhe: DetalheRoute; historico: HistoricoRoute };
  /** When the list is asked for again: on each return to it, also to the application, or at every focus anew. */
  reloads: 'onReturn' | 'onForeground' | 'onFocus';
  /** The configured route that lists, in place of the requests service. */
  rota?: string;
  /** In place of the configuration's name. */
  title?: string;
  historyTitle: string;
  /** The label of the card for a new request, where one can be made. */
  newRequest?: string;
  historyNeedsSections?: boolean;
  sectionsParam: 'lista' | 'listaSolicitacoes';
  /** The screens that open the detail under `id`, whatever the record says. */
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

const configuredTexts: Member['texts'] = (parametros) => ({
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
} satisfies Partial<Member>;

export const members = {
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
} satisfies Record<string, Member>;
