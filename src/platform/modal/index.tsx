import { Modal } from 'react-native';
import type { FadingModalProps } from './types';

export const FadingModal = (props: FadingModalProps) => <Modal {...props} transparent animationType="fade" />;
