export interface StatusBarProps {
  /** The colour of the clock and the battery: "light-content" on a dark background. */
  barStyle?: 'light-content' | 'dark-content';
  hidden?: boolean;
}

/** What the navigation's outermost screens are told. */
export interface ScreenOptions {
  statusBarStyle?: 'light' | 'dark';
  statusBarHidden?: boolean;
}
