import type { BuildSettings } from '../../settings/types.ts';
import type { Clock } from './clock.ts';
import type { Screen } from './screen.ts';
import type { View } from './views.ts';

export type System = 'android' | 'ios';

/** What is kept when the application's process ends. */
export interface Device {
  os: System;
  settings: BuildSettings;
  clock: Clock;
  /** Exceptions and crash reports. Any of them fails the step. */
  problems: string[];
}

/** Android draws a call in an activity of its own, beside the main one. */
export type Root = 'main' | 'incomingCall';

/** What native code can do to the running application. */
export interface Native {
  screen: Screen;
  /** An event of a React Native module, as `NativeEventEmitter` and `DeviceEventEmitter` hear it. */
  emit(event: string, ...values: unknown[]): void;
  /** An event of an Expo module. */
  emitFrom(module: string, event: string, value?: unknown): void;
  /** Starts a task that needs no screen, as Android does for what happens in the background. */
  startTask(name: string, data: object): void;
  /**
   * An error to reject with. The application has its own `Error` class, so it wouldn't recognise a plain `new Error`.
   */
  error(code: string, message?: string): Error;
  uptime(): number;
  isRootOpen(name: Root): boolean;
  isRootInFront(name: Root): boolean;
  /** Starts a root, as an activity of the generated phone projects does, or brings it to the front. */
  showRoot(name?: Root): void;
  closeRoot(name: Root): void;
}

export type NativeModule = Record<string, unknown>;

/**
 * What a native view does by itself at each change. `before` is missing when it comes into sight, and `now` when it leaves
 * it. `around` has all views in sight.
 */
type Sight = (now: View | undefined, before: View | undefined, around: View[]) => unknown;

export interface Modules {
  /** By the name that the library gives to `TurboModuleRegistry` or `NativeModules`. */
  turbo?: Record<string, NativeModule>;
  /** By the `Name(…)` of the module's definition. */
  expo?: Record<string, NativeModule>;
  /** The views of Expo modules, by the module's name. Only the properties and events named here reach them. */
  views?: Record<string, { props: string[]; events: string[] }>;
  /** The views of React Native's libraries that do something by themselves, by their names on screen. */
  sights?: Record<string, Sight>;
}

/** The native side of one library. It is made anew at each start of the application. */
export type Fake = (device: Device, native: Native) => Modules;

/** State that outlives a restart, one for each device. A step may read and change it. */
export function kept<State>(create: () => State): (device: Device) => State {
  const states = new WeakMap<Device, State>();
  return (device) => {
    const state = states.get(device) ?? create();
    states.set(device, state);
    return state;
  };
}

/** Functions that do nothing. Their calls are still recorded for `phone.asked`. */
export const silent = (...names: string[]): NativeModule =>
  Object.fromEntries(names.map((name) => [name, () => undefined]));

export const silentAsync = (...names: string[]): NativeModule =>
  Object.fromEntries(names.map((name) => [name, async () => undefined]));

export const constants = (values: object): NativeModule => ({ getConstants: () => values });

/** The functions that every React Native module with events needs. */
export const sendsEvents = silent('addListener', 'removeListeners');
