import type { AndroidActivity } from '../notifications/types';

/** What the notification says that stands for the call, and where a press on it leads. */
export interface CallNotice {
  title: string;
  body: string;
  activity: AndroidActivity;
}

/** Android silences the microphone of an application in the background, unless a service with a notification runs. */
export interface CallService {
  /**
   * Keeps the microphone open, which must be allowed. The service begins in the foreground: now or on the next return.
   * The returned function ends it.
   */
  hold(notice: CallNotice): () => void;
}
