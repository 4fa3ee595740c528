import type { System } from './device.ts';
import { labelOf, roleOf, textOf, type View } from './screen.ts';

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
  const words = [
    roles[role],
    (role !== 'switch' || checked === 'mixed') && checks.get(checked),
    expanded === true && 'expanded',
    busy === true && 'busy',
  ];
  return words.filter(Boolean).join(', ');
}

/** What is wrong with a view for those who listen. */
export function findFlaw(os: System, view: View): string | undefined {
  const name = labelOf(view) || textOf(view);
  if (os === 'ios') {
    const words = englishOf(view);
    return words && `VoiceOver says "${words}" of "${name}".`;
  }
  // A backdrop, or a card around its own buttons: one press there does something else than what was read.
  if (view.props.focusable === true && view.props.accessible === false) return `TalkBack stops at all of "${name}".`;
}
