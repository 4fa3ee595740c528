export interface PageData {
  /**
   * Removes what web pages have stored, such as a chat's conversation or a login, and the cookies of the application's own
   * requests. Android also stores that of private pages. On iOS also removes the cached answers of servers.
   */
  clear(): Promise<void>;
}
