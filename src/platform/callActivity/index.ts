import { requireNativeModule } from 'expo';
import { AppRegistry, BackHandler } from 'react-native';
import { CALL_ROOT, type CallActivity } from './types';

/** Our own module, in `modules/call-support`. */
interface Native {
  isCallActivityInFront(): boolean;
  showCallActivity(): void;
  setCallOverLock(isOverLock: boolean): void;
  showMainActivity(): void;
  closeCallActivity(): void;
}

const native = () => requireNativeModule<Native>('CallSupport');

export const callActivity: CallActivity = {
  register: (getRoot) => void AppRegistry.registerComponent(CALL_ROOT, getRoot),
  isInFront: () => native().isCallActivityInFront(),
  show: () => native().showCallActivity(),
  setOverLock: (isOverLock) => native().setCallOverLock(isOverLock),
  close: (showsMain) => {
    // First, because Android lets only an application in front do this.
    if (showsMain) native().showMainActivity();
    native().closeCallActivity();
  },
  takeBack: (onBack) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => subscription.remove();
  },
};
