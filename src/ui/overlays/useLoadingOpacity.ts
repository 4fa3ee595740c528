import { useCallback } from 'react';
import { startLoading, stopLoading } from '../../core/loading/slice';
import { useDispatch, useSelector } from '../../core/store';

/** The loading veil over the whole application. Calls are not counted: one `hideLoading` ends it. */
export function useLoadingOpacity() {
  const dispatch = useDispatch();
  const isLoading = useSelector((state) => state.loadingOpacity.isLoading);
  const showLoading = useCallback(() => void dispatch(startLoading()), [dispatch]);
  const hideLoading = useCallback(() => void dispatch(stopLoading()), [dispatch]);
  return { isLoading, showLoading, hideLoading };
}
