import { Platform } from 'react-native';
import type { CallWay } from './types';

export const callWay = (): CallWay => (Platform.OS === 'ios' ? 'ios' : 'android');
