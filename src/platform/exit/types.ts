/** Both end the process at once: what is not stored by then is lost. */
export interface Exit {
  /** Removes only the call's activity from Android's recent applications. */
  exitApp(): void;
  /** Removes the application itself too. */
  forceCloseApp(): void;
}
