import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { show } from '../alert';
import type { RouteArguments } from '../navigation/routes';
import { dispatch, getRootState } from '../navigation/service';

type State = NavigationState | PartialState<NavigationState>;

/** Every mounted navigator, each before those inside it. */
const navigatorsOf = (state: State | undefined): State[] =>
  state ? [state, ...state.routes.flatMap((route) => navigatorsOf(route.state))] : [];

/**
 * Opens a route from another tab, which the operator may not offer at all. Of several that hold it, its own tab comes
 * first, then the services tab.
 */
export function openStack(...[name, params]: RouteArguments): void {
  const holders = navigatorsOf(getRootState()).filter(({ routeNames }) => routeNames?.includes(name));
  const holder = holders.find(({ routeNames }) => routeNames?.includes('Servicos')) ?? holders[0];
  if (holder) dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target: holder.key });
  else show({ title: 'Atenção', message: 'Funcionalidade indisponível' });
}
