import type { RootState } from '../../core/store';

/** A day that was pressed in the month calendar. */
export interface DiaCalendario {
  /** "yyyy-MM-dd". */
  dateString: string;
}

interface CalendarioDiaState {
  diaSelecionado: DiaCalendario | null;
}

const initialState: CalendarioDiaState = { diaSelecionado: null };

export const setDiaSelecionado = (payload: DiaCalendario) =>
  ({ type: 'calendarioDia/setDiaSelecionado', payload }) as const;
export const removeDia = () => ({ type: 'calendarioDia/removeDia' }) as const;

function reducer(
  state = initialState,
  action: ReturnType<typeof setDiaSelecionado | typeof removeDia>,
): CalendarioDiaState {
  switch (action.type) {
    case 'calendarioDia/setDiaSelecionado':
      return { diaSelecionado: action.payload };
    case 'calendarioDia/removeDia':
      return initialState;
    default:
      return state;
  }
}

/** Passes the day chosen in the month calendar to the day strip that opened the calendar. */
export const calendarioDiaSlice = { reducer };

export const getDiaSelecionado = (state: RootState) => state.calendarioDia.diaSelecionado;
