import { AccessibilityInfo } from 'react-native';
import type { MoveReader } from './types';

export type { Spoken } from './types';

export const moveReader: MoveReader = (view) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
