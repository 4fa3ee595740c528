/** Both functions end the process at once: what is not stored by then is lost. */
export interface Exit {
  /** Also removes the call's activity from Android's recent applications, but not the application. */
  exitApp(): void;
  /** Also removes the whole application from them. */
  forceCloseApp(): void;
}
