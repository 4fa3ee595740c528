import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setConfigSuccess } from '../../core/config';
import { keepSession } from '../../core/http';
import { composeTestStore } from '../../core/http/testing';
import { getSaida, setLoginSuccess, setSolicitaReloginSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { useRelogin } from './useRelogin';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const setOnline = (onLine: boolean) =>
  Object.defineProperty(globalThis, 'navigator', { value: { onLine }, configurable: true });

test('a session that the server no longer renews ends, but not while the member is offline or in a video', async () => {
  await composeTestStore();
  store.dispatch(setConfigSuccess({ aplicacao: { mobile: { utilizaRelogin: true, reloginNumeroMaximoFalhas: 1 } } }));
  store.dispatch(setLoginSuccess({ token: 't' }));
  for (let request = 1; request <= 2; request++) store.dispatch(setSolicitaReloginSuccess());
  setOnline(false);
  const { result } = await renderHook(useRelogin, { wrapper });
  await result.current.solicitaRelogin();
  expect(getSaida(store.getState())).toBeUndefined();
  setOnline(true);
  const hangUp = keepSession();
  await result.current.solicitaRelogin();
  expect(getSaida(store.getState())).toBeUndefined();
  hangUp();
  await result.current.solicitaRelogin();
  expect(getSaida(store.getState())?.motivo).toMatch(/tentativas de relogin/);
});
