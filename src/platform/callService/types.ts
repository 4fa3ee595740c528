import type { AndroidActivity } from '../notifications/types';

/** The notification for an ongoing call: its texts, and the activity that a press on it opens. */
export interface CallNotice {
  title: string;
  body: string;
  activity: AndroidActivity;
}

/** Android silences the microphone of an application in the background, unless a service with a notification runs. */
export interface CallService {
  /**
   * Keeps the microphone open; its permission must be granted. Android starts the service only in the foreground: now,
   * or on the next return. The returned function ends it.
   */
  hold(notice: CallNotice): () => void;
}
