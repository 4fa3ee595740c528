// For tests that open a functionality from the tabs, as a member does.

import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { closeAlert } from '../../core/alert';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import { renderizadorFuncionalidade } from '../../core/functionalities/open';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { Alert, SimpleListActionModal } from '../../ui/overlays';
import { draw } from '../../ui/testing';
import { Routes } from '.';
// The tabs load these when they open. Imported here, so that compiling them doesn't count as time of a test.
import '../../dashboard';
import '../../home/RiruVivStack';
import '../../notifications/inbox/InboxStack';
import '../../profile/PerfilStackScreen';

const metrics = { frame: { x: 0, y: 0, width: 400, height: 860 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

/** The names of the files that were shared. */
export const shared: string[] = [];

let token = '';

/**
 * Draws the tabs for a member and waits until their calls have ended. The home feed is empty unless `slots` is set,
 * because its boxes call the same routes as the functionalities.
 */
export async function drawTabs(services: Services, login = 'marina', { slots = false } = {}) {
  if (!slots) store.dispatch(updateConfigSuccess({ ...getConfigurador(store.getState()), home: undefined }));
  services.reset();
  shared.length = 0;
  Object.assign(navigator, {
    canShare: () => true,
    share: async ({ files }: { files: File[] }) => shared.push(files[0].name),
  });
  const member = services.signIn(login);
  token = member.token;
  for (const action of [closeAlert(), setLogoutSuccess(), setLoginSuccess(member)]) store.dispatch(action);
  await draw(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Routes />
      </NavigationContainer>
      <Alert />
      <SimpleListActionModal />
    </SafeAreaProvider>,
  );
  await screen.findByText('Serviços');
  await untilQuiet();
}

export const openFunctionality = (id: string, id_registro?: number) =>
  act(() => void renderizadorFuncionalidade(id, id_registro ? { id_registro } : {}));

/**
 * The payloads of the calls to a route in this test. Each test has its own session, so late calls of an earlier one
 * don't count.
 */
export const payloads = (services: Services, route: string) =>
  services
    .received(`kxHub/${route}`)
    .filter(({ headers }) => headers.authorization === token)
    .map(({ body }) => (body as { negocio: unknown }).negocio);
