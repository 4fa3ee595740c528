/** "active" is the foreground; iOS passes through "inactive" on its way to "background". */
export type AppStateName = 'active' | 'inactive' | 'background' | 'unknown' | 'extension';

export interface AppStateMonitor {
  current(): AppStateName;
  /** Reports every change; the returned function ends the subscription. */
  subscribe(listener: (state: AppStateName) => void): () => void;
}
