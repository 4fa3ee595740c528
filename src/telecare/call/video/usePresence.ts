import { useEffect, useEffectEvent, useState } from 'react';
import { removeLatestMeeting } from '../../../calls/storedMeeting';
import { useTimeout } from '../useTimeout';

const ABSENCE_MS = 20_000;

/** Follows the session and the professional in it, and tells when either is lost. */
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
