import { useCallback, useEffect } from 'react';
import { startLoading, stopLoading } from '../../core/loading/slice';
import { useDispatch, useSelector } from '../../core/store';
import { useIsInFront } from '../../platform/modal';
import { LoadingOpacity } from '../feedback/Veil';

/** The loading view over the whole application. However often it was shown, a single `hideLoading` hides it. */
export function useLoadingOpacity() {
  const dispatch = useDispatch();
  const isLoading = useSelector((state) => state.loadingOpacity.isLoading);
  const showLoading = useCallback(() => void dispatch(startLoading()), [dispatch]);
  const hideLoading = useCallback(() => void dispatch(stopLoading()), [dispatch]);
  return { isLoading, showLoading, hideLoading };
}

/** Shows the loading view over the whole application while a screen waits, but only while that screen is in front. */
export function useVeil(isWaiting: boolean) {
  const { showLoading, hideLoading } = useLoadingOpacity();
  const isLaid = useIsInFront() && isWaiting;
  useEffect(() => {
    // Other screens use the same view, so this one may hide it only after showing it.
    if (!isLaid) return;
    showLoading();
    return hideLoading;
  }, [isLaid, showLoading, hideLoading]);
}

export function GlobalLoadingOpacity() {
  const { isLoading } = useLoadingOpacity();
  return <LoadingOpacity carregando={isLoading} />;
}
