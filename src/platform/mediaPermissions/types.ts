import type { CameraStatus } from '../camera/status';

/** For the camera or the microphone. Apart from the camera's folder, so that start-up can ask without loading it. */
export interface Permission {
  /** Without asking. */
  status(): Promise<CameraStatus>;
  /** Shows the system's prompt where the status still allows one. */
  request(): Promise<CameraStatus>;
}
