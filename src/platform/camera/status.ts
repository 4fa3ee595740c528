/** Permission to use the camera or the microphone; only "granted" means that it was given. */
export const EnumCameraStatus = {
  authorized: 'authorized',
  notDetermined: 'not-determined',
  denied: 'denied',
  restricted: 'restricted',
  granted: 'granted',
} as const;
export type CameraStatus = (typeof EnumCameraStatus)[keyof typeof EnumCameraStatus];
