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
import { callActivity } from '../platform/callActivity';
import { callWay } from '../platform/callWay';

type Navigation = NavigationProp<ParamListBase>;

const LOCK = 'BiometricValidation';
const TABS = 'TabInicial';
/** A request or a survey that was being filled in when the phone rang. Closed, it is lost. */
const FORMS = ['TemplateSolicitacaoStack', 'TemplatePesquisaStack'];

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent<Navigation | undefined>();
  return parent ? rootOf(parent) : navigation;
}

/** The root of an incoming call is the call stack itself: it has no tabs. */
const isCallRoot = (root: Navigation) => root.getState().routeNames.includes('IncomingCallScreen');

/** A call may have come over the lock or an invitation, which still stand in front of the tabs. */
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

const back = (navigation: Navigation) => (navigation.canGoBack() ? navigation.goBack() : toTabs(navigation));

function reopenStack(navigation: Navigation, screen: string, params?: object) {
  const root = rootOf(navigation);
  root.dispatch(
    isCallRoot(root)
      ? CommonActions.reset({ routes: [{ name: screen, params }] })
      : StackActions.replace('TelecareStack', { screen, params }),
  );
}

/** On Android a call can open the application, which then ends with it. */
export const openedTheApplication = (appAberto?: boolean) => callWay() === 'android' && !appAberto;

interface Call {
  origem?: number;
  appAberto?: boolean;
}

/** The ways out of a screen of a call or of the queue, in whichever root it stands. None leads past the lock. */
export function useLeave() {
  const navigation = useNavigation<Navigation>();
  return useMemo(
    () => ({
      toTabs: () => toTabs(navigation),
      back: () => back(navigation),
      exit: () => (mayExit() ? void ExitApp.exitApp() : toTabs(navigation)),
      /** Closes an application that the call has opened; any other goes to the tabs, or back. */
      afterCall: ({ origem, appAberto }: Call, otherwise: 'toTabs' | 'back' = 'toTabs') => {
        const exits = origem === EnumMeetingOrigem.chamada && openedTheApplication(appAberto) && mayExit();
        if (exits) void ExitApp.forceCloseApp();
        else (otherwise === 'back' ? back : toTabs)(navigation);
      },
      /** Puts a new call stack, opened on this screen, in the place of this one. */
      reopenStack: <Name extends keyof TelecareRoutes>(screen: Name, params: TelecareRoutes[Name]) =>
        reopenStack(navigation, screen, params),
    }),
    [navigation],
  );
}
