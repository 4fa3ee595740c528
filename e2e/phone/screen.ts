import type { Clock } from './clock.ts';
import type { Modules } from './device.ts';
import { mount } from './mounted.ts';

type Props = Record<string, unknown>;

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

const isShown = ({ props }: View) => props.display !== 'none';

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

const shownOf = (views: View[]): View[] =>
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

const clone = (view: View, props: Props, children: View[] = []): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});

/** The native end of the renderer. It keeps the tree of views and lays nothing out: each view is as large as the phone. */
export class Screen {
  #clock: Clock;
  #onCreate: (name: string) => void;
  #onShow: (view: View) => void;
  #roots = new Map<number, View[]>();
  #created: View[] = [];
  #inSight = new Map<number, View>();
  #spoken?: number;
  #dispatch?: (handle: unknown, type: string, event: object) => void;

  constructor(clock: Clock, onCreate: (name: string) => void, onShow: (view: View) => void) {
    this.#clock = clock;
    this.#onCreate = onCreate;
    this.#onShow = onShow;
  }

  /** What native views were told to do, such as to run a script in their page. */
  readonly commands: { tag: number; name: string; values: unknown[] }[] = [];
  sights: NonNullable<Modules['sights']> = {};

  /** The tag of the root that the member sees. */
  front?: number;

  has(root: number): boolean {
    return Boolean(this.#roots.get(root)?.length);
  }

  /** The views from back to front, without the screens that are covered by others. */
  views(root = this.front): View[] {
    return shownOf(this.#roots.get(Number(root)) ?? []);
  }

  /** What a screen reader calls a view: by its own label, or by the title that it refers to. */
  nameOf = (view: View): string => {
    const id = view.props.accessibilityLabelledBy;
    const title = id ? this.views().find(({ props }) => props.nativeID === id) : undefined;
    return title ? labelOf(title) || textOf(title) : labelOf(view);
  };

  /** Where the application has last taken the screen reader. */
  get spoken(): View | undefined {
    return this.views().find(({ tag }) => tag === this.#spoken);
  }

  /** Whether one of the layers that iOS shows over all screens has anything to see. */
  get hasLayer(): boolean {
    return this.views().some(({ name, children }) => name === 'RNSFullWindowOverlay' && children.some(isShown));
  }

  texts(): string[] {
    return this.views()
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);
  }

  /** Sends what the property `event`, such as "onLayout", listens for. */
  fire(view: View, event: string, values: object = {}): void {
    this.#dispatch?.(view.handle, event.replace(/^on/, 'top'), { target: view.tag, ...values });
  }

  #introduce(view: View) {
    if (view.props.onLayout) this.#clock.after(0, () => this.fire(view, 'onLayout', { layout: frame }));
  }

  #tellSights() {
    const around = [...this.#roots.values()].flatMap(shownOf);
    const before = this.#inSight;
    this.#inSight = new Map(around.filter(({ name }) => this.sights[name]).map((view) => [view.tag, view]));
    for (const [tag, view] of new Map([...before, ...this.#inSight])) {
      const [now, earlier] = [this.#inSight.get(tag), before.get(tag)];
      if (now !== earlier) this.sights[view.name](now, earlier, around);
    }
  }

  /** The global `nativeFabricUIManager`. */
  manager() {
    const ignore = () => undefined;
    return {
      createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) => {
        this.#onCreate(name);
        const view = { tag, name, props: props ?? {}, handle, children: [] };
        this.#created.push(view);
        return view;
      },
      cloneNodeWithNewChildren: (view: View, children?: View[]) => clone(view, {}, children),
      cloneNodeWithNewProps: (view: View, props: Props) => clone(view, props, [...view.children]),
      cloneNodeWithNewChildrenAndProps: (view: View, first: View[] | Props, props: Props = {}) =>
        Array.isArray(first) ? clone(view, props, first) : clone(view, first),
      appendChild: (parent: View, child: View) => parent.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (views: View[], child: View) => views.push(child),
      completeRoot: (root: number, views: View[]) => {
        this.#roots.set(root, views.flatMap(mount));
        for (const view of this.views(root)) this.#onShow(view);
        for (const view of this.#created.splice(0)) this.#introduce(view);
        this.#tellSights();
      },
      registerEventHandler: (dispatch: (handle: unknown, type: string, event: object) => void) => {
        this.#dispatch = dispatch;
      },
      dispatchCommand: ({ tag }: View, name: string, values: unknown[]) => this.commands.push({ tag, name, values }),
      setIsJSResponder: ignore,
      setNativeProps: ignore,
      sendAccessibilityEvent: ({ tag }: View) => {
        this.#spoken = tag;
      },
      configureNextLayoutAnimation: ignore,
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.views().find((view) => view.tag === tag),
      unstable_DefaultEventPriority: 0,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => 0,
    };
  }
}
