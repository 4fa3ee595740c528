import type { RootState } from '../../core/store';

/** Days as "yyyy-MM-dd"; an empty text where none is chosen. */
export interface Periodo {
  dataInicial: string;
  dataFinal: string;
}

/** Passes a period from the picker to the screen that opened it. */
interface CalendarioState {
  periodoSelecionado: Periodo | null;
}

const initialState: CalendarioState = { periodoSelecionado: null };

export const setPeriodoSelecionado = (payload: Periodo) =>
  ({ type: 'calendario/setPeriodoSelecionado', payload }) as const;
export const removePeriodo = () => ({ type: 'calendario/removePeriodo' }) as const;

type CalendarioAction = ReturnType<typeof setPeriodoSelecionado | typeof removePeriodo>;

export function calendarioReducer(state = initialState, action: CalendarioAction): CalendarioState {
  switch (action.type) {
    case 'calendario/setPeriodoSelecionado':
      return { periodoSelecionado: action.payload };
    case 'calendario/removePeriodo':
      return initialState;
    default:
      return state;
  }
}

export const getPeriodoSelecionado = (state: RootState) => state.calendario.periodoSelecionado;
