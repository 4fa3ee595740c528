/** The permission to let a ringing call take the whole screen. */
export interface FullScreen {
  /** From Android 14 on. Every other phone holds it without being asked. */
  isNeeded: boolean;
  isAllowed(): Promise<boolean>;
  /** Leaves for the system's page of the permission; the application learns the choice when it is back in front. */
  openSettings(): void;
}
