import { useKeepAwake as useLock } from 'expo-keep-awake';
import type { UseKeepAwake } from './types';

// On Android the release fails once the activity is gone, as after a call, which has an activity of its own.
export const useKeepAwake: UseKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
