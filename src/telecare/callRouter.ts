import { type NavigationAction, type Router, StackActions, type StackNavigationState } from '@react-navigation/native';
import { holdsLiveCall, leadsToLiveCall } from '../calls/liveCalls';
import type { TelecareRoutes } from '../calls/routes';

type State = StackNavigationState<TelecareRoutes>;

const CALLS = ['IncomingCallScreen', 'CallScreen'];

/** A call opens over these: the member returns to the room, or to a rating that is half written. */
const KEPT = ['SalaEsperaTelecare', 'AvaliacaoChamada'];

interface Opening {
  name: string;
  params?: { meeting?: object };
}

const isOpening = (action: NavigationAction): action is NavigationAction & { payload: Opening } =>
  action.type === 'NAVIGATE';

/**
 * While a call goes on, only another one that the member accepts takes its place: opening the same call, a ringing one
 * or an old link changes nothing. At any other time a call gets a new screen, in the place of an earlier call's.
 */
export function callRouter<Action extends NavigationAction>(original: Router<State, Action>) {
  // The router takes every stack action, though its type names only the navigator's own.
  const { getStateForAction } = original as unknown as Router<State, NavigationAction>;
  const followOpening: typeof getStateForAction = (state, action, options) => {
    if (!isOpening(action)) return getStateForAction(state, action, options);
    const { name, params } = action.payload;
    const top = state.routes[state.index];
    if (leadsToLiveCall(top.key, params)) return state;
    if (!CALLS.includes(name)) return getStateForAction(state, action, options);
    const isAccepted = name === 'CallScreen' && params?.meeting;
    if (holdsLiveCall(top.key) && !isAccepted) return state;
    const open = KEPT.includes(top.name) ? StackActions.push : StackActions.replace;
    return getStateForAction(state, open(name, params), options);
  };
  return { getStateForAction: followOpening };
}
