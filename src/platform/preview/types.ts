export interface Preview {
  /**
   * Shows one of the application's files in the system's document preview, after the one that is open, and only if
   * `isStillShown` is true by then. Rejects when it does not open.
   */
  open(path: string, isStillShown: () => boolean): Promise<void>;
}
