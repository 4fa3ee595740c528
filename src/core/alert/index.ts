import { createContext, use } from 'react';
import { isCallOpen } from '../navigation/roots';
import { store } from '../store';
import { type AlertContent, showAlert } from './slice';
import { keepForLater } from './waiting';

export * from './slice';

/** Whether a component belongs to a call, whose own alerts show at once. */
export const InCallContext = createContext(false);

const showAtOnce = (content: AlertContent) => void store.dispatch(showAlert(content));

/** Raises the alert from code that is no component. While a call rings or goes on, it waits for the end. */
export const show = (content: AlertContent) => (isCallOpen() ? keepForLater(content) : showAtOnce(content));

/** Raises the alert from a screen. */
export const useAlert = () => ({ show: use(InCallContext) ? showAtOnce : show });

/** Waits until the alert that is open has been read, where `showNow` would take its place. */
export const showInTurn = (content: AlertContent, showNow = show) =>
  store.getState().alert.visible ? keepForLater(content) : showNow(content);
