import { useEffect, useEffectEvent, useState } from 'react';
import { removeLatestMeeting } from '../../../calls/storedMeeting';
import { useTimeout } from '../useTimeout';

const ABSENCE_MS = 20_000;

/**
 * Whether the session is connected and the professional is in it. Calls `onLost` if the session ends or the
 * professional stays away too long.
 */
export function usePresence(onPresent: () => void, onLost: () => void) {
  const [session, setSession] = useState<'opening' | 'connected' | 'dropped'>('opening');
  const [stream, setStream] = useState<string>();
  const [hasConnection, setHasConnection] = useState(false);
  const isConnected = stream !== undefined && hasConnection;
  const wasConnected = session !== 'opening';
  const tellPresent = useEffectEvent(onPresent);

  useEffect(() => {
    if (!wasConnected || !isConnected) return;
    tellPresent();
    void removeLatestMeeting();
  }, [wasConnected, isConnected]);
  useTimeout(wasConnected && !isConnected, ABSENCE_MS, onLost);

  return {
    sessionIsConnected: session === 'connected',
    stream,
    isConnected,
    setStream,
    setHasConnection,
    setSessionConnected(isUp: boolean) {
      setSession(isUp ? 'connected' : 'dropped');
      if (!isUp) onLost();
    },
  };
}
