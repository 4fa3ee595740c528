import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { Modal as NativeModal, StyleSheet, View } from 'react-native';
import { isTooSoon, useNoteChange } from '../touch/settled';
import { ModalWindow } from './ModalWindow';
import type { ModalProps } from './types';
import { useIsInFront } from './useIsInFront';

export { HostInFront, useIsInFront } from './useIsInFront';

/** The element that the browser version makes for a modal, found from a view inside. Tests have no page. */
const findModal = (view: unknown) =>
  typeof HTMLElement !== 'undefined' && view instanceof HTMLElement ? view.closest<HTMLElement>('body > div') : null;

function Layer({
  isInFront,
  transparent,
  children,
}: Pick<ModalProps, 'transparent' | 'children'> & { isInFront: boolean }) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useLayoutEffect(() => {
    const modal = findModal(view.current);
    if (modal) modal.hidden = !isInFront;
  }, [isInFront]);

  // Here a press is a click, whichever view has taken the touch.
  useLayoutEffect(() => {
    const ignore = (event: Event) => isTooSoon() && event.stopPropagation();
    findModal(view.current)?.addEventListener('click', ignore, true);
  }, []);

  return (
    <View ref={view} style={[StyleSheet.absoluteFill, !transparent && styles.opaque, !isInFront && styles.away]}>
      {children}
    </View>
  );
}

/**
 * Browsers stack modals in the order in which they were made, so each opening makes a new one. Closing removes it
 * without an animation, during which it would take the focus from whatever is touched behind it.
 */
export function Modal({ children, visible = true, overAll, onRequestClose, ...props }: ModalProps) {
  const isInFront = useIsInFront(overAll);
  useNoteChange(visible);
  if (!visible) return null;
  return (
    <NativeModal {...props} visible onRequestClose={isInFront ? onRequestClose : undefined}>
      <Layer isInFront={isInFront} transparent={props.transparent}>
        <ModalWindow transparent={props.transparent}>{children}</ModalWindow>
      </Layer>
    </NativeModal>
  );
}

const styles = StyleSheet.create({ opaque: { backgroundColor: 'white' }, away: { display: 'none' } });
