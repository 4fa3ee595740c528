import type { RootState } from '../../core/store';

export const getPlano = (state: RootState) => state.buscaMedicamentos.plano;
export const getHistoricoBusca = (state: RootState) => state.historicoBuscaMedicamentos.historicoBusca;
