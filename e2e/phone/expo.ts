import { randomUUID } from 'node:crypto';
import type { Device, Modules, NativeModule } from './device.ts';

type Listener = (value: unknown) => void;

const listenersOf = new WeakMap<object, Map<string, Set<Listener>>>();

function listeners(emitter: object, event: string): Set<Listener> {
  const events = listenersOf.get(emitter) ?? new Map<string, Set<Listener>>();
  const known = events.get(event) ?? new Set();
  listenersOf.set(emitter, events.set(event, known));
  return known;
}

export class EventEmitter {
  addListener(event: string, listener: Listener) {
    listeners(this, event).add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener) {
    listeners(this, event).delete(listener);
  }

  removeAllListeners(event: string) {
    listeners(this, event).clear();
  }

  listenerCount(event: string) {
    return listeners(this, event).size;
  }

  emit(event: string, value?: unknown) {
    for (const listener of [...listeners(this, event)]) listener(value);
  }
}

/** What each `Class(…)` of an Expo module extends. */
export class SharedObject extends EventEmitter {
  release() {}
}

/** The global `expo`, through which the libraries find their native modules and views. */
export const expoGlobal = (modules: Record<string, NativeModule>, views: Modules['views'] = {}) => ({
  modules,
  EventEmitter,
  NativeModule: EventEmitter,
  SharedObject,
  SharedRef: SharedObject,
  uuidv4: randomUUID,
  getViewConfig: (module: string) => {
    const { props = [], events = [] } = views[module] ?? {};
    return {
      validAttributes: Object.fromEntries(props.map((name) => [name, true])),
      directEventTypes: Object.fromEntries(
        events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }]),
      ),
    };
  },
});

export interface Permission {
  status: 'undetermined' | 'granted' | 'denied';
  /** What the member says when the system asks. */
  allows: boolean;
}

export const unasked = (): Permission => ({ status: 'undetermined', allows: true });

/**
 * The two functions of a permission. iOS asks only once. Android can ask again after a first refusal, and that is what
 * is played here.
 */
export function permissionFunctions({ os }: Device, permission: Permission) {
  const canAskAgain = () => os === 'android' || permission.status !== 'denied';
  const get = async () => ({
    status: permission.status,
    granted: permission.status === 'granted',
    canAskAgain: canAskAgain(),
    expires: 'never',
  });
  const request = () => {
    if (permission.status !== 'granted' && canAskAgain()) permission.status = permission.allows ? 'granted' : 'denied';
    return get();
  };
  return { get, request };
}
