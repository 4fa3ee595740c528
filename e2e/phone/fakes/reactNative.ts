/*
 * Supplies the constants and functions that React Native looks up in its native modules, chosen by
 * the system where the two differ. Much of it is silent or fixed, but idle callbacks and the time
 * origin follow the device's clock, so they move with it rather than with real time.
 */
import { constants, type Fake, sendsEvents, silent } from '../device.ts';
import { size } from '../views.ts';

/**
 * Android's density is 160 dpi at scale 1, so scale 2 goes with 320.
 */
const display = { ...size, scale: 2, fontScale: 1, densityDpi: 320 };
const reactNativeVersion = { major: 0, minor: 88, patch: 2 };
const platforms = {
  android: { Version: 35, Release: '15', reactNativeVersion },
  ios: { osVersion: '18.0', interfaceIdiom: 'phone', reactNativeVersion },
};
const scripts = { android: 'assets://index.android.bundle', ios: 'file:///app/main.jsbundle' };

/**
 * These native functions answer through a callback instead of a return value, and each name gets
 * one that passes false.
 */
const answersNo = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, (answer: (isOn: boolean) => void) => answer(false)]));

/** What the renderer hands over for a view. */
interface Fiber {
  tag: number;
  return: Fiber | null;
}
const HOST_COMPONENT = 5;

/** The modules that React Native itself starts with. */
export const fake: Fake = ({ os, clock }, { uptime }) => ({
  turbo: {
    PlatformConstants: constants(platforms[os]),
    DeviceInfo: constants({ Dimensions: { window: display, screen: display }, isEdgeToEdge: true }),
    SourceCode: constants({ scriptURL: scripts[os] }),
    I18nManager: constants({ isRTL: false }),
    Appearance: { ...sendsEvents, getColorScheme: () => 'light' },
    StatusBarManager: {
      ...constants({ HEIGHT: 24 }),
      ...sendsEvents,
      ...silent('setStyle', 'setHidden', 'setColor', 'setTranslucent', 'setNetworkActivityIndicatorVisible'),
    },
    NativeMicrotasksCxx: { queueMicrotask: (task: () => void) => void Promise.resolve().then(task) },
    NativeIdleCallbacksCxx: {
      // The clock's handle is returned as the callback's id, which `cancelIdleCallback` gives back
      // to the clock.
      requestIdleCallback: (task: (deadline: object) => void) =>
        clock.after(0, () => task({ didTimeout: false, timeRemaining: () => 50 })),
      cancelIdleCallback: (id: number) => clock.cancel(id),
    },
    NativePerformanceCxx: {
      now: uptime,
      // Origin plus `now()` gives the clock's present time, which is the rule for performance
      // timestamps.
      timeOrigin: () => clock.now - uptime(),
      getSupportedPerformanceEntryTypes: () => [],
    },
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      ...silent('measure', 'measureInWindow', 'measureLayout', 'setNativeProps'),
      // Climbs from a view's fiber past components that have no native view of their own. With a
      // function component between two views, the inner view's parent is the outer view. At the
      // top the result is null.
      getParentNode: ({ handle }: { handle: Fiber }) => {
        let above = handle.return;
        while (above && above.tag !== HOST_COMPONENT) above = above.return;
        return above;
      },
    },
    NativeReactNativeFeatureFlagsCxx: {},
    ExceptionsManager: {},
    AccessibilityInfo: {
      ...silent('announceForAccessibility'),
      ...answersNo('isReduceMotionEnabled', 'isTouchExplorationEnabled'),
    },
    AccessibilityManager: {
      ...silent('announceForAccessibility', 'announceForAccessibilityWithOptions'),
      ...answersNo('getCurrentReduceMotionState', 'getCurrentVoiceOverState'),
    },
    KeyboardObserver: sendsEvents,
    ModalManager: sendsEvents,
    DeviceEventManager: silent('invokeDefaultBackPressHandler'),
    SoundManager: silent('playTouchSound'),
    HeadlessJsTaskSupport: silent('notifyTaskFinished'),
    ImageLoader: {},
  },
});
