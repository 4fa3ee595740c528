/** Everything below `authorized` means that nothing may be shown. */
export const NotificationPermission = { notDetermined: -1, denied: 0, authorized: 1 } as const;
export type NotificationPermission = (typeof NotificationPermission)[keyof typeof NotificationPermission];

export interface Notifications {
  permission(): Promise<NotificationPermission>;
  /** Asks when the system still allows it; the answer is the permission as it then stands. */
  requestPermission(): Promise<NotificationPermission>;
}
