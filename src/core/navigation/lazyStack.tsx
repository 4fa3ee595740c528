import { CommonActions, type NavigationState, type PartialState, StackActions } from '@react-navigation/native';
import { type ComponentType, useEffect, useRef } from 'react';
import { lazyScreen } from './lazyScreen';
import type { ScreenName } from './screens';
import { dispatch, getRootState } from './service';

type State = NavigationState | PartialState<NavigationState>;

interface StackProps {
  /** Each opening gives a new `params` object, even if the stack is open already. */
  route?: { key: string; params?: object };
}

/** The state of the navigator inside a route. */
function findInnerState(state: State | undefined, routeKey: string): State | undefined {
  for (const route of state?.routes ?? []) {
    const found = route.key === routeKey ? route.state : findInnerState(route.state, routeKey);
    if (found) return found;
  }
}

/**
 * Closes everything over a stack's first screen. If the stack began on another screen, its first one opens with
 * `params`.
 */
export function showFirstScreen(routeKey: string, params?: object) {
  const stack = findInnerState(getRootState(), routeKey);
  const name = stack?.routeNames?.[0];
  if (!name) return;
  const target = stack.key;
  if (stack.routes[0].name !== name) dispatch({ ...CommonActions.reset({ routes: [{ name, params }] }), target });
  else if (stack.routes.length > 1) dispatch({ ...StackActions.popToTop(), target });
}

/** Whether a stack was opened on one of its screens, such as that of a record. */
export const namesScreen = (opening: object = {}) => 'screen' in opening;
/** A notification that isn't about a record has these fields too, but empty. */
const namesRecord = ({ idr, id_registro }: { idr?: unknown; id_registro?: unknown } = {}) =>
  Boolean(idr || id_registro);

/**
 * The stack of a functionality. If it is opened again it stays as it is, since the member may be filling something in.
 * It returns to its first screen only if it was last opened on a record, or if the new record has no screen of its own.
 */
export function lazyStack(name: ScreenName): ComponentType<object> {
  const Stack = lazyScreen(name);
  // biome-ignore lint/correctness/noComponentHookFactories: made once, for the table of functionalities.
  return function LazyStack(props: StackProps) {
    const { key, params } = props.route ?? {};
    const previous = useRef(params);

    useEffect(() => {
      const before = previous.current;
      previous.current = params;
      if (!key || params === before || namesScreen(params)) return;
      if (namesScreen(before) || namesRecord(params)) showFirstScreen(key, params);
    }, [key, params]);

    return <Stack {...props} />;
  };
}
