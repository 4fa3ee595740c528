import { useCallback, useEffect } from 'react';
import { startLoading, stopLoading } from '../../core/loading/slice';
import { useDispatch, useSelector } from '../../core/store';
import { useIsInFront } from '../../platform/modal';
import { LoadingOpacity } from '../feedback/Veil';

/** The loading veil over the whole application. Calls are not counted: one `hideLoading` ends it. */
export function useLoadingOpacity() {
  const dispatch = useDispatch();
  const isLoading = useSelector((state) => state.loadingOpacity.isLoading);
  const showLoading = useCallback(() => void dispatch(startLoading()), [dispatch]);
  const hideLoading = useCallback(() => void dispatch(stopLoading()), [dispatch]);
  return { isLoading, showLoading, hideLoading };
}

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

export function GlobalLoadingOpacity() {
  const { isLoading } = useLoadingOpacity();
  return <LoadingOpacity carregando={isLoading} />;
}
