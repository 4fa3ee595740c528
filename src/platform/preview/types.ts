export interface Preview {
  /**
   * Shows a file of the cache in the system's document preview. Rejects when it does not open. The phone keeps the file
   * until the next one is shown, because the preview still reads it.
   */
  open(path: string): Promise<void>;
}
