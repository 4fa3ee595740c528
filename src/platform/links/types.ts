/** Addresses that go to other applications, and those that come from them. */
export interface Links {
  /** Whether an installed application opens it. Never rejects. */
  canOpen(url: string): Promise<boolean>;
  /** Rejects when nothing opens it. */
  open(url: string): Promise<void>;
  /** The address that started the application. */
  initial(): Promise<string | null>;
  /** Addresses handed to the running application; the returned function ends the subscription. */
  subscribe(listener: (url: string) => void): () => void;
  /** Shows the application's page in the system settings. Never rejects. */
  openSettings(): Promise<void>;
}
