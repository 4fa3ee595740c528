import { requireNativeView } from 'expo';
import type { KeepAwakeComponent } from './types';

/**
 * In our own module, since the library knows only one activity: while a waiting room held the main one awake, a call in
 * the other would go dark.
 */
export const KeepAwake: KeepAwakeComponent = requireNativeView('CallSupport');
