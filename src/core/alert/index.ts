import { createContext, use } from 'react';
import { isCallOpen } from '../navigation/roots';
import { store } from '../store';
import { type AlertContent, showAlert } from './slice';
import { keepForLater } from './waiting';

export * from './slice';

/** True inside a call's screens. Their alerts show at once, also during the call. */
export const InCallContext = createContext(false);

const showAtOnce = (content: AlertContent) => void store.dispatch(showAlert(content));

/** Shows an alert from code outside components. While a call rings or goes on, the alert waits for its end. */
export const show = (content: AlertContent) => (isCallOpen() ? keepForLater(content) : showAtOnce(content));

/** Shows an alert from a screen. */
export const useAlert = () => ({ show: use(InCallContext) ? showAtOnce : show });

/** If an alert is open, shows the new one after it instead of replacing it. */
export const showInTurn = (content: AlertContent, showNow = show) =>
  store.getState().alert.visible ? keepForLater(content) : showNow(content);
