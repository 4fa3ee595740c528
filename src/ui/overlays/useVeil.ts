import { useEffect } from 'react';
import { useIsInFront } from '../../platform/modal';
import { useLoadingOpacity } from './useLoadingOpacity';

/** Lays the loading veil over the whole application while a screen waits, but never over another that has come in front. */
export function useVeil(isWaiting: boolean) {
  const { showLoading, hideLoading } = useLoadingOpacity();
  const isLaid = useIsInFront() && isWaiting;
  useEffect(() => {
    // Others use the same veil, so it is lifted only by whoever laid it.
    if (!isLaid) return;
    showLoading();
    return hideLoading;
  }, [isLaid, showLoading, hideLoading]);
}
