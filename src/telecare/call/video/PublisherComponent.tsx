import { useState } from 'react';
import { invertCamera, isForeground } from '../../../calls/meeting';
import type { EscolhasAtendimento } from '../../../calls/slice';
import { useIsInFront } from '../../../platform/modal';
import { OwnVideo } from '../../../platform/videoCall';
import { useAppStateActions } from '../../../ui/hooks';
import { isIOS } from '../../../ui/theme';
import { cameraContainerStyle, useHeaderTop } from '../../layout';
import { useTimeout } from '../useTimeout';

const CAMERA_RESTART_MS = 200;

interface PublisherProps extends EscolhasAtendimento {
  sessionIsConnected: boolean;
}

/** Sends the member's picture and sound. In the background only the sound, and behind another screen neither. */
export function PublisherComponent({ publishAudio, publishVideo, cameraPosition, sessionIsConnected }: PublisherProps) {
  const top = useHeaderTop();
  const isInFront = useIsInFront();
  const [isActive, setActive] = useState(true);
  // Both systems stop the camera in the background, even for a moment that changes nothing here. On iOS it starts again
  // after a switch to the other camera and back, on Android after a short time without video.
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
      video={publishVideo && isInFront && isActive && (isIOS() || !isRestarting)}
      camera={isRestarting && isIOS() ? invertCamera(cameraPosition) : cameraPosition}
      style={[cameraContainerStyle, { top }]}
    />
  );
}
