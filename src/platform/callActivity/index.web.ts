import { AppRegistry } from 'react-native';
import { life, restart } from '../browser/life';
import { CALL_ROOT, type CallActivity } from './types';

export const callActivity: CallActivity = {
  register: (getRoot) => void AppRegistry.registerComponent(CALL_ROOT, getRoot),
  close: () => restart({ isClosed: life.isClosed }),
};
