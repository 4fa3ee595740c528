/*
 * Changes the operator's configuration while the tabs are drawn, and checks what happens to a
 * functionality that is open at that moment. The changes go the whole way: the local service
 * answers with a new setup, the store loads it, and the navigator draws again. The tests share one
 * service and one store, so each begins from the usual configuration through `openCard`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { getConfigurador, updateConfig } from '../../core/config';
import { findFunctionalityById } from '../../core/functionalities/lookups';
import { getCurrentRoute, getRootState, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import type { ConfiguracaoGeral } from '../../core/types';
import { goBack, press, startOperator } from '../testing';
import { drawTabs } from './testing';

let services: Services;
let usual: ConfiguracaoGeral;
beforeAll(async () => {
  services = await startOperator();
  usual = getConfigurador(store.getState());
});
afterAll(() => services.close());

const config = () => getConfigurador(store.getState());
let version = 0;
/** Changes what the operator offers, and loads the configuration as a return to the application does. */
async function offer(change: Partial<ConfiguracaoGeral>) {
  // A new version for each call, `changed-1`, then `changed-2`, so that the wait below can't end
  // on the configuration of an earlier call.
  const versaoConfiguracao = `changed-${++version}`;
  // Built from `usual` and not from the latest configuration, so changes don't add up, and
  // `offer({})` brings the usual offer back.
  services.set('setup', { body: { ...usual, ...change, aplicacao: { ...usual.aplicacao, versaoConfiguracao } } });
  store.dispatch(updateConfig());
  await waitFor(() => expect(config().aplicacao?.versaoConfiguracao).toBe(versaoConfiguracao));
}

const card = findFunctionalityById;
const dashBoard = () => usual.dashBoard?.filter(({ id }) => id !== '3');
/**
 * Functionality 3 leaves the dashboard and becomes the last entry of the tab bar.
 */
const moved = () => ({
  dashBoard: dashBoard(),
  tabBar: [...(usual.tabBar ?? []), card(usual.dashBoard, '3') ?? { id: '' }],
});

async function openCard() {
  await offer({});
  await drawTabs(services);
  await act(() => navigationRef.navigate('Servicos' as never));
  await press('Carteirinha');
  return getCurrentRoute();
}

test('a functionality that moves to the tab bar stays open, and keeps its card until the bar is rebuilt', async () => {
  const route = await openCard();
  await offer(moved());
  // `toBe` compares identity: the very same route object shows that the open screen wasn't
  // replaced.
  expect(getCurrentRoute()).toBe(route);
  await goBack();
  // The bar contains the services, so `useTabs` adds no tab for the moved functionality, and its
  // card is still the way to it.
  await press('Carteirinha');
  expect(getCurrentRoute()?.name).toBe(route?.name);
  await offer({});
  await offer(moved());
  expect(getCurrentRoute()?.name).toBe(route?.name);

  // Unmounting drops the state in which `useTabs` keeps the chosen tabs. The next drawing chooses
  // them from the configuration in the store, where functionality 3 is already in the bar.
  await screen.unmount();
  await drawTabs(services);
  await offer(moved());
  await act(() => navigationRef.navigate('Servicos' as never));
  await screen.findByText('Financeiro');
  // `getByText` throws if two views match, so a card and a tab of this name can't both be there.
  await fireEvent.press(screen.getByText('Carteirinha'));
  expect(getRootState()?.routes.at(-1)?.name).toBe('CartaoVirtual');
  expect(screen.queryByLabelText('Voltar')).toBeNull();
});

test('a removed functionality loses its card at once, but stays open until the member leaves it', async () => {
  const route = await openCard();
  await offer({ dashBoard: dashBoard() });
  expect(getCurrentRoute()).toBe(route);
  await goBack();
  await screen.findByText('Financeiro');
  expect(screen.queryByText('Carteirinha')).toBeNull();
  // The stack's `routeNames` are the routes it can still open. A missing card alone wouldn't show
  // that the route has gone too.
  const stack = getRootState()?.routes.find(({ name }) => name === 'Servicos')?.state;
  expect(stack?.routeNames).not.toContain('CartaoVirtual');
});
