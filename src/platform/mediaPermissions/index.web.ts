import { playedPermission } from '../browser/playedPermission';
import { type CameraStatus, EnumCameraStatus } from '../camera/status';
import type { Permission } from './types';

/** A browser only asks for the permission when a stream is opened. */
async function tryToOpen(constraints: MediaStreamConstraints): Promise<CameraStatus> {
  try {
    for (const track of (await navigator.mediaDevices.getUserMedia(constraints)).getTracks()) track.stop();
  } catch (error) {
    // A missing or busy device doesn't mean that the member refused.
    if (error instanceof DOMException && error.name === 'NotAllowedError') return EnumCameraStatus.denied;
  }
  return EnumCameraStatus.granted;
}

function browserPermission(name: PermissionName, constraints: MediaStreamConstraints): Permission {
  // Kept here too, because not every browser remembers the answer or lets a page read it.
  let answer: CameraStatus = EnumCameraStatus.notDetermined;
  return {
    status: async () => {
      const known = await navigator.permissions.query({ name }).catch(() => undefined);
      return known && known.state !== 'prompt' ? known.state : answer;
    },
    request: async () => {
      answer = await tryToOpen(constraints);
      return answer;
    },
  };
}

const hasDevices = Boolean(globalThis.navigator?.mediaDevices);

export const cameraPermission: Permission = hasDevices
  ? browserPermission('camera', { video: true })
  : playedPermission('camera', 'Permitir o uso da câmera?');

/** A browser doesn't ask again after a refusal; the simulated permission does. */
export const isCameraBlocked = async () => hasDevices && (await cameraPermission.status()) === EnumCameraStatus.denied;

export const microphonePermission: Permission = hasDevices
  ? browserPermission('microphone', { audio: true })
  : playedPermission('microphone', 'Permitir o uso do microfone?');
