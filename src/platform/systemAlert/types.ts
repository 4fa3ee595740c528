interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

interface SystemAlertOptions {
  /** Android only: a touch outside or the back action closes the alert, without calling any button. */
  cancelable?: boolean;
}

/** Shows the system's own alert dialog and returns at once. If no buttons are given, it has an "OK". */
export type SystemAlert = (
  title: string,
  message?: string,
  buttons?: SystemAlertButton[],
  options?: SystemAlertOptions,
) => void;
