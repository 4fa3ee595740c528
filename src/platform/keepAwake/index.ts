/*
 * Leaves the work to Expo's hook, which lasts while the component is mounted.
 */
import { useKeepAwake } from 'expo-keep-awake';
import type { KeepAwakeComponent } from './types';

export const KeepAwake: KeepAwakeComponent = () => {
  useKeepAwake();
  return null;
};
