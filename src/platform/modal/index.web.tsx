import { Modal, StyleSheet, View } from 'react-native';
import type { FadingModalProps } from './types';

const FADE_MS = 250;

/** When the layer goes, a lifeless copy of it fades out in its place. */
function fadeOutCopy(layer: unknown) {
  if (typeof HTMLElement === 'undefined' || !(layer instanceof HTMLElement)) return;
  return () => {
    const copy = document.createElement('div');
    copy.append(layer.cloneNode(true));
    copy.inert = true;
    copy.ariaHidden = 'true';
    copy.style.cssText = 'position: fixed; inset: 0; z-index: 9999';
    document.body.append(copy);
    // A clone is not scrolled as its original is.
    const twins = copy.querySelectorAll('div');
    const scrolled = [layer, ...layer.querySelectorAll('div')].map(({ scrollTop }) => scrollTop);
    for (const [index, top] of scrolled.entries()) if (top) twins[index].scrollTop = top;
    copy.animate({ opacity: [1, 0] }, FADE_MS).onfinish = () => copy.remove();
  };
}

/**
 * A browser stacks modals in the order in which they were made, so each opening makes a new one. Each closing ends it
 * at once: a modal that fades out still takes the focus from whatever is touched behind it.
 */
export function FadingModal({ children, visible = true, ...props }: FadingModalProps) {
  if (!visible) return null;
  return (
    <Modal {...props} visible transparent animationType="fade">
      <View ref={fadeOutCopy} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </Modal>
  );
}
