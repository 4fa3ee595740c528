import { isCallOpen } from '../navigation/roots';
import { watchNavigation } from '../navigation/service';
import { store } from '../store';
import { type AlertContent, closeAlert, showAlert } from './slice';

/** How long the previous alert takes to fade. */
const FADE_MS = 500;

let waiting: AlertContent[] = [];
let wasCallOpen = false;
let isNextDue = false;

const isSame = (one: AlertContent) => (other: AlertContent) =>
  one.title === other.title && one.message === other.message && one.sending === other.sending;

/** Some questions are asked again whenever no alert is open, so each waits only once. */
export function keepForLater(content: AlertContent) {
  if (!waiting.some(isSame(content))) waiting.push(content);
}

/** Whether the member has yet to read something. */
export const isAlertWaiting = () => waiting.length > 0;

/** Removes an alert that is no longer true, whether it is shown or still waits. */
export function withdrawAlert(content: AlertContent) {
  waiting = waiting.filter((other) => !isSame(content)(other));
  if (isSame(content)(store.getState().alert)) store.dispatch(closeAlert());
}

/** For a logout: the alerts are about the member who has left. */
export function forgetWaitingAlerts() {
  waiting = [];
}

/** Closes the open alert for a call. It returns afterwards. */
function clearTheWay() {
  const { visible, ...alert } = store.getState().alert;
  if (!visible) return;
  waiting = [alert, ...waiting.filter((other) => !isSame(alert)(other))];
  store.dispatch(closeAlert());
}

const isTimeForNext = () => waiting.length > 0 && !isCallOpen() && !store.getState().alert.visible;

function showNext() {
  isNextDue = false;
  if (isTimeForNext()) store.dispatch(showAlert(waiting.splice(0, 1)[0]));
}

function check() {
  const { alert } = store.getState();
  if (alert.visible) waiting = waiting.filter((other) => !isSame(alert)(other));
  const isOpen = isCallOpen();
  const opens = isOpen && !wasCallOpen;
  wasCallOpen = isOpen;
  if (opens) clearTheWay();
  if (isNextDue || !isTimeForNext()) return;
  isNextDue = true;
  setTimeout(showNext, FADE_MS);
}

/** From now on alerts wait for the end of a call, and then show in turn. */
export function letAlertsWait() {
  watchNavigation(check);
  store.subscribe(check);
}
