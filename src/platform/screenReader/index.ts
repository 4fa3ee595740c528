import { AccessibilityInfo, Platform } from 'react-native';
import { says as common } from './says';
import type { MoveReader, Says } from './types';

export type { Spoken } from './types';

export const moveReader: MoveReader = (view) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/** iOS knows only buttons and switches. For the rest React Native adds words, which are English in every language. */
const onIOS: Says = {
  choice: (role, isChosen) =>
    role === 'checkbox'
      ? { accessibilityRole: 'switch', 'aria-checked': isChosen }
      : { accessibilityRole: 'button', 'aria-selected': isChosen },
  tab: (isOpen) => ({ ...common.tab(isOpen), accessibilityValue: { text: 'aba' } }),
  fold: (isOpen) => ({
    accessibilityRole: 'button',
    accessibilityValue: { text: isOpen ? 'expandido' : 'recolhido' },
  }),
  busy: (isBusy) => ({ accessibilityValue: isBusy ? { text: 'ocupado' } : undefined }),
};

export const says = Platform.OS === 'ios' ? onIOS : common;
