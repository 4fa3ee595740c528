import type { Fake } from '../device.ts';
import { frame, type View } from '../screen.ts';

const bars = { top: 24, right: 0, bottom: 16, left: 0 };
const none = { top: 0, right: 0, bottom: 0, left: 0 };
const MEASURING_MS = 30;

/** A layer over all screens doesn't move with the view that it belongs to. */
const moves = (view: View, tag: number): boolean =>
  view.tag === tag || (view.name !== 'RNSFullWindowOverlay' && view.children.some((child) => moves(child, tag)));

const isMoved = ({ props }: View) => /"translateY":-?[1-9]/.test(JSON.stringify(props.transform ?? null));

/**
 * A provider draws its content only after it has measured the phone's bars. On iOS it finds none once it has left the
 * window, and none in a view that is still below the screen, where it never measures again.
 */
export const fake: Fake = ({ os, clock, problems }, native) => ({
  sights: {
    RNCSafeAreaProvider: (now, before, around) => {
      const view = now ?? before;
      if (!view || (now && before) || (!now && os === 'android')) return;
      clock.after(before ? 0 : MEASURING_MS, () =>
        native.fire(view, 'onInsetsChange', { insets: now ? bars : none, frame }),
      );
      if (os === 'ios' && now && around.some((other) => isMoved(other) && moves(other, now.tag)))
        problems.push("The phone's bars are measured in a view that is still below the screen.");
    },
  },
});
