/*
 * Checks what is open, and whether there is a way back, when the tabs are drawn and when
 * functionalities are opened from them. All tests share the tab bar that is set up once in the
 * store: a tab that `dalva` may not use at its head, the operator's own tabs, and three more at
 * the end. Each test draws the tabs anew with `drawTabs`, which also logs the member in.
 */
import { act, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { getConfigurador, getTabBar, updateConfigSuccess } from '../../core/config';
import { setLoginSuccess } from '../../core/member/slice';
import { getCurrentRoute, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { goBack, startOperator } from '../testing';
import { drawTabs, openFunctionality } from './testing';

let services: Services;
const otherTabs = ['3', '90', '138'].map((id) => ({ id, nome: `Aba ${id}` }));
beforeAll(async () => {
  services = await startOperator();
  const tabBar = [{ id: '14', nome: 'Contas' }, ...getTabBar(store.getState()), ...otherTabs];
  store.dispatch(updateConfigSuccess({ ...getConfigurador(store.getState()), tabBar }));
});
afterAll(() => services.close());

test('if the first tab is blocked, it opens neither at the start nor by going back', async () => {
  await drawTabs(services, 'dalva');
  expect(getCurrentRoute()?.name).toBe('RiruViv');
  expect(navigationRef.canGoBack()).toBe(false);
});

test('a record that opens in a tab not drawn yet has a way back to its list', async () => {
  // The first member may not use this tab, so it isn't drawn.
  await drawTabs(services, 'dalva');
  // Changes the member without drawing anew from outside, so the tab for 14 joins a navigator that
  // is already on the screen.
  await act(() => void store.dispatch(setLoginSuccess(services.signIn('marina'))));
  await openFunctionality('14', 7001);
  expect(getCurrentRoute()?.name).toBe('Detalhe_14');
  await goBack();
  // The list was never opened in this test, yet it has to lie beneath the record. Otherwise going
  // back would leave the tab.
  expect(getCurrentRoute()?.name).toBe('ListaBoleto');
});

test('a functionality has a back button if it was opened from the services, and none as a tab', async () => {
  await drawTabs(services);
  // Collects all results and compares them once at the end, so a failure shows every case
  // together.
  const opened: Record<string, boolean> = {};
  for (const { id } of otherTabs) {
    await openFunctionality(id);
    opened[`tab ${id}`] = screen.queryByLabelText('Voltar') !== null;
  }
  await act(() => navigationRef.navigate('Servicos' as never));
  // Functionality 3 is also one of the tabs, where it has no back button. Opened while the
  // services are in front, it must have one.
  await openFunctionality('3');
  opened.services = screen.queryByLabelText('Voltar') !== null;
  expect(opened).toEqual({ 'tab 3': false, 'tab 90': false, 'tab 138': false, services: true });
});

test('the tabs open even if the operator sends an empty object instead of the list of services', async () => {
  const config = getConfigurador(store.getState());
  store.dispatch(updateConfigSuccess({ ...config, dashBoard: {} as never }));
  await drawTabs(services);
  expect(getCurrentRoute()?.name).toBe('RiruViv');
  // The store outlives the test, so the usual list of services is put back.
  store.dispatch(updateConfigSuccess(config));
});
