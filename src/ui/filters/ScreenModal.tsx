import { useIsFocused } from '@react-navigation/native';
import { Modal, type ModalProps } from 'react-native';

/** A screen's modal. It steps aside while another screen, such as the period picker, is on top of its own. */
export function ScreenModal({ visible, ...props }: ModalProps) {
  const isFocused = useIsFocused();
  return <Modal {...props} visible={visible && isFocused} />;
}
