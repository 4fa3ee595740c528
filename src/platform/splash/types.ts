/** The picture that covers the application while it starts. */
export interface Splash {
  /** Keeps the picture until `hide`. Must be called before anything is drawn. */
  keep(): void;
  /** Hiding it again does nothing. */
  hide(): void;
}
