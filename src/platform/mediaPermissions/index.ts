import { requireNativeModule } from 'expo';
import type { Camera, PermissionResponse } from 'expo-camera';
import { type CameraStatus, EnumCameraStatus } from '../camera/status';
import type { Permission } from './types';

/** The native module itself, because importing the library's functions would load its camera preview at start-up. */
const native = () => requireNativeModule<typeof Camera>('ExpoCamera');

const toStatus = ({ status }: PermissionResponse): CameraStatus =>
  status === 'undetermined' ? EnumCameraStatus.notDetermined : status;

export const cameraPermission: Permission = {
  status: async () => toStatus(await native().getCameraPermissionsAsync()),
  request: async () => toStatus(await native().requestCameraPermissionsAsync()),
};

/** Whether the member has refused and the system no longer asks. Then only its settings can change that. */
export const isCameraBlocked = async () => !(await native().getCameraPermissionsAsync()).canAskAgain;

export const microphonePermission: Permission = {
  status: async () => toStatus(await native().getMicrophonePermissionsAsync()),
  request: async () => toStatus(await native().requestMicrophonePermissionsAsync()),
};
