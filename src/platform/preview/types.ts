export interface Preview {
  /** Shows one of the application's files in the system's document preview. Rejects when it does not open. */
  open(path: string): Promise<void>;
}
