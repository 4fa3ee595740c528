import { useKeepAwake as useLock } from 'expo-keep-awake';
import type { UseKeepAwake } from './types';

// Android can't end this once the activity has closed, as after a call, which has its own. The library would warn of
// it.
export const useKeepAwake: UseKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
