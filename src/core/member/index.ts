import { getConfigAplicacao } from '../config';
import type { RootState } from '../store';

export * from './beneficiary';
export * from './familyGroup';
export * from './lookups';
export * from './useLogin';

/** Whether the family group shows contracts without people; not set means that it does. */
export const getVisualizaContratosVazios = (state: RootState) =>
  getConfigAplicacao(state)?.grupoFamiliar?.visualizaContratosVazios;
