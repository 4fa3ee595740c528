import { type RootState, store, useDispatch, useSelector } from '../../core/store';
import { useSettled } from '../../platform/touch/settled';
import { addFavoritoRedeCredenciada, getFavoritosRedeCredenciada, removeFavoritoRedeCredenciada } from '../state';
import type { Prestador } from '../types';

const checkFavorite = (id: Prestador['id'], favoritos: Prestador[]) =>
  id !== '' && favoritos.some((favorito) => favorito.id === id);

/** Follows only this provider, so that nothing is drawn again here when another one becomes a favourite. */
export function useFavorito(prestador: Prestador) {
  const dispatch = useDispatch();
  const whenSettled = useSettled();
  const isFavorito = (state: RootState) => checkFavorite(prestador.id, getFavoritosRedeCredenciada(state));

  const favoritar = whenSettled(() => {
    if (isFavorito(store.getState())) dispatch(removeFavoritoRedeCredenciada(prestador.id));
    else if (prestador.id !== '') dispatch(addFavoritoRedeCredenciada(prestador));
  });
  return { favorito: useSelector(isFavorito), favoritar };
}
