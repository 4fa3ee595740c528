import { StatusBar } from 'react-native';
import { Opening } from '../liveRegion/LiveRegion';
import { WholeWindow } from '../safeArea';
import type { ModalProps } from './types';

/** The modal's content reaches under the phone's bars, even if its screen ends at the tab bar. */
export const ModalWindow = ({ transparent, children }: Pick<ModalProps, 'transparent' | 'children'>) => (
  <WholeWindow>
    {!transparent && <StatusBar barStyle="dark-content" />}
    <Opening>{children}</Opening>
  </WholeWindow>
);
