import { createContext, type PropsWithChildren, use, useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

// A member aims at what they saw. The second of two quick taps, or a tap at a card that has just gone, may meet another
// control than they meant. So what sends, cancels or deletes is deaf for a moment after it has appeared or moved.

declare global {
  /** Only tests set it. They press as soon as a control is there. */
  var answersAtOnce: boolean | undefined;
}

const PAUSE_MS = 500;

let lastChange = Number.NEGATIVE_INFINITY;

/** Notes that a screen or a window has opened or closed: something else may lie under the finger now. */
export function noteChange() {
  lastChange = performance.now();
}

/** The touch that is being handled, and how long it had to wait for the script. */
let touch = { handledAt: Number.NEGATIVE_INFINITY, wait: 0 };
const SAME_TOUCH_MS = 100;
const LONGEST_WAIT_MS = 5000;

function noteTouch({ timeStamp }: { timeStamp: number }) {
  const handledAt = performance.now();
  const wait = handledAt - timeStamp;
  touch = { handledAt, wait: wait > 0 && wait < LONGEST_WAIT_MS ? wait : 0 };
}

/** Goes around everything. On a slow phone a new screen keeps the script busy, and the next touch waits meanwhile. */
export const TouchClock = ({ children }: PropsWithChildren) => (
  <View onTouchEndCapture={noteTouch} style={styles.fill}>
    {children}
  </View>
);

/** Whether a tap came so soon after this time, by default the last change, that it was meant for what was there before. */
export function isTooSoon(pause: number, since = lastChange) {
  const now = performance.now();
  const tappedAt = now - touch.handledAt < SAME_TOUCH_MS ? now - touch.wait : now;
  return !globalThis.answersAtOnce && tappedAt - since < pause;
}

/** Notes when a window over the screens opens and closes. */
export function useNoteChange(visible: boolean) {
  useLayoutEffect(() => {
    if (!visible) return;
    noteChange();
    return noteChange;
  }, [visible]);
}

/** Since when everything around a control has been where it is. */
const SinceContext = createContext(() => lastChange);

function usePlace(place: unknown) {
  const around = use(SinceContext);
  const last = useRef(Number.NEGATIVE_INFINITY);
  const note = useCallback(() => {
    last.current = performance.now();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place is a move.
  useLayoutEffect(note, [place]);
  const since = useCallback(() => Math.max(last.current, around()), [around]);
  return { since, note };
}

interface MovableProps extends ViewProps {
  /** Such as the index of a row. A browser doesn't tell when a view only moves. */
  place: unknown;
}

/** A box with controls that can move while it is shown, such as a row of a list. Scrolling doesn't count. */
export function Movable({ place, onLayout, ...props }: MovableProps) {
  const { since, note } = usePlace(place);
  const hear: ViewProps['onLayout'] = (event) => {
    note();
    onLayout?.(event);
  };
  return (
    <SinceContext value={since}>
      <View {...props} onLayout={hear} />
    </SinceContext>
  );
}

/**
 * Gives a function that makes an action ignore what comes too soon after its control has appeared, moved or acted. Where
 * the same control may get another meaning, `place` says which it has.
 */
export function useSettled(place?: unknown) {
  const { since, note } = usePlace(place);
  return <Given extends unknown[]>(act: (...given: Given) => void) =>
    (...given: Given) => {
      if (isTooSoon(PAUSE_MS, since())) return;
      note();
      act(...given);
    };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
