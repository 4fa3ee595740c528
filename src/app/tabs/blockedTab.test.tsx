/*
 * Puts functionality 14 at the head of the tab bar, draws the tabs for the login `dalva`, and
 * expects another tab to be open with nothing behind it.
 */
import type { Services } from '../../../services/index';
import { getConfigurador, getTabBar, updateConfigSuccess } from '../../core/config';
import { getCurrentRoute, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { startOperator } from '../testing';
import { drawTabs } from './testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

test('a blocked tab at the head of the bar opens neither at the start nor by going back', async () => {
  const tabBar = [{ id: '14', nome: 'Contas' }, ...(getTabBar(store.getState()) ?? [])];
  // Must come before `drawTabs`, because `useTabs` chooses the tabs at its first drawing.
  store.dispatch(updateConfigSuccess({ ...getConfigurador(store.getState()), tabBar }));
  await drawTabs(services, 'dalva');
  expect(getCurrentRoute()?.name).toBe('RiruViv');
  expect(navigationRef.canGoBack()).toBe(false);
});
