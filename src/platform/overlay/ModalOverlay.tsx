import { FadingModal } from '../modal';
import type { OverlayProps } from './types';

export const ModalOverlay = ({ visible, label, children }: OverlayProps) => (
  <FadingModal
    statusBarTranslucent
    supportedOrientations={['portrait', 'landscape']}
    visible={visible}
    aria-label={label}
  >
    {children}
  </FadingModal>
);
