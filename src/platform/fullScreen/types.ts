/** The permission to let a ringing call take the whole screen. */
export interface FullScreen {
  /** True from Android 14 on. Other phones always have the permission. */
  isNeeded: boolean;
  isAllowed(): Promise<boolean>;
  /** Opens the system's page for this permission. The choice is known once the application is back in front. */
  openSettings(): void;
}
