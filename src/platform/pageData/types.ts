export interface PageData {
  /**
   * Removes what web pages have stored, such as a chat's conversation. Android keeps that of private pages too. Their
   * cookies stay.
   */
  clear(): Promise<void>;
}
