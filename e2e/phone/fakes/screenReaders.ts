import type { Device, Fake } from '../device.ts';
import { labelOf, roleOf, textOf, type View } from '../views.ts';

const roles: Record<string, string> = { checkbox: 'checkbox', radio: 'radio button' };
const checks = new Map<unknown, string>([
  [true, 'checked'],
  [false, 'unchecked'],
  ['mixed', 'mixed'],
]);

/** What React Native has iOS say of a control in English: its Portuguese texts are empty. iOS itself knows switches. */
function englishOf(view: View): string {
  const role = roleOf(view);
  const { checked, expanded, busy } = (view.props.accessibilityState ?? {}) as Record<string, unknown>;
  const actions = (view.props.accessibilityActions ?? []) as { name: string; label?: string }[];
  const words = [
    roles[role],
    (role !== 'switch' || checked === 'mixed') && checks.get(checked),
    expanded === true && 'expanded',
    busy === true && 'busy',
    ...actions.map(({ name, label }) => !label && name),
  ];
  return words.filter(Boolean).join(', ');
}

const events = /^on(Pointer|Click|(Got|Lost)PointerCapture|MoveShould|StartShould|Responder|ShouldBlock|Touch)/;

/**
 * Whether Android has a native view with this one's content in it. Where a view only places its content, or colours what
 * is behind that, the content moves up to the next.
 */
const holdsContent = ({ props }: View) =>
  props.collapsable === false ||
  props.accessible === true ||
  Boolean(props.nativeID || props.transform || props.zIndex || props.elevation || props.accessibilityViewIsModal) ||
  /box-only|none/.test(String(props.pointerEvents)) ||
  /hidden|scroll/.test(String(props.overflow)) ||
  (props.opacity ?? 1) !== 1 ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  Object.entries(props).some(([name, value]) => events.test(name) && value);

const isSilent = (view: View) =>
  /polite|assertive/.test(String(view.props.accessibilityLiveRegion)) && !holdsContent(view);

/** All that is read of a control, also of the pictures in it. */
const spokenOf = (view: View): string => labelOf(view) || view.children.map(spokenOf).join('') || textOf(view);

/** Such as a button whose text the operator hasn't written. */
const isNameless = (view: View) => /^(button|tab|link)$/.test(roleOf(view)) && !spokenOf(view).trim();

/** A piece of a text with a look of its own. */
interface Piece {
  text: string;
  isLink: boolean;
  canPress: boolean;
}

/** Each piece has the role of what is around it, but a press reaches only the innermost text. */
function piecesOf(view: View, around = false): Piece[] {
  const isLink = roleOf(view) ? roleOf(view) === 'link' : around;
  // A whole text is a view of its own, and pressed as such.
  const canPress = view.name === 'RCTText' ? isLink : Boolean(view.props.onClick);
  return view.children
    .filter((child) => textOf(child) !== '')
    .flatMap((child) =>
      child.name === 'RCTRawText' ? [{ text: textOf(child), isLink, canPress }] : piecesOf(child, isLink),
    );
}

/** What goes wrong for those who listen. */
const flaws: Record<Device['os'], { control: (view: View) => unknown; text: (pieces: Piece[]) => unknown }> = {
  android: {
    control: (view) =>
      (isNameless(view) && 'TalkBack has no name for the control in') ||
      (isSilent(view) && 'TalkBack does not announce') ||
      // A backdrop, or a card around its own buttons: a press there does something else than what was read.
      (view.props.focusable === true && view.props.accessible === false && 'TalkBack stops at all of'),
    text: (pieces) =>
      pieces.some(({ text, isLink, canPress }) => text.trim() && isLink !== canPress) &&
      "TalkBack can't press each link of",
  },
  ios: {
    control: (view) =>
      (isNameless(view) && 'VoiceOver has no name for the control in') ||
      (englishOf(view) && `VoiceOver says "${englishOf(view)}" of`),
    // iOS takes such a text for one control, and presses where that stood before scrolling.
    text: (pieces) =>
      pieces.length > 0 && pieces.every(({ isLink }) => isLink) && 'VoiceOver may miss the link that is all of',
  },
};

const holds = (view: View, inner: View): boolean =>
  view.children.some((child) => child.tag === inner.tag || holds(child, inner));

export const fake: Fake = ({ os, problems }) => {
  const report = (find: (view: View) => unknown) => (now: View | undefined, _before: unknown, around: View[]) => {
    const flaw = now && find(now);
    if (flaw)
      problems.push(
        `${flaw} "${
          spokenOf(now) ||
          around
            .filter((view) => holds(view, now))
            .map(textOf)
            .findLast(Boolean)
        }".`,
      );
  };
  return { sights: { RCTView: report(flaws[os].control), RCTText: report((view) => flaws[os].text(piecesOf(view))) } };
};
