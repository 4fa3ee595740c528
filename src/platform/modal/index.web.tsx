import { type ComponentRef, type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import type { FadingModalProps } from './types';

const FADE_MS = 250;

function fadeOutCopy(layer: HTMLElement) {
  const copy = document.createElement('div');
  copy.append(layer.cloneNode(true));
  copy.inert = true;
  copy.ariaHidden = 'true';
  copy.style.cssText = 'position: fixed; inset: 0; z-index: 9999';
  document.body.append(copy);
  // A clone is not scrolled as its original is.
  const twins = copy.querySelectorAll('div');
  for (const [index, { scrollTop }] of [layer, ...layer.querySelectorAll('div')].entries()) {
    if (scrollTop) twins[index].scrollTop = scrollTop;
  }
  copy.animate({ opacity: [1, 0] }, FADE_MS).onfinish = () => copy.remove();
}

/** When it goes, a lifeless copy of it fades out in its place. */
function Layer({ children }: PropsWithChildren) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    const layer: unknown = view.current;
    if (typeof HTMLElement !== 'undefined' && layer instanceof HTMLElement) return () => fadeOutCopy(layer);
  }, []);
  return (
    <View ref={view} style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}

/**
 * A browser stacks modals in the order in which they were made, so each opening makes a new one. Each closing ends it
 * at once: a modal that fades out still takes the focus from whatever is touched behind it.
 */
export function FadingModal({ children, visible = true, ...props }: FadingModalProps) {
  if (!visible) return null;
  return (
    <Modal {...props} visible transparent animationType="fade">
      <Layer>{children}</Layer>
    </Modal>
  );
}
