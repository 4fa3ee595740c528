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
import { isRoomOpen } from '../calls/rooms';
import { closePlace, returnTo } from '../core/navigation/places';
import { callActivity } from '../platform/callActivity';
import { callWay } from '../platform/callWay';

type Navigation = NavigationProp<ParamListBase>;

const LOCK = 'BiometricValidation';
const TABS = 'TabInicial';
/** Where the member may have been when the phone rang: a form would lose the entries, and a waiting room the start. */
const KEPT = ['TemplateSolicitacaoStack', 'TemplatePesquisaStack', 'SalaEsperaTelecare'];

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent<Navigation | undefined>();
  return parent ? rootOf(parent) : navigation;
}

/** Whether this is the root of an incoming call. It consists only of the call's stack, and has no tabs. */
const isCallRoot = (root: Navigation) => root.getState().routeNames.includes('IncomingCallScreen');

/** The screen to return to after a call if nothing is kept below it: the lock, an open invitation, or the tabs. */
function findHome({ routeNames, routes }: NavigationState): string {
  if (routeNames.includes(LOCK)) return LOCK;
  const isAtInvitation = routes[0]?.name === routeNames[0] && !routes.some(({ name }) => name === TABS);
  return isAtInvitation ? routeNames[0] : TABS;
}

/** Leads back to what is kept below the call, or else home. */
function toTabs(navigation: Navigation) {
  const { routes, index } = navigation.getState();
  if (returnTo(KEPT, routes[index].key)) return;
  const root = rootOf(navigation);
  if (isCallRoot(root)) return callActivity.close(isRoomOpen());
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
    }),
    [navigation],
  );
}
