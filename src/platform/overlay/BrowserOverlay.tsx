import { useState } from 'react';
import { ModalOverlay } from './ModalOverlay';
import type { OverlayProps } from './types';

/** A browser stacks modals in the order in which they were made, so each opening makes a new one. */
export function BrowserOverlay(props: OverlayProps) {
  const [shown, setShown] = useState({ visible: props.visible, openings: 0 });
  if (shown.visible !== props.visible) {
    setShown({ visible: props.visible, openings: shown.openings + Number(props.visible) });
  }
  return <ModalOverlay key={shown.openings} {...props} />;
}
