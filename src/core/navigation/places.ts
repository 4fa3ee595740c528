import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import { findContainer } from './roots';
import { navigationRef, runOnce, watchNavigation } from './service';

// Opens and closes screens wherever they are in the navigation. The screen that the member sees stays in front.

/** A navigator around a route, and the index of its own route that leads there. */
interface Level {
  state: NavigationState;
  index: number;
}

type Container = ReturnType<typeof findContainer>;

const hasState = (state?: object): state is NavigationState => state !== undefined && 'routeNames' in state;

/** The navigators around a route, the outermost first. Empty if the route has closed. */
function findLevels(state: NavigationState, key: string): Level[] {
  for (const [index, route] of state.routes.entries()) {
    if (route.key === key) return [{ state, index }];
    const inner = hasState(route.state) ? findLevels(route.state, key) : [];
    if (inner.length > 0) return [{ state, index }, ...inner];
  }
  return [];
}

function findPlace(key: string): { container: Container; levels: Level[] } {
  const container = findContainer((state) => findLevels(state, key).length > 0);
  const state = container?.getRootState();
  return { container, levels: state ? findLevels(state, key) : [] };
}

const areFocused = (container: Container, levels: Level[]) =>
  container === navigationRef.current && levels.every(({ state, index }) => state.index === index);

/** Whether this screen is in front. */
export function isInFront(key: string): boolean {
  const { container, levels } = findPlace(key);
  return levels.length > 0 && areFocused(container, levels);
}

/** Whether this screen is open in the root that another one covers. */
export function isInCoveredRoot(key: string): boolean {
  const { container } = findPlace(key);
  return container !== undefined && container !== navigationRef.current;
}

/** Whether this screen closes if the member returns to a route with one of these names. */
export const liesOver = (key: string, names: string[]) =>
  findPlace(key).levels.some(
    ({ state: { type, routes }, index }) =>
      type === 'stack' && routes.slice(0, index).some(({ name }) => names.includes(name)),
  );

const holds = ({ name, state }: NavigationState['routes'][number], names: string[]): boolean =>
  names.includes(name) || (hasState(state) && state.routes.some((route) => holds(route, names)));

/** Whether a screen with this name is open, in either root. */
export const isAnywhere = (name: string) =>
  findContainer(({ routes }) => routes.some((route) => holds(route, [name]))) !== undefined;

/**
 * Closes the screen and all below it, down to the nearest route that is or contains one with these names. Gives false if
 * there is none.
 */
export function returnTo(names: string[], key: string): boolean {
  const { container, levels } = findPlace(key);
  const found = levels.flatMap(({ state, index }) => {
    const route = state.type === 'stack' && state.routes.slice(0, index).findLast((below) => holds(below, names));
    return route ? { route, target: state.key } : [];
  });
  const nearest = found.at(-1);
  if (!nearest) return false;
  const { route, target } = nearest;
  // `source` is where the search for the name begins: the route on top may have the same one.
  container?.dispatch({ ...StackActions.popTo(route.name, undefined, { merge: true }), source: route.key, target });
  return true;
}

/** The route with this name that contains the screen. */
export const findRouteAround = (key: string, name?: string) =>
  findPlace(key)
    .levels.map(({ state, index }) => state.routes[index])
    .find((route) => route.name === name);

const namesOf = (state?: object): string[] =>
  hasState(state) ? [state.routes[state.index].name, ...namesOf(state.routes[state.index].state)] : [];

/** Whether the member is on a screen, or in a stack, with one of these names. */
const isIn = (names: string[]) => namesOf(navigationRef.current?.getRootState()).some((name) => names.includes(name));

const closedKeys = new Set<string>();

const CLOSED_HERE = Symbol('closed here');

/** Whether this file is closing the screen, and not the member by a way back. */
export const isClosedFromElsewhere = (action: NavigationAction) => CLOSED_HERE in action;

type NewRoute = Pick<NavigationState['routes'][number], 'name' | 'params'>;

function resetTo(
  container: Container,
  { key, routes }: NavigationState,
  next: Parameters<typeof CommonActions.reset>[0],
) {
  const action = { ...CommonActions.reset(next), target: key, [CLOSED_HERE]: true };
  container?.dispatch(action);
  for (const route of routes) if (findPlace(route.key).levels.length === 0) closedKeys.add(route.key);
}

const setRoutes = (container: Container, state: NavigationState, routes: NewRoute[]) =>
  resetTo(container, state, { ...state, routes, index: routes.length - 1 });

/** With `stale` the stack adds the parameters that its first screen always has. */
const showFirst = (container: Container, state: NavigationState) =>
  resetTo(container, state, { stale: true, routes: [{ name: state.routeNames[0] }] });

