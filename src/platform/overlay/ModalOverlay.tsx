import { Modal } from 'react-native';
import type { OverlayProps } from './types';

export const ModalOverlay = ({ visible, label, children }: OverlayProps) => (
  <Modal
    transparent
    animationType="fade"
    statusBarTranslucent
    supportedOrientations={['portrait', 'landscape']}
    visible={visible}
    aria-label={label}
  >
    {children}
  </Modal>
);
