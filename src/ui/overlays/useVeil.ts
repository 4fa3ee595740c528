import { useEffect } from 'react';
import { useIsInFront } from '../../platform/modal';
import { useLoadingOpacity } from './useLoadingOpacity';

/** Shows the loading veil over the whole application while a screen waits, unless another screen is in front. */
export function useVeil(isWaiting: boolean) {
  const { showLoading, hideLoading } = useLoadingOpacity();
  const isLaid = useIsInFront() && isWaiting;
  useEffect(() => {
    // Others use the same veil: hide it only if this screen has shown it.
    if (!isLaid) return;
    showLoading();
    return hideLoading;
  }, [isLaid, showLoading, hideLoading]);
}
