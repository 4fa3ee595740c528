import type { ComponentType } from 'react';

export const CALL_ROOT = 'incomingCall';

/** The Android activity that a call notification launches. It draws a root of its own, in the application's process. */
export interface CallActivity {
  /** The root is asked for when the activity first opens. */
  register(getRoot: () => ComponentType): void;
  /** Of the application's two activities, this is the one that the member saw last. */
  isInFront(): boolean;
  /** Ends this activity alone: what lay under it shows again. */
  close(): void;
  /** Both roots hear the system's back. This keeps it from the other one until the returned function is called. */
  takeBack(onBack: () => void): () => void;
}
