// For tests that draw the application over the real store and the local services.

import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { startServices } from '../../services/index';
import { clearTelecareData } from '../calls/slice';
import { fetchBundleConfiguracaoSuccess } from '../core/bundle/slice';
import { hasConfigGeral, setConfig } from '../core/config';
import { until } from '../core/http/testing';
import { navigationRef } from '../core/navigation/service';
import { store } from '../core/store';
import { restoreSlices } from '../core/store/restore';
import { whileAway } from '../platform/browser/away';
import { build } from '../platform/build';
import { lockedStorage } from '../session/encryption/lock';
import { draw } from '../ui/testing';
import { composeApplication } from './composition';
import { InitialStackScreen } from './InitialStackScreen';

/** Starts the application with its own local services. Close them after the tests. */
export async function startApplication() {
  // Answers of the services change the screen outside of `act`. Without this, React would warn each time.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const services = await startServices();
  const { close } = services;
  services.close = () => {
    // Otherwise a question about the queue would be repeated for ever.
    store.dispatch(clearTelecareData());
    return close();
  };
  const { production } = build.settings.environments;
  production.apiHost = production.formHost = production.uploadHost = services.url;
  production.realTimeHost = services.url.replace('http', 'ws');
  production.storageHost = `${services.url}/storage`;
  await composeApplication();
  return services;
}

/** The same, set up for the sample operator Zelumar Saúde. */
export async function startOperator() {
  const services = await startApplication();
  store.dispatch(fetchBundleConfiguracaoSuccess('com.example.zelumar.operadora'));
  store.dispatch(setConfig());
  await until(() => hasConfigGeral(store.getState()) && !store.getState().configurador.loading);
  return services;
}

/** Draws the root stack, whose routes follow from the state. */
export const drawApplication = () =>
  draw(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <InitialStackScreen />
    </NavigationContainer>,
  );

/** Restores the member's session from its stored form, as at a new start. */
export function restoreSession() {
  const session = lockedStorage.select(store.getState().usuario);
  store.dispatch(restoreSlices({ usuario: lockedStorage.restore(session) }));
}

/** Taps a button as soon as it is enabled. With several `taps`, all come before the screen is drawn again. */
export async function press(name: string, taps = 1) {
  const { onClick } = (await screen.findByRole('button', { name, disabled: false })).props;
  await act(() => {
    for (let tap = 0; tap < taps; tap++) onClick({});
  });
}

/** Taps the first button of this name. */
export const tapButton = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name }))[0]);

/** Taps the first view with this text. */
export const tapText = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text))[0]);

export const goBack = () => act(() => navigationRef.goBack());

const timers = [
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'setImmediate',
  'clearImmediate',
] as const;

/** Sets the phone's clock and the services'. `jest.useRealTimers` sets them right. */
const setClock = (now: number) =>
  jest.useFakeTimers({
    now,
    advanceTimers: true,
    doNotFake: [...timers, 'nextTick', 'queueMicrotask', 'performance', 'hrtime'],
  });

/** For tests that jump over hours: otherwise their result would depend on the hour at which they run. */
export function startAtTen() {
  jest.useRealTimers();
  setClock(new Date().setHours(10, 0, 0, 0));
}

/** Leaves the application, and comes back after this time by the phone's clock and the services'. */
export async function leaveFor(minutes: number) {
  const now = Date.now();
  setClock(now);
  await act(() => whileAway(async () => void jest.setSystemTime(now + minutes * 60_000)));
}

/** Everything that is stored on the device, as one text. */
export const storedTexts = () => {
  const keys = Array.from(localStorage, (_, index) => localStorage.key(index) ?? '');
  return JSON.stringify(keys.map((key) => [key, localStorage.getItem(key)]));
};
