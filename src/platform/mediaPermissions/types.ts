import type { CameraStatus } from '../camera/status';

/** Of the camera or the microphone. They stand apart from the camera, so that start-up can read them without it. */
export interface Permission {
  /** Without asking. */
  status(): Promise<CameraStatus>;
  /** Shows the system's prompt where the status still allows one. */
  request(): Promise<CameraStatus>;
}
