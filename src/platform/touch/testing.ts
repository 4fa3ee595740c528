import { act, fireEvent } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';

/** Lets the last change settle, and then taps in one moment, however long a busy machine takes between the taps. */
export async function tapQuickly(taps: () => Promise<unknown>): Promise<void> {
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 600)));
  const { now } = performance;
  const moment = performance.now();
  performance.now = () => moment;
  globalThis.answersAtOnce = false;
  try {
    await taps();
  } finally {
    globalThis.answersAtOnce = true;
    performance.now = now;
  }
}

/** Moves a view as a phone tells it: only the part that has moved within its parent hears of it, away from `anchor`. */
export async function moveFrom(anchor: TestInstance, view: TestInstance): Promise<void> {
  const fixed = new Set<TestInstance | null>();
  for (let above: TestInstance | null = anchor; above; above = above.parent) fixed.add(above);
  let moved = view;
  while (moved.parent && !fixed.has(moved.parent)) moved = moved.parent;
  await fireEvent(moved, 'layout', { nativeEvent: { layout: { x: 0, y: 90, width: 400, height: 80 } } });
}
