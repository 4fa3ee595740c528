export type Props = Record<string, unknown>;

/** A native view, as React Native's renderer asked for it. */
export interface View {
  tag: number;
  /** Such as "RCTView", "RCTText" or "ViewManagerAdapter_ExpoCamera". */
  name: string;
  props: Props;
  children: View[];
  handle: unknown;
}

export const size = { width: 390, height: 844 };
export const frame = { x: 0, y: 0, ...size };

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

export const roleOf = ({ props }: View): string => String(props.accessibilityRole ?? props.role ?? '');

export const labelOf = ({ props }: View): string => String(props.accessibilityLabel ?? '');

export const isShown = ({ props }: View) => props.display !== 'none';

const coversAll = ({ props }: View) => !/transparent|sheet/i.test(String(props.stackPresentation));

/** The layers that iOS shows over all screens, even if the screen that they belong to is covered. */
const layersIn = (views: View[]): View[] =>
  views
    .filter(isShown)
    .flatMap((view) => (view.name === 'RNSFullWindowOverlay' ? shownOf([view]) : layersIn(view.children)));

function shownIn({ name, children }: View) {
  const first = name === 'RNSScreenStack' ? Math.max(0, children.findLastIndex(coversAll)) : 0;
  return [...shownOf(children.slice(first)), ...layersIn(children.slice(0, first))];
}

/** The views that can be seen, from back to front, without the screens that are covered by others. */
export const shownOf = (views: View[]): View[] =>
  views
    .filter(isShown)
    .flatMap((view) => (view.props.activityState === 0 ? layersIn(view.children) : [view, ...shownIn(view)]));

const isScreen = ({ name, props }: View) => /^RNS\w*Screen$/.test(name) && props.activityState !== 0;

/** The screen that a swipe closes on iOS: the top screen of the innermost stack with more than one. */
export const findSwiped = (views: View[]): View | undefined =>
  views
    .filter(({ name }) => name === 'RNSScreenStack')
    .map(({ children }) => children.filter(isScreen))
    .findLast((screens) => screens.length > 1)
    ?.at(-1);

export const allOf = (views: View[]): View[] => views.flatMap((view) => [view, ...allOf(view.children)]);
