import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { ExitApp, mayExit } from '../calls/ExitApp';
import { EnumMeetingOrigem } from '../calls/meeting';
import type { TelecareRoutes } from '../calls/routes';
import { closePlace } from '../core/navigation/places';
import { callActivity } from '../platform/callActivity';
import { callWay } from '../platform/callWay';

type Navigation = NavigationProp<ParamListBase>;

const LOCK = 'BiometricValidation';
const TABS = 'TabInicial';
/** Forms that the member may have been filling in when the phone rang. Closing them would lose the entries. */
const FORMS = ['TemplateSolicitacaoStack', 'TemplatePesquisaStack'];

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent<Navigation | undefined>();
  return parent ? rootOf(parent) : navigation;
}

/** Whether this is the root of an incoming call. It consists only of the call's stack, and has no tabs. */
const isCallRoot = (root: Navigation) => root.getState().routeNames.includes('IncomingCallScreen');

/**
 * The screen to return to after a call: the lock, an open invitation, a form with the member's entries, or the tabs.
 */
function findHome({ routeNames, routes }: NavigationState): string {
  if (routeNames.includes(LOCK)) return LOCK;
  const isAtInvitation = routes[0]?.name === routeNames[0] && !routes.some(({ name }) => name === TABS);
  const form = routes.findLast(({ name }) => FORMS.includes(name));
  return (isAtInvitation && routeNames[0]) || form?.name || TABS;
}

function toTabs(navigation: Navigation) {
  const root = rootOf(navigation);
  if (isCallRoot(root)) return callActivity.close();
  const state = root.getState();
  const name = findHome(state);
  const liesBelow = state.routes.some((route) => route.name === name);
  root.dispatch(
    liesBelow ? StackActions.popTo(name, undefined, { merge: true }) : CommonActions.reset({ routes: [{ name }] }),
  );
}

function back(navigation: Navigation) {
  // A second tap would close what lies below, such as a form with the member's entries.
  if (!navigation.isFocused()) return;
  if (navigation.canGoBack()) navigation.goBack();
  else toTabs(navigation);
}

function reopenStack(navigation: Navigation, screen: string, params?: object) {
  const root = rootOf(navigation);
  root.dispatch(
    isCallRoot(root)
      ? CommonActions.reset({ routes: [{ name: screen, params }] })
      : StackActions.replace('TelecareStack', { screen, params }),
  );
}

/**
 * Whether the call has opened the application. That happens only on Android; the application then closes with the call.
 */
export const openedTheApplication = (appAberto?: boolean) => callWay() === 'android' && !appAberto;

interface Call {
  origem?: number;
  appAberto?: boolean;
}

/**
 * The ways to leave a screen of a call or of the queue, in either root. If the session is locked, they lead to the
 * lock.
 */
export function useLeave() {
  const navigation = useNavigation<Navigation>();
  return useMemo(
    () => ({
      toTabs: () => toTabs(navigation),
      back: () => back(navigation),
      /** Closes the screen with this key, which is the caller's own, even if another one covers it. */
      close: (key: string) => (navigation.isFocused() ? back(navigation) : closePlace(key)),
      exit: () => (mayExit() ? void ExitApp.exitApp() : toTabs(navigation)),
      /** Closes the application if the call has opened it. Otherwise goes to the tabs, or back. */
      afterCall: ({ origem, appAberto }: Call, otherwise: 'toTabs' | 'back' = 'toTabs') => {
        const exits = origem === EnumMeetingOrigem.chamada && openedTheApplication(appAberto) && mayExit();
        if (exits) void ExitApp.forceCloseApp();
        else (otherwise === 'back' ? back : toTabs)(navigation);
      },
      /** Replaces the call's stack by a new one that begins with this screen. */
      reopenStack: <Name extends keyof TelecareRoutes>(screen: Name, params: TelecareRoutes[Name]) =>
        reopenStack(navigation, screen, params),
    }),
    [navigation],
  );
}
