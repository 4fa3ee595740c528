import type { Device, Modules } from './device.ts';
import { TextField } from './textField.ts';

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

const allOf = (views: View[]): View[] => views.flatMap((view) => [view, ...allOf(view.children)]);

const clone = (view: View, props: Props, children: View[] = []): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});

/** Android's views take these as numbers only. */
const numbers = /^(fontSize|letterSpacing|border\w*Width)$/;

/**
 * Android ends the application at these, past every error boundary. React Native reports the errors of its own engine or
 * plain texts.
 */
function checkView({ name, props, children }: View) {
  if (/^RCT(Virtual)?Text$/.test(name) && !(Number(props.fontSize ?? 14) > 0))
    throw `The size of a text is ${props.fontSize}.`;
  const wrong = Object.keys(props).find((prop) => numbers.test(prop) && typeof props[prop] === 'string');
  if (wrong) throw `The ${wrong} of a view is "${props[wrong]}".`;
  children.forEach(checkView);
}

/** The native end of the renderer. It keeps the tree of views and lays nothing out: each view is as large as the phone. */
export class Screen {
  #device: Device;
  #onCreate: (name: string) => void;
  #roots = new Map<number, View[]>();
  #created: View[] = [];
  #inSight = new Map<number, View>();
  #watchers: (() => void)[] = [];
  #waiting: (() => void)[] = [];
  #isAway = false;
  #spoken?: number;
  #fields = new Map<number, TextField>();
  /** The last input with each id of a bar above the keyboard. */
  #bars = new Map<unknown, number>();
  #dispatch?: (handle: unknown, type: string, event: object) => void;

  constructor(device: Device, onCreate: (name: string) => void) {
    this.#device = device;
    this.#onCreate = onCreate;
  }

  /** What native views were told to do, such as to run a script in their page. */
  readonly commands: { tag: number; name: string; values: unknown[] }[] = [];
  sights: NonNullable<Modules['sights']> = {};

  /** The tag of the root that the member sees. */
  front?: number;

  has(root: number): boolean {
    return Boolean(this.#roots.get(root)?.length);
  }

  /** Whether the application is in the background. There Android changes no view, but makes up for it at the return. */
  get isAway(): boolean {
    return this.#isAway;
  }

  set isAway(isAway: boolean) {
    this.#isAway = isAway;
    if (!isAway) for (const mount of this.#waiting.splice(0)) mount();
    this.#tell();
  }

  /** The views of a root go at once with its activity. */
  close(root: number): void {
    this.#mount(root, []);
  }

  /** These views stay in the tree, but show nothing any more. */
  blank(names: RegExp): void {
    for (const view of this.#all) if (names.test(view.name)) view.props.display = 'none';
  }

  /** Calls `look` after each change of the views, and whenever the application leaves or returns. */
  watch(look: () => void): void {
    this.#watchers.push(look);
  }

  #tell() {
    for (const look of this.#watchers) look();
  }

  #mount(root: number, views: View[], created: View[] = []) {
    this.#roots.set(root, views);
    for (const view of created) this.#introduce(view);
    this.#tellSights();
    this.#tell();
  }

  /** All views of a component, also those on covered screens. */
  findAll(name: string): View[] {
    return this.#all.filter((view) => view.name === name);
  }

  get #all(): View[] {
    return [...this.#roots.values()].flatMap(allOf);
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

  /** The phone's own text field behind an input. */
  fieldOf({ tag, props }: View): TextField {
    const field = this.#fields.get(tag) ?? new TextField(this.#device.os, String(props.text ?? ''));
    this.#fields.set(tag, field);
    field.limit = Number(props.maxLength ?? Number.POSITIVE_INFINITY);
    return field;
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

  /** iOS uses the native view of a closed input again, and then overlooks an id that this had before. */
  #checkBar({ tag, props: { inputAccessoryViewID: id } }: View) {
    const earlier = this.#bars.get(id);
    this.#bars.set(id, tag);
    const isClosed = earlier && !this.#all.some((view) => view.tag === earlier);
    if (isClosed) this.#device.problems.push('iOS shows no bar above the keyboard.');
  }

  #introduce(view: View) {
    if (this.#device.os === 'ios' && view.props.inputAccessoryViewID) this.#checkBar(view);
    if (view.props.onLayout) this.#device.clock.after(0, () => this.fire(view, 'onLayout', { layout: frame }));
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
        views.forEach(checkView);
        const created = this.#created.splice(0);
        const mount = () => this.#mount(root, views, created);
        if (this.#isAway && this.#device.os === 'android') this.#waiting.push(mount);
        else mount();
      },
      registerEventHandler: (dispatch: (handle: unknown, type: string, event: object) => void) => {
        this.#dispatch = dispatch;
      },
      dispatchCommand: (view: View, name: string, values: unknown[]) => {
        this.commands.push({ tag: view.tag, name, values });
        if (name === 'setTextAndSelection') this.fieldOf(view).obey(...(values as Parameters<TextField['obey']>));
      },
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
