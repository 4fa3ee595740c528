/** Opens addresses in other applications, and receives the links that open this one. */
export interface Links {
  /** Whether some installed application can open the address. Never rejects. */
  canOpen(url: string): Promise<boolean>;
  /** Rejects if no application can open the address. */
  open(url: string): Promise<void>;
  /** The address that started the application. */
  initial(): Promise<string | null>;
  /** Hears the links that open the application while it runs. The returned function ends the subscription. */
  subscribe(listener: (url: string) => void): () => void;
  /** Shows the application's page in the system settings. Never rejects. */
  openSettings(): Promise<void>;
}
