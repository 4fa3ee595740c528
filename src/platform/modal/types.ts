import type { ModalProps } from 'react-native';

/** A see-through modal that fades in and out. */
export type FadingModalProps = Omit<ModalProps, 'transparent' | 'animationType'>;
