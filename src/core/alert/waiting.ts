import { getSaida } from '../member/slice';
import { callScreens, isCallOpen, isCallRootInFront } from '../navigation/roots';
import { getCurrentRoute, watchNavigation } from '../navigation/service';
import { store } from '../store';
import { type AlertContent, closeAlert, showAlert } from './slice';

/** How long the previous alert takes to fade. */
const FADE_MS = 500;

let waiting: AlertContent[] = [];
let wasCallOpen = false;
let lastCall: string | undefined;
let isNextDue = false;

const isSame = (one: AlertContent) => (other: AlertContent) =>
  one.title === other.title && one.message === other.message && one.sending === other.sending;

/**
 * Keeps an alert until the call or the other alert has closed. The same alert waits only once, because some are raised
 * again and again.
 */
export function keepForLater(content: AlertContent) {
  if (!waiting.some(isSame(content))) waiting.push(content);
}

/** Whether there are alerts that the member hasn't seen yet. */
export const isAlertWaiting = () => waiting.length > 0;

/** Removes an alert that is no longer true, whether it is open or still waits. */
export function withdrawAlert(content: AlertContent) {
  waiting = waiting.filter((other) => !isSame(content)(other));
  if (isSame(content)(store.getState().alert)) store.dispatch(closeAlert());
}

/** Drops the waiting alerts about the member who has left. */
export function forgetWaitingAlerts() {
  waiting = waiting.filter(({ outlivesSession }) => outlivesSession);
}

/**
 * Closes the open alert because a call begins. It returns after the call, but for a question of a waiting room or a rating,
 * whose buttons could end the new call. The outcome of a sending may be the only way to send it again.
 */
function clearTheWay(isOrdinary: boolean) {
  const { visible, ...alert } = store.getState().alert;
  if (!visible) return;
  if (isOrdinary || alert.sending !== undefined) waiting = [alert, ...waiting.filter((other) => !isSame(alert)(other))];
  store.dispatch(closeAlert());
}

const isOutdated = ({ isStillShown }: AlertContent) => isStillShown?.() === false;

/** Removes questions about what the member no longer sees. A call only covers it, so those that wait for its end stay. */
function dropOutdated() {
  if (!isCallOpen()) waiting = waiting.filter((content) => !isOutdated(content));
  if (isOutdated(store.getState().alert)) store.dispatch(closeAlert());
}

/** The screen of the call that rings or goes on in front. The root of an incoming call has none while it starts. */
function findCall() {
  const { name, key } = getCurrentRoute() ?? {};
  if (!name) return isCallRootInFront() ? 'starting' : undefined;
  return callScreens.includes(name) ? key : undefined;
}

/** Not during a logout: it drops what is about the member who leaves. */
function isTimeForNext() {
  const state = store.getState();
  return waiting.length > 0 && !isCallOpen() && !state.alert.visible && !getSaida(state);
}

function showNext() {
  isNextDue = false;
  if (isTimeForNext()) store.dispatch(showAlert(waiting.splice(0, 1)[0]));
}

function check() {
  const { alert } = store.getState();
  if (alert.visible) waiting = waiting.filter((other) => !isSame(alert)(other));
  const isOpen = isCallOpen();
  const call = findCall();
  const opens = isOpen && !wasCallOpen;
  const begins = call !== undefined && call !== lastCall;
  wasCallOpen = isOpen;
  lastCall = call;
  if (opens || begins) clearTheWay(opens);
  if (isNextDue || !isTimeForNext()) return;
  isNextDue = true;
  setTimeout(showNext, FADE_MS);
}

/** From now on alerts wait until a call has ended, and then show one after the other. */
export function letAlertsWait() {
  watchNavigation(check);
  watchNavigation(dropOutdated);
  store.subscribe(check);
}
