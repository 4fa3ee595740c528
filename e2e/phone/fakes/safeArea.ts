import type { Fake } from '../device.ts';
import { frame, type View } from '../views.ts';

const bars = { top: 24, right: 0, bottom: 16, left: 0 };
const none = { top: 0, right: 0, bottom: 0, left: 0 };
const MEASURING_MS = 30;

/** A modal lies over the whole window, not in the view that it belongs to. */
const isModal = ({ name }: View) => /FullWindowOverlay|ModalHostView/.test(name);

const holds = (view: View, tag: number): boolean =>
  view.tag === tag || (!isModal(view) && view.children.some((child) => holds(child, tag)));

const isAboveTabBar = ({ name }: View) => /^RNSScreen(Navigation)?Container$/.test(name);

const isMoved = ({ props }: View) => /"translateY":-?[1-9]/.test(JSON.stringify(props.transform ?? null));

/**
 * A provider draws its content only after it has measured the phone's bars. On iOS it finds none once it has left the
 * window, and none in a view that is still below the screen, where it never measures again.
 */
export const fake: Fake = ({ os, clock, problems }, { screen }) => ({
  sights: {
    RNCSafeAreaProvider: (now, before, around) => {
      if (now && before) return;
      const tell = (view: View, insets: typeof bars) => screen.fire(view, 'onInsetsChange', { insets, frame });
      if (before && os === 'ios') clock.after(0, () => tell(before, none));
      if (!now) return;
      const isIn = (fits: (view: View) => boolean) => around.some((view) => fits(view) && holds(view, now.tag));
      const insets = isIn(isAboveTabBar) ? { ...bars, bottom: 0 } : bars;
      clock.after(MEASURING_MS, () => tell(now, insets));
      if (os === 'ios' && isIn(isMoved))
        problems.push("The phone's bars are measured in a view that is still below the screen.");
    },
  },
});
