export interface PageData {
  /** Android keeps what web pages store, such as a chat's conversation, also for private ones. Their cookies stay. */
  clear(): Promise<void>;
}
