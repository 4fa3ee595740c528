import { StatusBar } from 'react-native';
import { Opening } from '../liveRegion/LiveRegion';
import { WholeWindow } from '../safeArea';
import type { ModalProps } from './types';

/** A modal reaches under the phone's bars, also where its screen ends at the tab bar. */
export const ModalWindow = ({ transparent, children }: Pick<ModalProps, 'transparent' | 'children'>) => (
  <WholeWindow>
    {!transparent && <StatusBar barStyle="dark-content" />}
    <Opening>{children}</Opening>
  </WholeWindow>
);
