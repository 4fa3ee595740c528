import { useKeepAwake as useLock } from 'expo-keep-awake';
import type { UseKeepAwake } from './types';

// On Android the release fails once the activity is gone, which is how a call's own activity ends.
export const useKeepAwake: UseKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
