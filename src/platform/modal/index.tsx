import { useState } from 'react';
import { Modal as NativeModal } from 'react-native';
import { useNoteChange } from '../touch/settled';
import { ModalWindow } from './ModalWindow';
import type { ModalProps } from './types';
import { useIsInFront } from './useIsInFront';

export { HostInFront, useIsInFront } from './useIsInFront';

/**
 * On Android an open modal disappears while another screen covers its own, and then returns. But one that opens while
 * its screen is covered would lie over the screen in front, so it waits.
 */
export function Modal({ visible = true, overAll, children, ...props }: ModalProps) {
  const isInFront = useIsInFront(overAll);
  useNoteChange(visible);
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen !== visible && (isInFront || !visible)) setIsOpen(visible);
  return (
    <NativeModal {...props} visible={isOpen && visible}>
      <ModalWindow transparent={props.transparent}>{children}</ModalWindow>
    </NativeModal>
  );
}
