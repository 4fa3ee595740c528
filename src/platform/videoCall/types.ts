import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Somebody else in the session. */
export interface Participant {
  id: string;
  /** The text that the server gave their connection. */
  data: string;
}

export interface RemoteStream {
  id: string;
  participant: Participant;
  /** When the stream arrived. */
  hasVideo: boolean;
}

export interface Credentials {
  apiKey: string;
  sessionId: string;
  token: string;
}

/** None of them comes once the session has been taken down. Errors aren't reported. */
export interface SessionEvents {
  onConnected?(): void;
  /** Only after `onConnected`. The session doesn't come back. */
  onDisconnected?(): void;
  onParticipantJoined?(participant: Participant): void;
  onParticipantLeft?(participant: Participant): void;
  onStreamCreated?(stream: RemoteStream): void;
  onStreamDestroyed?(stream: RemoteStream): void;
  /** The others' signals, never one's own. */
  onSignal?(type: string): void;
}

export interface VideoSessionHandle {
  /** Sends to everybody; nothing while the session isn't connected. */
  signal(type: string): void;
}

/** Open while it is drawn. Other credentials need another `key`. */
export interface VideoSessionProps extends Credentials, SessionEvents {
  ref?: Ref<VideoSessionHandle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Publishes camera and microphone while it is drawn, inside a connected session, and shows the camera. */
export interface OwnVideoProps {
  audio: boolean;
  video: boolean;
  camera: 'front' | 'back';
  style?: StyleProp<ViewStyle>;
}

/** Plays the sound of all the others' streams while it is drawn, inside a session. */
export interface RemoteVideoProps {
  /** The one stream that is seen too, filling `style`. The others take no room. */
  shownStreamId?: string;
  style?: StyleProp<ViewStyle>;
  onVideoChange?(stream: RemoteStream, hasVideo: boolean): void;
  /** The stream is still in the session, but no longer arrives. */
  onInterrupted?(stream: RemoteStream): void;
}
