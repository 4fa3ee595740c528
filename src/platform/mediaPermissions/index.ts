import { requireNativeModule } from 'expo';
import type { Camera, PermissionResponse } from 'expo-camera';
import { type CameraStatus, EnumCameraStatus } from '../camera/status';
import type { Permission } from './types';

/** Called directly, because importing the library's own functions would load its camera preview at start-up. */
const native = () => requireNativeModule<typeof Camera>('ExpoCamera');

const toStatus = ({ status }: PermissionResponse): CameraStatus =>
  status === 'undetermined' ? EnumCameraStatus.notDetermined : status;

export const cameraPermission: Permission = {
  status: async () => toStatus(await native().getCameraPermissionsAsync()),
  request: async () => toStatus(await native().requestCameraPermissionsAsync()),
};

/** After a refusal: the system no longer asks, and only its settings can change that. */
export const isCameraBlocked = async () => !(await native().getCameraPermissionsAsync()).canAskAgain;

export const microphonePermission: Permission = {
  status: async () => toStatus(await native().getMicrophonePermissionsAsync()),
  request: async () => toStatus(await native().requestMicrophonePermissionsAsync()),
};
