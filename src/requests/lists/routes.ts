/*
 * Types the routes that the stacks of requests share, and adds two of the application's routes to
 * React Navigation's global list. The unions of names are the keys of SolicitacoesRoutes, so a
 * name added to one of them gets its params there too.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';
import type { SectionByContrato } from '../../ui/lists';
import type { Ocorrencia } from '../types';

export interface DetalheSolicitacaoParams extends RegistroParams {
  idOcorrencia?: string | number;
  titulo?: string;
}

/**
 * The sections arrive under lista or listaSolicitacoes, as the sectionsParam of the list says. A
 * contrato of null is a choice of its own: the section without a contract.
 */
interface HistoricoParams {
  lista?: SectionByContrato<Ocorrencia>[];
  listaSolicitacoes?: SectionByContrato<Ocorrencia>[];
  isStale?: boolean;
  contrato?: string | null;
}

export type ListaRoute =
  | 'ListaProtocolos'
  | 'ListaSolicitacoesAtualizacaoCadastral'
  | 'ListaSolicitacoesCartao'
  | 'ListaCancelamentos'
  | 'ListaSolicitacoesEspecificas';

export type DetalheRoute = 'Detalhe_49' | 'Detalhe_16' | 'Detalhe_50' | 'Detalhe_51' | 'DetalheSolicitacao';

export type HistoricoRoute =
  | 'HistoricoProtocolo'
  | 'HistoricoAtualizacaoCadastral'
  | 'HistoricoSolicitacaoCartao'
  | 'HistoricoCancelamento'
  | 'HistoricoSolicitacoesEspecifica';

/** Each stack of requests has one of the lists, one of the details and one of the histories. */
export type SolicitacoesRoutes = Record<ListaRoute, FuncionalidadeParams | undefined> &
  Record<DetalheRoute, DetalheSolicitacaoParams> &
  Record<HistoricoRoute, HistoricoParams>;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * Can be opened at a nested screen, with the params of a functionality, or with none.
       */
      MeusProtocolos: NavigatorScreenParams<SolicitacoesRoutes> | FuncionalidadeParams | undefined;
      SucessoCancelarSolicitacao: { titulo?: string; mensagem?: string };
    }
  }
}
