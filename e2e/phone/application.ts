import { inspect } from 'node:util';
import { runInContext, type Script } from 'node:vm';
import { constants, type Device, type Fake, type Modules, type Native, type NativeModule } from './device.ts';
import { createEngine } from './engine.ts';
import { EventEmitter, expoGlobal } from './expo.ts';
import { createRoots } from './roots.ts';
import { Screen } from './screen.ts';
import { followSights } from './sights.ts';
import type { Switchboard } from './switchboard.ts';

/** What is installed on a phone. */
export interface Installation {
  bundle: Script;
  fakes: Fake[];
  /** The names of the native views and modules that the phone's project has. */
  registered: Set<string>;
}

/** One life of the application's process. */
export interface Application extends Native {
  /** Runs a line of script among the application's globals. */
  evaluate(script: string): unknown;
}

type CallableModules = Record<string, () => Pick<Native, 'emit'>>;

/** What React Native's own native part gives to a script before it runs. */
const runtimeGlobals = ({ problems }: Device, callable: CallableModules, hasView: (name: string) => boolean) => ({
  RN$Bridgeless: true,
  RN$useAlwaysAvailableJSErrorHandling: true,
  RN$registerCallableModule: (name: string, find: CallableModules[string]) => {
    callable[name] = find;
  },
  RN$isRuntimeReady: () => true,
  RN$hasHandledFatalException: () => false,
  RN$inExceptionHandler: () => false,
  RN$notifyOfFatalException: () => undefined,
  RN$registerExceptionListener: () => undefined,
  // Uncaught errors and console.error both end here, and are thrown no further.
  RN$handleException: (error: unknown) => {
    problems.push(`Exception: ${inspect(error)}`);
    return true;
  },
  nativeLoggingHook: (line: string) => process.env.PHONE_LOG && console.log(line),
  __nativeComponentRegistry__hasComponent: hasView,
});

const mapValues = (modules: Modules['expo'], complete: (module: NativeModule) => NativeModule) =>
  Object.fromEntries(Object.entries(modules ?? {}).map(([name, module]) => [name, complete(module)]));

function createModules(fakes: Fake[], device: Device, native: Native) {
  const all = fakes.map((fake) => fake(device, native));
  const merged = <Kind extends keyof Modules>(kind: Kind): Modules[Kind] =>
    Object.assign({}, ...all.map((modules) => modules[kind]));
  return {
    turbo: mapValues(merged('turbo'), (module) => ({ ...constants({}), ...module })),
    expo: mapValues(merged('expo'), (module) => Object.assign(new EventEmitter(), { ViewPrototypes: {} }, module)),
    views: merged('views'),
    sights: merged('sights'),
  };
}

/** Runs the bundle in a new engine. */
export function launch(
  { bundle, fakes, registered }: Installation,
  device: Device,
  switchboard: Switchboard,
): Application {
  const engine = createEngine(device);
  // An Expo module's view is named after the module, as "ViewManagerAdapter_ExpoVideo_VideoView".
  const hasView = (name: string) => registered.has(name.replace(/^ViewManagerAdapter_([^_]+).*/, '$1'));
  const screen = new Screen(device, (name) => {
    if (!hasView(name)) device.problems.push(`The phone has no view ${name}.`);
    // Once hidden under another, a native modal leaves an empty sheet on iOS, which takes every touch.
    if (device.os === 'ios' && name.endsWith('ModalHostView')) device.problems.push('iOS gets a native modal.');
  });
  const callable: CallableModules = {};
  const began = device.clock.now;
  const emit: Native['emit'] = (event, ...values) => {
    if (event === 'appStateDidChange') screen.isAway = Object(values[0]).app_state === 'background';
    callable.RCTDeviceEventEmitter().emit(event, ...values);
  };
  const native: Native = {
    ...createRoots(engine, screen, emit),
    screen,
    emit,
    emitFrom: (module, event, value) => engine.expo.modules[module].emit(event, value),
    startTask: (name, data) => engine.RN$AppRegistry.startHeadlessTask(1, name, data),
    error: (code, message = code) => Object.assign(runInContext('Error', engine)(message), { code }),
    uptime: () => device.clock.now - began,
  };
  const { turbo, expo, views, sights } = createModules(fakes, device, native);
  followSights(screen, sights ?? {});

  Object.assign(engine, runtimeGlobals(device, callable, hasView), device.clock.globals(native.uptime), {
    nativePerformanceNow: native.uptime,
    nativeFabricUIManager: screen.manager(),
    nativeModuleProxy: switchboard.connect(turbo),
    expo: expoGlobal(switchboard.connect(expo), views),
    // Steps press a control as soon as it is there.
    answersAtOnce: true,
  });
  bundle.runInContext(engine);
  return {
    ...native,
    evaluate: (script) => runInContext(script, engine),
  };
}
