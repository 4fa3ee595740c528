import { requireNativeModule } from 'expo';
import { AppRegistry, BackHandler } from 'react-native';
import { CALL_ROOT, type CallActivity } from './types';

/** Our own, in `modules/call-support`. */
const native = () =>
  requireNativeModule<{ isCallActivityInFront(): boolean; closeCallActivity(): void }>('CallSupport');

export const callActivity: CallActivity = {
  register: (getRoot) => void AppRegistry.registerComponent(CALL_ROOT, getRoot),
  isInFront: () => native().isCallActivityInFront(),
  close: () => native().closeCallActivity(),
  takeBack: (onBack) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => subscription.remove();
  },
};