/** Closes screens again that a browser's back button has brought back. Otherwise the member could send twice. */
export const keepClosed = () =>
  watchNavigation(() => {
    for (const key of closedKeys) closePlace(key);
  });

/**
 * What closes: only the screen; the screen and all below it in its stack; or the screen and those below it, down to the
 * lowest with one of these names.
 */
export type Closing = 'screen' | 'steps' | string[];

function findFirst({ state, index }: Level, closing: Closing) {
  if (closing === 'screen') return index;
  const first = state.routes.findIndex(({ name }) => closing === 'steps' || closing.includes(name));
  return first < 0 ? index : Math.min(first, index);
}

/** If the stack would be empty it closes too. If it can't close, as in a tab, it returns to its first screen. */
function closeIn(container: Container, levels: Level[], closing: Closing) {
  const level = levels[levels.length - 1];
  const { state, index } = level;
  const kept = state.routes.filter((_, at) => at > index || at < findFirst(level, closing));
  if (kept.length > 0) return setRoutes(container, state, kept);
  const around = levels.slice(0, -1);
  if (around.at(-1)?.state.type === 'stack') return closeIn(container, around, 'screen');
  showFirst(container, state);
}

/** Closes a screen, or the steps of its flow, wherever it is. A tab returns to its first screen. */
export function closePlace(key: string, closing: Closing = 'screen') {
  const { container, levels } = findPlace(key);
  const level = levels.at(-1);
  if (!level) return;
  if (level.state.type === 'stack') return closeIn(container, levels, closing);
  const inner = level.state.routes[level.index].state;
  if (hasState(inner)) showFirst(container, inner);
}

export interface Result {
  name: string;
  params?: object;
  /** The screens that the result replaces. If unset, it opens over the screen that it belongs to. */
  closes?: Closing;
}

/**
 * Opens a screen's result over it or in its place. If the member has opened something over the screen meanwhile, the
 * result opens below that, or not at all if that is impossible.
 */
export function openResult(key: string, { name, params, closes }: Result) {
  const { container, levels } = findPlace(key);
  const at = levels.findLastIndex(({ state }) => state.routeNames.includes(name));
  const wasInFront = areFocused(container, levels);
  // A result can replace the whole stack if it opens in the navigator directly around it, but not farther out.
  const isNear = at >= 0 && at >= levels.length - 2;
  const { state, index } = levels[at] ?? {};
  const isOnTop = index === state?.routes.length - 1;
  const wouldCover = !wasInFront && isOnTop && areFocused(container, levels.slice(0, at));
  if (closes && levels.length > 0 && (!isNear || wouldCover)) closeIn(container, levels, closes);
  if (!state || wouldCover) return;
  if (!isNear)
    return void (wasInFront && container?.dispatch({ ...StackActions.push(name, params), target: state.key }));

  const isOwn = at === levels.length - 1;
  const below = closes ? findFirst(levels[at], isOwn ? closes : 'screen') : index + 1;
  setRoutes(container, state, [...state.routes.slice(0, below), { name, params }, ...state.routes.slice(index + 1)]);
}

const isFirst = ({ routes, routeNames }: NavigationState) => routes[0].name === routeNames[0];

/** The keys of all routes with one of these names, except a route that contains the `kept` one. */
function findKeys(state: NavigationState, names: string[], kept?: string): string[] {
  return state.routes.flatMap((route) => {
    const inner = hasState(route.state) ? route.state : undefined;
    if (!names.includes(route.name)) return inner ? findKeys(inner, names, kept) : [];
    const isKept = kept !== undefined && inner !== undefined && findLevels(inner, kept).length > 0;
    // A tab can't close. If it is on its first screen, there is nothing to close in it.
    const isIdle = state.type !== 'stack' && (!inner || (inner.routes.length === 1 && isFirst(inner)));
    return isKept || isIdle ? [] : [route.key];
  });
}

/**
 * Closes every screen or stack with one of these names, wherever it is, except the one around the `kept` route. Gives
 * false if one stays open because it is sending.
 */
export function closeRoutes(names: string[], kept?: string): boolean {
  const remaining = () => {
    const state = findContainer((root) => findKeys(root, names, kept).length > 0)?.getRootState();
    return state ? findKeys(state, names, kept) : [];
  };
  for (const key of remaining()) closePlace(key);
  return remaining().length === 0;
}

/** Like `closeRoutes`, but waits until the member has left these screens. */
export const closeOnceLeft = (names: string[]) =>
  void runOnce(
    () => closeRoutes(names),
    () => !isIn(names),
  );
