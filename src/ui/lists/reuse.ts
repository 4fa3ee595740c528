import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { shallowEqual } from 'react-redux';

type Props = Record<string, unknown>;
type Handler = (...args: unknown[]) => unknown;

/** For each stand-in, the handler that it calls. */
type Handlers = Map<Handler, Handler>;

/** The names of event handlers. Other functions may be called while drawing, so a new one can change what is shown. */
const HANDLER = /^(on[A-Z]|action$|callback)/;
const STYLE = /^style$|Style$/;

const targets = new WeakMap<Handler, Handler>();

const isFunction = (value: unknown): value is Handler => typeof value === 'function';

const isPlain = (value: unknown) => value instanceof Object && Object.getPrototypeOf(value) === Object.prototype;

export function isSameStyle(a: unknown, b: unknown): boolean {
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((it, i) => isSameStyle(it, b[i]));
  return a === b || (isPlain(a) && isPlain(b) && shallowEqual(a, b));
}

export const isSameKind = (before: unknown, next: ReactElement): before is ReactElement<Props> =>
  isValidElement(before) && before.type === next.type && before.key === next.key;

function createStandIn(first: Handler): Handler {
  const standIn: Handler = (...args) => (targets.get(standIn) ?? first)(...args);
  return standIn;
}

function reuseProp(name: string, before: unknown, next: unknown, handlers: Handlers): unknown {
  if (isFunction(next) && HANDLER.test(name)) {
    const standIn = isFunction(before) ? before : createStandIn(next);
    handlers.set(standIn, next);
    return standIn;
  }
  if (STYLE.test(name)) return isSameStyle(before, next) ? before : next;
  return name === 'children' || isValidElement(next) ? reuseNode(before, next, handlers) : next;
}

function reuseElement(before: unknown, next: ReactElement<Props>, handlers: Handlers): ReactElement {
  const known = isSameKind(before, next) ? before : undefined;
  const props: Props = {};
  for (const name of Object.keys(next.props)) {
    props[name] = reuseProp(name, known?.props[name], next.props[name], handlers);
  }
  if (known && shallowEqual(known.props, props)) return known;
  // Passed one by one, because React asks for keys if the children are an array.
  const children = Array.isArray(props.children) && props.children.length > 1 ? props.children : [];
  return cloneElement(next, props, ...children);
}

function reuseNode(before: unknown, next: unknown, handlers: Handlers): unknown {
  if (isValidElement<Props>(next)) return reuseElement(before, next, handlers);
  if (!Array.isArray(next)) return next;
  const known: unknown[] = Array.isArray(before) ? before : [];
  const nodes = next.map((node, index) => reuseNode(known[index], node, handlers));
  return known === before && shallowEqual(known, nodes) ? known : nodes;
}

/**
 * Returns `next`, but with the elements of `before` wherever they are equal, because React doesn't redraw those.
 * Handlers are replaced by stand-ins, functions that stay the same; `connect` makes them call the new handlers.
 */
export function reuse(before: ReactNode, next: ReactNode): { node: ReactNode; connect: () => void } {
  const handlers: Handlers = new Map();
  const node = reuseNode(before, next, handlers) as ReactNode;
  const connect = () => {
    for (const [standIn, handler] of handlers) targets.set(standIn, handler);
  };
  return { node, connect };
}
