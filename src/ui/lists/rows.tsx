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
  // Another record gets handlers of its own: a question that is still open about the last one must not act on it.
  const before = shown.current?.record === record ? shown.current?.node : undefined;
  const { node, connect } = reuse(before, props.render(props));
  useInsertionEffect(() => {
    shown.current = { record, node };
    connect();
  });
  return node;
}

/** Draws what `render` gives, but again only where that has changed. */
export function keepRows<Info extends RowInfo>(render: ((info: Info) => ReactNode) | null | undefined) {
  if (!render) return undefined;
  // New at each drawing of the screen, so that every row is asked again even where `render` is the same function.
  const ask = (info: Info) => render(info);
  return (info: Info) => <Row {...info} render={ask} />;
}

function isSameContent(a: unknown, b: unknown): boolean {
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((it, i) => isSameContent(it, b[i]));
  return a === b || (isValidElement(b) && isSameKind(a, b) && shallowEqual(a.props, b.props));
}

type CellProps = Pick<ViewProps, 'children' | 'style' | 'onLayout' | 'onFocusCapture'>;

/**
 * The box around a row and its separator. The browser's list would draw each one again in every batch, with a new
 * `onFocusCapture` that does what the last one did.
 */
export const Cell = memo(
  ({ children, style, onLayout, onFocusCapture }: CellProps) => (
    <View style={style} onLayout={onLayout} onFocusCapture={onFocusCapture}>
      {children}
    </View>
  ),
  (a, b) => a.onLayout === b.onLayout && isSameStyle(a.style, b.style) && isSameContent(a.children, b.children),
);
