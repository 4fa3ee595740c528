import type { RootState } from '../../core/store';
import type { Prestador } from '../types';

interface FavoritosState {
  /** Newest first. */
  listaFavoritos: Prestador[];
  dataUltimaAtualizacao: null;
}

const initialState: FavoritosState = { listaFavoritos: [], dataUltimaAtualizacao: null };

export const addFavoritoRedeCredenciada = (payload: Prestador) =>
  ({ type: 'REDE_CREDENCIADA:ADD_FAVORITO', payload }) as const;
export const removeFavoritoRedeCredenciada = (payload: Prestador['id']) =>
  ({ type: 'REDE_CREDENCIADA:REMOVE_FAVORITO', payload }) as const;

type Action = ReturnType<typeof addFavoritoRedeCredenciada | typeof removeFavoritoRedeCredenciada>;

export function favoritosRedeCredenciadaReducer(state = initialState, action: Action): FavoritosState {
  switch (action.type) {
    case 'REDE_CREDENCIADA:ADD_FAVORITO':
      return { ...state, listaFavoritos: [action.payload, ...state.listaFavoritos] };
    case 'REDE_CREDENCIADA:REMOVE_FAVORITO': {
      const found = state.listaFavoritos.findIndex(({ id }) => id === action.payload);
      return found < 0 ? state : { ...state, listaFavoritos: state.listaFavoritos.filter((_, at) => at !== found) };
    }
    default:
      return state;
  }
}

export const getFavoritosRedeCredenciada = (state: RootState) => state.favoritosRedeCredenciada.listaFavoritos;
