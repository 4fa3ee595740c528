import { isValidElement, memo, type ReactNode, useInsertionEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { shallowEqual } from 'react-redux';
import { isSameKind, isSameStyle, reuse } from './reuse';

/** A row has its record; a section's header and footer have the section alone. */
interface RowInfo {
  item?: unknown;
  section?: unknown;
}

function Row<Info extends RowInfo>(props: Info & { render: (info: Info) => ReactNode }) {
  const record = props.item ?? props.section;
  const shown = useRef<{ record: unknown; node: ReactNode }>(undefined);
  // Another record gets new stand-ins: an open question about the last record must not act on this one.
  const before = shown.current?.record === record ? shown.current?.node : undefined;
  const { node, connect } = reuse(before, props.render(props));
  useInsertionEffect(() => {
    shown.current = { record, node };
    connect();
  });
  return node;
}

/** Draws what `render` gives, and later only what has changed in it. */
export function keepRows<Info extends RowInfo>(render: ((info: Info) => ReactNode) | null | undefined) {
  if (!render) return undefined;
  // A new function at each drawing of the screen, or the list would skip its rows where `render` is the same.
  const ask = (info: Info) => render(info);
  return (info: Info) => <Row {...info} render={ask} />;
}

function isSameContent(a: unknown, b: unknown): boolean {
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((it, i) => isSameContent(it, b[i]));
  return a === b || (isValidElement(b) && isSameKind(a, b) && shallowEqual(a.props, b.props));
}

type CellProps = Pick<ViewProps, 'children' | 'style' | 'onLayout' | 'onFocusCapture'>;

/**
 * The box around a row and its separator. `onFocusCapture` isn't compared: the browser's list gives a new one with
 * every batch, which does the same as the last.
 */
export const Cell = memo(
  ({ children, style, onLayout, onFocusCapture }: CellProps) => (
    <View style={style} onLayout={onLayout} onFocusCapture={onFocusCapture}>
      {children}
    </View>
  ),
  (a, b) => a.onLayout === b.onLayout && isSameStyle(a.style, b.style) && isSameContent(a.children, b.children),
);
