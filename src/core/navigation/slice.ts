/** A stored navigation state. */
interface NavegacaoState {
  data: Record<string, unknown>;
  error: boolean;
  loading: boolean;
}

const initialState: NavegacaoState = { data: {}, error: false, loading: false };

type NavegacaoAction =
  { type: 'GUARDAR_ESTADO_NAVEGACAO'; payload: Record<string, unknown> } | { type: 'LIMPAR_ESTADO_NAVEGACAO' };

export function navegacaoReducer(state = initialState, action: NavegacaoAction): NavegacaoState {
  switch (action.type) {
    case 'GUARDAR_ESTADO_NAVEGACAO':
      // The payload replaces all earlier data and isn't merged into it. `error` and `loading` keep
      // their values.
      return { ...state, data: action.payload };
    case 'LIMPAR_ESTADO_NAVEGACAO':
      return { ...state, data: {}, error: false };
    default:
      // Returning the same object for other actions tells Redux that nothing has changed.
      return state;
  }
}
