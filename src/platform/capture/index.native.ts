import { Platform } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';
import { toAddress, toPath } from '../files/paths';
import type { Capture } from './types';

export const capture: Capture = {
  // The library gives an address on Android, a path on iOS.
  png: async (view) => toAddress(await captureRef(view, { format: 'png', result: 'tmpfile' })),
  release: (address) => releaseCapture(Platform.OS === 'ios' ? toPath(address) : address),
};
