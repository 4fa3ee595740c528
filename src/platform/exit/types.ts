/** Both end the process at once: what is not stored by then is lost. */
export interface Exit {
  /** Of Android's recent applications only the call's activity goes. */
  exitApp(): void;
  /** Also takes the application itself out of them. */
  forceCloseApp(): void;
}
