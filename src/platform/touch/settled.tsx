import { createContext, use, useCallback, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

// A member aims at what they saw. The second of two quick taps, or a tap at a card that has just gone, may meet another
// control than they meant. So what sends, cancels or deletes is deaf for a moment after it has appeared or moved.

declare global {
  /** Only tests set it. They press as soon as a control is there. */
  var answersAtOnce: boolean | undefined;
}

const PAUSE_MS = 500;

/** Nobody takes in a new screen or window and chooses something there as quickly. */
const GLANCE_MS = 400;

interface Moment {
  time: number;
}

const never: Moment = { time: Number.NEGATIVE_INFINITY };
let latest = never;

/** On a slow phone a new screen keeps the script busy, and touches wait meanwhile. So its moment lasts until then. */
function thisMoment() {
  if (latest.time === Number.POSITIVE_INFINITY) return latest;
  const moment = { time: Number.POSITIVE_INFINITY };
  setTimeout(() => {
    moment.time = performance.now();
  });
  latest = moment;
  return moment;
}

let lastChange = never;

/** Notes that a screen or a window has opened or closed: something else may lie under the finger now. */
export function noteChange() {
  lastChange = thisMoment();
}

/** Whether a tap comes so soon after the last change that it was meant for what was there before. */
export const isTooSoon = (pause = GLANCE_MS, since = lastChange.time) =>
  !globalThis.answersAtOnce && performance.now() - since < pause;

/** Notes when a window over the screens opens and closes. */
export function useNoteChange(visible: boolean) {
  useLayoutEffect(() => {
    if (!visible) return;
    noteChange();
    return noteChange;
  }, [visible]);
}

/** Since when everything around a control has been where it is. */
const SinceContext = createContext(() => lastChange.time);

function usePlace(place: unknown) {
  const around = use(SinceContext);
  const last = useRef(never);
  const note = useCallback(() => {
    last.current = thisMoment();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place is a move.
  useLayoutEffect(note, [place]);
  const since = useCallback(() => Math.max(last.current.time, around()), [around]);
  return { since, note };
}

interface MovableProps extends ViewProps {
  /** Such as the index of a row. A browser doesn't tell when a view only moves. */
  place?: unknown;
}

/**
 * A box with controls that can move while it is shown. Scrolling doesn't count. A phone tells only that a view has moved
 * within its parent: so what moves must be this box itself, and if its parent can move too, that needs another one.
 */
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

interface MovableRowProps extends Pick<ViewProps, 'children' | 'style' | 'onLayout' | 'onFocusCapture'> {
  index: number;
}

/** The box around a row of a list and its separator, for `CellRendererComponent`. */
export const MovableRow = ({ index, children, style, onLayout, onFocusCapture }: MovableRowProps) => (
  <Movable place={index} style={style} onLayout={onLayout} onFocusCapture={onFocusCapture}>
    {children}
  </Movable>
);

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
