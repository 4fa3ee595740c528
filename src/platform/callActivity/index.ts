import { requireNativeModule } from 'expo';
import { AppRegistry } from 'react-native';
import { CALL_ROOT, type CallActivity } from './types';

export const callActivity: CallActivity = {
  register: (getRoot) => void AppRegistry.registerComponent(CALL_ROOT, getRoot),
  close: () => requireNativeModule<{ closeCallActivity(): void }>('CallSupport').closeCallActivity(),
};
