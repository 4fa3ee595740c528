import { roleOf, type View } from './screen.ts';

const roles: Record<string, string> = { checkbox: 'checkbox', radio: 'radio button' };
const checks = new Map<unknown, string>([
  [true, 'checked'],
  [false, 'unchecked'],
  ['mixed', 'mixed'],
]);

/** What React Native has iOS say of a control in English: its Portuguese texts are empty. iOS itself knows switches. */
export function englishOf(view: View): string[] {
  const role = roleOf(view);
  const { checked, expanded, busy } = (view.props.accessibilityState ?? {}) as Record<string, unknown>;
  const words = [
    roles[role],
    (role !== 'switch' || checked === 'mixed') && checks.get(checked),
    expanded === true && 'expanded',
    busy === true && 'busy',
  ];
  return words.filter((word) => typeof word === 'string');
}
