import { type NavigationAction, type Router, StackActions, type StackNavigationState } from '@react-navigation/native';
import { holdsLiveCall, leadsToLiveCall } from '../calls/liveCalls';
import type { TelecareRoutes } from '../calls/routes';
import { callScreens } from '../core/navigation/roots';

type State = StackNavigationState<TelecareRoutes>;

/** A call opens over these screens instead of replacing them, so that the member can return to them. */
const KEPT = ['SalaEsperaTelecare', 'AvaliacaoChamada'];

interface Opening {
  name: string;
  params?: { meeting?: object };
}

const isOpening = (action: NavigationAction): action is NavigationAction & { payload: Opening } =>
  action.type === 'NAVIGATE';

/**
 * Decides what opening a call does. While a call goes on, only another one that the member has accepted replaces it;
 * its own notification, a ringing call or an old link change nothing. At other times the new call's screen replaces
 * that of the last call.
 */
export function callRouter<Action extends NavigationAction>(original: Router<State, Action>) {
  // The cast is safe: the router accepts every stack action, though its type only has the navigator's own.
  const { getStateForAction } = original as unknown as Router<State, NavigationAction>;
  const followOpening: typeof getStateForAction = (state, action, options) => {
    if (!isOpening(action)) return getStateForAction(state, action, options);
    const { name, params } = action.payload;
    const top = state.routes[state.index];
    if (leadsToLiveCall(params, top.key)) return state;
    if (!callScreens.includes(name)) return getStateForAction(state, action, options);
    const isAccepted = name === 'CallScreen' && params?.meeting;
    if (holdsLiveCall(top.key) && !isAccepted) return state;
    const open = KEPT.includes(top.name) ? StackActions.push : StackActions.replace;
    return getStateForAction(state, open(name, params), options);
  };
  return { getStateForAction: followOpening };
}
