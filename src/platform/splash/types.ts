/** The picture that covers the application while it starts. */
export interface Splash {
  /** Keeps it up until `hide`; called before the first drawing. */
  keep(): void;
  /** Hiding it again does nothing. */
  hide(): void;
}
