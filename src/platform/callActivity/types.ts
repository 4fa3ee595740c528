import type { ComponentType } from 'react';

export const CALL_ROOT = 'incomingCall';

/** The Android activity that a call notification launches. It draws a root of its own, in the application's process. */
export interface CallActivity {
  /** `getRoot` is called when the activity first opens. */
  register(getRoot: () => ComponentType): void;
  /** Whether the member saw this activity last, and not the main one. */
  isInFront(): boolean;
  /** Brings the open activity to the front. */
  show(): void;
  /**
   * Whether the activity shows over the phone's lock. A new one does. An open one that belongs to an earlier process can't
   * be changed, so `true` ends it, and the next call opens a new one.
   */
  setOverLock(isOverLock: boolean): void;
  /** Ends only this activity. What it covered shows again, which may be another application; with `true`, the main one. */
  close(showsMain?: boolean): void;
  /** The system's back reaches both roots. Until the returned function is called, only `onBack` handles it. */
  takeBack(onBack: () => void): () => void;
}
