interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/** Shows the platform's own alert dialog and returns at once. Without buttons it has one, "OK". */
export type SystemAlert = (title: string, message?: string, buttons?: SystemAlertButton[]) => void;
