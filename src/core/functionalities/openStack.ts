import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { show } from '../alert';
import { showFirstScreen } from '../navigation/lazyStack';
import type { RouteArguments } from '../navigation/routes';
import { dispatch, getRootState } from '../navigation/service';

type State = NavigationState | PartialState<NavigationState>;

/** All mounted navigators, outer before inner ones. */
const navigatorsOf = (state: State | undefined): State[] =>
  state ? [state, ...state.routes.flatMap((route) => navigatorsOf(route.state))] : [];

/** The navigators around the screen that the member sees, the innermost first. */
const focusedOf = (state: State | undefined): State[] =>
  state ? [...focusedOf(state.routes[state.index ?? 0]?.state), state] : [];

const holds = (name: string) => (state: State) => state.routeNames?.includes(name);

/** These are also screens of the profile, which isn't open yet if it stands on a card or behind the avatar. */
const isInProfile = (name?: string) => name === 'MeusProtocolos' || name === 'PINSS' || name === 'TrocarSenha';

/** Whether this route can open: a mounted navigator has it, or the profile. */
export const hasRoute = (name: string): boolean =>
  navigatorsOf(getRootState()).some(holds(name)) || (isInProfile(name) && hasRoute('MeuPerfil'));

/**
 * Opens a route, and gives false if no mounted navigator has it. If several have it, the one around the present screen is
 * preferred, then the services tab.
 */
export function openRoute(name?: string, params?: object): boolean {
  const root = getRootState();
  const all = navigatorsOf(root);
  const holder = name && [...focusedOf(root), ...all.filter(holds('Servicos')), ...all].find(holds(name));
  if (!holder) return isInProfile(name) && openRoute('MeuPerfil', { screen: name, params, initial: false });
  // With `pop`, another record replaces the open one and closes what lies over it. Below a record in a tab comes the tab's
  // first screen: otherwise a tab that wasn't open yet would have no way back from the record.
  const below = holder.type === 'tab' && { initial: false };
  const inner = params && 'screen' in params ? { ...params, pop: true, ...below } : params;
  dispatch({ ...CommonActions.navigate(name, inner, { pop: true }), target: holder.key });
  return true;
}

/** Opens a route, or shows an alert if the operator doesn't offer it. */
export function openStack(...[name, params]: RouteArguments): void {
  if (!openRoute(name, params)) show({ title: 'Atenção', message: 'Funcionalidade indisponível' });
}

/** Opens a functionality on its list, even if the member had left it on a record. */
export function openList(...route: RouteArguments): void {
  openStack(...route);
  const shown = focusedOf(getRootState()).map(({ routes, index = 0 }) => routes[index]);
  const [name, params] = route;
  const key = shown.find((opened) => opened.name === name)?.key;
  if (key) showFirstScreen(key, params);
}
