import type { CameraStatus } from '../camera/status';

/**
 * The permission for the camera or the microphone. In a folder of its own, so that start-up doesn't load the camera.
 */
export interface Permission {
  /** Reads the status without asking the member. */
  status(): Promise<CameraStatus>;
  /** Shows the system's prompt where the status still allows one. */
  request(): Promise<CameraStatus>;
}
