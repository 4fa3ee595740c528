import { type PropsWithChildren, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from '../../../core/store';
import {
  type Participant,
  type RemoteStream,
  VideoSession,
  type VideoSessionHandle,
} from '../../../platform/videoCall';
import { CloseButton } from '../CloseButton';
import { closeDialog } from '../closeDialog';
import { END_CALL, isProfessional } from './professional';

const SIGNAL_PAUSE_MS = 500;

interface SessionProps extends PropsWithChildren {
  apiKey?: string;
  sessionId?: string;
  token?: string;
  /** Whether a professional is present. */
  isConnected: boolean;
  isAgendaFullscreen: boolean;
  callbackDestroyed: () => void;
  callbackFinishMeeting: () => void;
  callbackSessionConnected: (isConnected: boolean) => void;
  /** These three are only called for professionals. */
  removeConnection: (professional: Participant) => void;
  addStream: (stream: RemoteStream) => void;
  removeStream: (stream: RemoteStream) => void;
  setIsLoadingFinishMeeting: (isFinishing: boolean) => void;
}

/** The video session and the button that hangs up. The session only opens with a token. */
export function SessionComponent({ apiKey = '', sessionId, token, isConnected, children, ...call }: SessionProps) {
  const dispatch = useDispatch();
  const session = useRef<VideoSessionHandle>(null);
  // A ref, because the professional may arrive or leave while the member is being asked whether to hang up.
  const isPresent = useRef(isConnected);
  useEffect(() => {
    isPresent.current = isConnected;
  }, [isConnected]);

  function hangUp() {
    call.setIsLoadingFinishMeeting(true);
    if (!isPresent.current) return call.callbackFinishMeeting();
    session.current?.signal(END_CALL);
    // Not `useTimeout`, which is cancelled when this view closes. That happens right after hanging up.
    setTimeout(call.callbackFinishMeeting, SIGNAL_PAUSE_MS);
  }

  return (
    <>
      {token && sessionId ? (
        <VideoSession
          ref={session}
          apiKey={apiKey}
          sessionId={sessionId}
          token={token}
          style={StyleSheet.absoluteFill}
          onConnected={() => call.callbackSessionConnected(true)}
          onDisconnected={() => call.callbackSessionConnected(false)}
          onParticipantLeft={(left) => isProfessional(left) && call.removeConnection(left)}
          onStreamCreated={(stream) => isProfessional(stream.participant) && call.addStream(stream)}
          onStreamDestroyed={(stream) => isProfessional(stream.participant) && call.removeStream(stream)}
          onSignal={(type) => type === END_CALL && call.callbackDestroyed()}
        >
          {children}
        </VideoSession>
      ) : null}
      {!call.isAgendaFullscreen && (
        <CloseButton label="Encerrar chamada" onPress={() => dispatch(closeDialog(hangUp))} />
      )}
    </>
  );
}
