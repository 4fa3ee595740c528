import type { ViewProps } from 'react-native';
import { Opening } from '../liveRegion/LiveRegion';
import { WholeWindow } from '../safeArea';
import { StatusBar } from '../statusBar';
import { isTooSoon } from '../touch/settled';
import type { ModalProps } from './types';

/**
 * The modal's content reaches under the phone's bars, even if its screen ends at the tab bar. The second of two quick taps
 * on what has opened it neither chooses something unread nor closes it.
 */
export const ModalWindow = ({
  transparent,
  style,
  children,
}: Pick<ModalProps, 'transparent' | 'children'> & Pick<ViewProps, 'style'>) => (
  <WholeWindow onStartShouldSetResponderCapture={() => isTooSoon()} style={style}>
    {!transparent && <StatusBar barStyle="dark-content" />}
    <Opening>{children}</Opening>
  </WholeWindow>
);
