import { type RootState, store, useDispatch, useSelector } from '../../core/store';
import { addFavoritoRedeCredenciada, getFavoritosRedeCredenciada, removeFavoritoRedeCredenciada } from '../state';
import type { Prestador } from '../types';

const checkFavorite = (id: Prestador['id'], favoritos: Prestador[]) =>
  id !== '' && favoritos.some((favorito) => favorito.id === id);

/** Follows only this provider, so that nothing is drawn again here when another one becomes a favourite. */
export function useFavorito(prestador: Prestador) {
  const dispatch = useDispatch();
  const isFavorito = (state: RootState) => checkFavorite(prestador.id, getFavoritosRedeCredenciada(state));

  // Asks the store: a second tap may come before the next drawing.
  const favoritar = () => {
    if (isFavorito(store.getState())) dispatch(removeFavoritoRedeCredenciada(prestador.id));
    else if (prestador.id !== '') dispatch(addFavoritoRedeCredenciada(prestador));
  };
  return { favorito: useSelector(isFavorito), favoritar };
}
