import { useState } from 'react';
import { invertCamera, isForeground } from '../../../calls/meeting';
import type { EnumCameraPosition } from '../../../calls/slice';
import { useIsInFront } from '../../../platform/modal';
import { OwnVideo } from '../../../platform/videoCall';
import { useAppStateActions } from '../../../ui/hooks';
import { cameraContainerStyle, useHeaderTop } from '../../layout';
import { useTimeout } from '../useTimeout';

const CAMERA_RESTART_MS = 200;

export type CameraPosition = keyof typeof EnumCameraPosition;

interface PublisherProps {
  publishAudio: boolean;
  publishVideo: boolean;
  cameraPosition: CameraPosition;
  sessionIsConnected: boolean;
}

/** The member's own camera and microphone. The background stops the picture, and another screen in front stops both. */
export function PublisherComponent({ publishAudio, publishVideo, cameraPosition, sessionIsConnected }: PublisherProps) {
  const top = useHeaderTop();
  const isInFront = useIsInFront();
  const [isActive, setActive] = useState(true);
  // The system stops the camera of an application in the background; turning it round and back starts it again.
  const [isRestarting, setRestarting] = useState(false);

  useAppStateActions({
    onChange: (state) => setActive(isForeground(state)),
    onForeground: () => setRestarting(true),
  });
  useTimeout(isRestarting, CAMERA_RESTART_MS, () => setRestarting(false));

  if (!sessionIsConnected) return null;
  return (
    <OwnVideo
      audio={publishAudio && isInFront}
      video={publishVideo && isInFront && isActive}
      camera={isRestarting ? invertCamera(cameraPosition) : cameraPosition}
      style={[cameraContainerStyle, { top }]}
    />
  );
}
