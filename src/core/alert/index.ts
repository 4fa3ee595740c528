import { createContext, use } from 'react';
import { isCallOpen } from '../navigation/roots';
import { store } from '../store';
import { type AlertContent, showAlert } from './slice';
import { keepForLater } from './waiting';

export * from './slice';

/** Whether a component belongs to a call, whose own alerts show at once. */
export const InCallContext = createContext(false);

const showAtOnce = (content: AlertContent) => void store.dispatch(showAlert(content));

/** Raises the alert from code outside components. While a call rings or goes on, the alert waits for its end. */
export const show = (content: AlertContent) => (isCallOpen() ? keepForLater(content) : showAtOnce(content));

/** Raises the alert from a screen. */
export const useAlert = () => ({ show: use(InCallContext) ? showAtOnce : show });

/** Shows the alert once the open one has been read, instead of replacing that one. */
export const showInTurn = (content: AlertContent, showNow = show) =>
  store.getState().alert.visible ? keepForLater(content) : showNow(content);
