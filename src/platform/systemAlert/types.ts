interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

interface SystemAlertOptions {
  /** On Android a touch outside, or the back action, closes the alert, and no button is pressed. */
  cancelable?: boolean;
}

/** Shows the platform's own alert dialog and returns at once. Without buttons it has one, "OK". */
export type SystemAlert = (
  title: string,
  message?: string,
  buttons?: SystemAlertButton[],
  options?: SystemAlertOptions,
) => void;
