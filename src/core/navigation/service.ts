import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { noteChange } from '../../platform/touch/settled';
import { pause } from '../helpers/pause';
import type { RouteArguments } from './routes';

// Navigation for code outside screens. It always acts on the root in front.

const READY_CHECK_MS = 25;

export const navigationRef = createNavigationContainerRef();

const watchers = new Set<() => void>();

export function tellWatchers() {
  noteChange();
  for (const watcher of [...watchers]) watcher();
}

// Added here, before any container exists: only then does the listener hear all containers, and not just the present
// one.
navigationRef.addListener('state', tellWatchers);

/**
 * Calls `watcher` after every navigation, and whenever another root comes to the front. The returned function ends
 * this.
 */
export function watchNavigation(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Runs once: now, or after the first navigation at which `isTime` gives true. The returned function cancels this. */
export function runOnce(run: () => void, isTime: () => boolean): () => void {
  const stop = watchNavigation(runIfTime);
  function runIfTime() {
    if (!isTime()) return;
    stop();
    run();
  }
  runIfTime();
  return stop;
}

/** The state of the root navigator. Undefined until a container is ready. */
export const getRootState = (): NavigationState | undefined =>
  navigationRef.isReady() ? navigationRef.getRootState() : undefined;

const isReady = () => getRootState() !== undefined;

export function dispatch(action: NavigationAction): void {
  if (isReady()) navigationRef.dispatch(action);
}

/** Only for routes whose names come from an operator's configuration. Open all others by `navigate`. */
export const navigateByName = (name: string, params?: object) =>
  dispatch(CommonActions.navigate(name, params, { pop: true }));

/** Opens a route. If its stack already contains it, the stack returns to it. */
export const navigate = (...[name, params]: RouteArguments) => navigateByName(name, params);

/** @public */
export const replace = (...[name, params]: RouteArguments) => dispatch(StackActions.replace(name, params));

/** Replaces the whole navigation state. */
export function reset(state: PartialState<NavigationState>): void {
  if (isReady()) navigationRef.resetRoot(state);
}

/** The focused route; nothing while no container is ready. */
export const getCurrentRoute = () => (isReady() ? navigationRef.getCurrentRoute() : undefined);

/** Waits as long as necessary, because a call can be answered long before the first screen exists. */
export async function untilNavigationIsReady(): Promise<void> {
  while (!isReady()) await pause(READY_CHECK_MS);
}

export async function handleNavigation(...route: RouteArguments): Promise<void> {
  await untilNavigationIsReady();
  navigate(...route);
}

/** Opens the satisfaction survey with this id. */
export const navigateToTemplatePesquisa = (idRegistro: unknown) =>
  navigate('TemplatePesquisaStack', { screen: 'LoadConfig', params: { idRegistro } });
