import { useState } from 'react';
import { Modal as NativeModal } from 'react-native';
import { ModalWindow } from './ModalWindow';
import type { ModalProps } from './types';
import { useIsInFront } from './useIsInFront';

export { HostInFront, useIsInFront } from './useIsInFront';

/**
 * Android detaches the views of a covered screen, which hides an open modal until the screen is back. A modal that
 * opened in a covered screen would lie over the screen in front, so it waits.
 */
export function Modal({ visible = true, overAll, children, ...props }: ModalProps) {
  const isInFront = useIsInFront(overAll);
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen !== visible && (isInFront || !visible)) setIsOpen(visible);
  return (
    <NativeModal {...props} visible={isOpen && visible}>
      <ModalWindow transparent={props.transparent}>{children}</ModalWindow>
    </NativeModal>
  );
}
