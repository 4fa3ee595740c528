/*
 * Builds the filters for requests and applies them. Both sides use regrasSolicitacao, so the
 * orders offered are those that can be applied.
 */
import type { Talvez } from '../../core/types';
import {
  applyFiltrosBy,
  filtroGrupoFamiliar,
  filtroOrdem,
  filtrosSolicitacao,
  regrasSolicitacao,
} from '../../ui/filters/history';
import type { FiltroComponent } from '../../ui/filters/records';
import type { Ocorrencia } from '../types';

/**
 * For contrato, undefined means every contract and null the requests without one.
 */
export const createFiltros = (registros: readonly Ocorrencia[], contrato?: Talvez<string>): FiltroComponent[] => [
  filtroOrdem(regrasSolicitacao.ordens),
  ...filtrosSolicitacao(registros),
  filtroGrupoFamiliar('5', contrato),
];

export const applyFiltros = applyFiltrosBy(regrasSolicitacao);
