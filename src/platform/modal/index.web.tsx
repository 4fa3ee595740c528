import { type ComponentRef, type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { Modal as NativeModal, StyleSheet, View } from 'react-native';
import { ModalWindow } from './ModalWindow';
import type { ModalProps } from './types';
import { useIsInFront } from './useIsInFront';

export { HostInFront, useIsInFront } from './useIsInFront';

const LEAVING_MS = 250;
const leaving = { none: undefined, fade: { opacity: [1, 0] }, slide: { translate: ['0', '0 100%'] } };

/** In tests there is no page. */
const isElement = (view: unknown): view is HTMLElement =>
  typeof HTMLElement !== 'undefined' && view instanceof HTMLElement;

/** A modal's own element in the page, which holds more than what we draw. */
const findModal = (view: unknown) => (isElement(view) ? view.closest<HTMLElement>('body > div') : null);

function leaveCopy(layer: HTMLElement, frames: PropertyIndexedKeyframes) {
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
  copy.animate(frames, LEAVING_MS).onfinish = () => copy.remove();
}

type LayerProps = PropsWithChildren<Pick<ModalProps, 'transparent' | 'animationType'> & { isInFront: boolean }>;

/** A modal closes at once, so a copy that takes no input plays the closing animation. */
function Layer({ isInFront, transparent, animationType = 'none', children }: LayerProps) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useLayoutEffect(() => {
    const modal = findModal(view.current);
    if (modal) modal.hidden = !isInFront;
  }, [isInFront]);

  useLayoutEffect(() => {
    const layer: unknown = view.current;
    const frames = leaving[animationType];
    return () => {
      if (frames && isElement(layer) && !findModal(layer)?.hidden) leaveCopy(layer, frames);
    };
  }, [animationType]);

  return (
    <View ref={view} style={[StyleSheet.absoluteFill, !transparent && styles.opaque, !isInFront && styles.away]}>
      {children}
    </View>
  );
}

/**
 * A browser stacks modals in the order in which they were made, so each opening makes a new one. Each closing ends it
 * at once: a modal that is still leaving takes the focus from whatever is touched behind it.
 */
export function Modal({ children, visible = true, overAll, onRequestClose, ...props }: ModalProps) {
  const isInFront = useIsInFront(overAll);
  const { transparent, animationType } = props;
  if (!visible) return null;
  return (
    <NativeModal {...props} visible onRequestClose={isInFront ? onRequestClose : undefined}>
      <Layer isInFront={isInFront} transparent={transparent} animationType={animationType}>
        <ModalWindow transparent={transparent}>{children}</ModalWindow>
      </Layer>
    </NativeModal>
  );
}

const styles = StyleSheet.create({ opaque: { backgroundColor: 'white' }, away: { display: 'none' } });
