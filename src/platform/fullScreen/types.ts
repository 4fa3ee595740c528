/** The permission to let a ringing call take the whole screen. */
export interface FullScreen {
  /** True from Android 14 on. Other phones don't ask for this permission. */
  isNeeded: boolean;
  isAllowed(): Promise<boolean>;
  /** Opens the system's page for this permission. Ask `isAllowed` again when the member returns. */
  openSettings(): void;
}
