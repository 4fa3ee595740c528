import { isValidElement, memo, type ReactNode, useInsertionEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';
import { MovableRow } from '../../platform/touch/settled';
import { isSameKind, isSameStyle, reuse } from './reuse';

/** A row has `item`; the header and footer of a section have only `section`. */
interface RowInfo {
  item?: unknown;
  section?: unknown;
}

function Row<Info extends RowInfo>(props: Info & { render: (info: Info) => ReactNode }) {
  const record = props.item ?? props.section;
  const shown = useRef<{ record: unknown; node: ReactNode }>(undefined);
  // For another record the stand-ins are new. Otherwise an open question about the last record could act on this one.
  const before = shown.current?.record === record ? shown.current?.node : undefined;
  const { node, connect } = reuse(before, props.render(props));
  useInsertionEffect(() => {
    shown.current = { record, node };
    connect();
  });
  return node;
}

/** Draws the result of `render`, and later redraws only what has changed in it. */
export function keepRows<Info extends RowInfo>(render: ((info: Info) => ReactNode) | null | undefined) {
  if (!render) return undefined;
  // A new function at each drawing of the screen. Otherwise the list would skip its rows if `render` is the same.
  const ask = (info: Info) => render(info);
  return (info: Info) => <Row {...info} render={ask} />;
}

function isSameContent(a: unknown, b: unknown): boolean {
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((it, i) => isSameContent(it, b[i]));
  return a === b || (isValidElement(b) && isSameKind(a, b) && shallowEqual(a.props, b.props));
}

/**
 * The box around a row. `onFocusCapture` isn't compared: in a browser the list passes a new function for each batch of
 * rows, but all of them do the same.
 */
export const Cell = memo(
  MovableRow,
  (a, b) =>
    a.index === b.index &&
    a.onLayout === b.onLayout &&
    isSameStyle(a.style, b.style) &&
    isSameContent(a.children, b.children),
);
