import type { View } from './screen.ts';

const events = /^on(Pointer|Click|(Got|Lost)PointerCapture|MoveShould|StartShould|Responder|ShouldBlock|Touch)/;
const borders = /^border(\w*)Width$/;

const isColour = (value: unknown) => typeof value === 'number' && value >>> 24 !== 0;

const isSet = (value: unknown) => value !== undefined && value !== null && value !== false;

/** Views that keep their children. */
const holds = ({ props }: View) =>
  props.collapsable === false ||
  ['box-only', 'none'].includes(String(props.pointerEvents)) ||
  isSet(props.nativeID) ||
  props.accessible === true ||
  (props.opacity ?? 1) !== 1 ||
  isSet(props.transform) ||
  isSet(props.zIndex) ||
  props.display === 'none' ||
  ['hidden', 'scroll'].includes(String(props.overflow)) ||
  isColour(props.shadowColor) ||
  props.accessibilityElementsHidden === true ||
  props.accessibilityViewIsModal === true ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  props.removeClippedSubviews === true ||
  Boolean(props.elevation) ||
  Object.entries(props).some(([name, value]) => events.test(name) && isSet(value));

/** Views that are there at least to be drawn, beside the children. */
const draws = ({ props }: View) =>
  isColour(props.backgroundColor) ||
  isSet(props.testID) ||
  isSet(props.boxShadow) ||
  isSet(props.nativeBackgroundAndroid) ||
  isSet(props.nativeForegroundAndroid) ||
  props.focusable === true ||
  props.screenReaderFocusable === true ||
  Object.entries(props).some(([name, value]) => borders.test(name) && isSet(value));

const known = new WeakMap<View, View[]>();

function make(view: View): View[] {
  const children = view.children.flatMap(mount);
  if (view.name !== 'RCTView' || holds(view)) return [{ ...view, children }];
  return draws(view) ? [{ ...view, children: [] }, ...children] : children;
}

/** What a phone makes of the views that it is asked for: none of one that only places its children. */
export function mount(view: View): View[] {
  const made = known.get(view) ?? make(view);
  known.set(view, made);
  return made;
}
