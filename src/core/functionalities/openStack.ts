import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { show } from '../alert';
import { showFirstScreen } from '../navigation/lazyStack';
import type { RouteArguments } from '../navigation/routes';
import { dispatch, getRootState } from '../navigation/service';

type State = NavigationState | PartialState<NavigationState>;

/** Every mounted navigator, each before those inside it. */
const navigatorsOf = (state: State | undefined): State[] =>
  state ? [state, ...state.routes.flatMap((route) => navigatorsOf(route.state))] : [];

/** The navigators that the member is in, the innermost first. */
const focusedOf = (state: State | undefined): State[] =>
  state ? [...focusedOf(state.routes[state.index ?? 0]?.state), state] : [];

const holds = (name: string) => (state: State) => state.routeNames?.includes(name);

/**
 * Opens a route that the operator may not offer at all. Of several navigators that hold it, one that the member is in
 * comes first, then the services tab.
 */
export function openStack(...[name, params]: RouteArguments): void {
  const root = getRootState();
  const all = navigatorsOf(root);
  const holder = [...focusedOf(root), ...all.filter(holds('Servicos')), ...all].find(holds(name));
  // Another record replaces the one that is open, and whatever was opened over it.
  const inner = params && 'screen' in params ? { ...params, pop: true } : params;
  if (holder) dispatch({ ...CommonActions.navigate(name, inner, { pop: true }), target: holder.key });
  else show({ title: 'Atenção', message: 'Funcionalidade indisponível' });
}

/** For a link that promises the functionality's list, where the member may have left a record open. */
export function openList(...route: RouteArguments): void {
  openStack(...route);
  const shown = focusedOf(getRootState()).map(({ routes, index = 0 }) => routes[index]);
  const [name, params] = route;
  const key = shown.find((opened) => opened.name === name)?.key;
  if (key) showFirstScreen(key, params);
}
