import { StatusBar } from 'react-native';
import { WholeWindow } from '../safeArea';
import type { ModalProps } from './types';

/** A modal reaches under the phone's bars, also where its screen ends at the tab bar. */
export const ModalWindow = ({ transparent, children }: Pick<ModalProps, 'transparent' | 'children'>) => (
  <WholeWindow>
    {!transparent && <StatusBar barStyle="dark-content" />}
    {children}
  </WholeWindow>
);
