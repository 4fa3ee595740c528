/** Both end the process at once: what is not stored by then is lost. */
export interface Exit {
  exitApp(): void;
  /** Also takes the application out of Android's recent tasks. */
  forceCloseApp(): void;
}
