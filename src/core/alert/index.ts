import { useCallback } from 'react';
import { store, useDispatch } from '../store';
import { type AlertContent, showAlert } from './slice';

export * from './slice';

/** Raises the alert from a screen. */
export function useAlert() {
  const dispatch = useDispatch();
  const show = useCallback((content: AlertContent) => void dispatch(showAlert(content)), [dispatch]);
  return { show };
}

/** Raises the alert from code that is no component. */
export function show(content: AlertContent): void {
  store.dispatch(showAlert(content));
}
