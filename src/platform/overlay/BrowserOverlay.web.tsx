import { StyleSheet, View } from 'react-native';
import { ModalOverlay } from './ModalOverlay';
import type { OverlayProps } from './types';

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
    copy.animate({ opacity: [1, 0] }, FADE_MS).onfinish = () => copy.remove();
  };
}

/**
 * A browser stacks modals in the order in which they were made, so each opening makes a new one. Each closing ends it
 * at once: a modal that fades out still takes the focus from whatever is touched behind it.
 */
export function BrowserOverlay({ children, ...props }: OverlayProps) {
  if (!props.visible) return null;
  return (
    <ModalOverlay {...props}>
      <View ref={fadeOutCopy} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </ModalOverlay>
  );
}
