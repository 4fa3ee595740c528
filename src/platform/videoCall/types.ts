import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Another person in the session. */
export interface Participant {
  id: string;
  /** The text that the server has attached to this person's connection. */
  data: string;
}

export interface RemoteStream {
  id: string;
  participant: Participant;
  /** Whether the stream had a picture when it arrived. Only later changes are reported. */
  hasVideo: boolean;
}

export interface Credentials {
  apiKey: string;
  sessionId: string;
  token: string;
}

/** No event comes after the session's component has closed. Errors aren't reported. */
export interface SessionEvents {
  onConnected?(): void;
  /** Only called after `onConnected`. The session doesn't connect again. */
  onDisconnected?(): void;
  onParticipantJoined?(participant: Participant): void;
  onParticipantLeft?(participant: Participant): void;
  onStreamCreated?(stream: RemoteStream): void;
  onStreamDestroyed?(stream: RemoteStream): void;
  /** A signal from somebody else; one's own aren't reported. */
  onSignal?(type: string): void;
}

export interface VideoSessionHandle {
  /** Sends a signal to everybody. Does nothing unless the session is connected. */
  signal(type: string): void;
}

/** The session is open while its component is drawn. To use other credentials, change its `key`. */
export interface VideoSessionProps extends Credentials, SessionEvents {
  ref?: Ref<VideoSessionHandle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Sends camera and microphone to the session around it while it is drawn, and shows the camera's picture. */
export interface OwnVideoProps {
  audio: boolean;
  video: boolean;
  camera: 'front' | 'back';
  style?: StyleProp<ViewStyle>;
}

/** Plays the sound of everybody else in the session while it is drawn. */
export interface RemoteVideoProps {
  /** The only stream whose picture is shown, in `style`. */
  shownStreamId?: string;
  style?: StyleProp<ViewStyle>;
  onVideoChange?(stream: RemoteStream, hasVideo: boolean): void;
  /** The stream still belongs to the session, but its data no longer arrive. */
  onInterrupted?(stream: RemoteStream): void;
}
