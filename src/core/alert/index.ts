import { createContext, use, useCallback } from 'react';
import { isCallOpen } from '../navigation/roots';
import { store, useDispatch } from '../store';
import { type AlertContent, showAlert } from './slice';
import { keepForLater } from './waiting';

export * from './slice';

/** Whether a component belongs to a call, whose own alerts show at once. */
export const InCallContext = createContext(false);

/** Raises the alert from a screen. */
export function useAlert() {
  const dispatch = useDispatch();
  const isInCall = use(InCallContext);
  const show = useCallback(
    (content: AlertContent) => (isInCall ? void dispatch(showAlert(content)) : showWhenFree(content)),
    [dispatch, isInCall],
  );
  return { show };
}

function showWhenFree(content: AlertContent) {
  if (isCallOpen()) keepForLater(content);
  else store.dispatch(showAlert(content));
}

/** Raises the alert from code that is no component. While a call rings or goes on, it waits for the end. */
export const show = (content: AlertContent) => showWhenFree(content);

/** Waits until the alert that is open has been read, where `showNow` would take its place. */
export const showInTurn = (content: AlertContent, showNow = show) =>
  store.getState().alert.visible ? keepForLater(content) : showNow(content);
