/** A pushed message, the same on both phones. */
export interface PushMessage {
  messageId?: string;
  /** The record that the operator sent. Undefined if it is missing or damaged. */
  content?: object;
  /** The message has a notification part, which the system shows by itself unless the application is in front. */
  hasNotification: boolean;
}

export interface PushListeners {
  onForeground(message: PushMessage): Promise<void>;
  /** If the message has started the process, that runs until this promise settles. */
  onBackground(message: PushMessage): Promise<void>;
  /** The member pressed the notification that the system showed for the message. */
  onOpened(message: PushMessage): Promise<void>;
  /** The messaging service has a new token. It also asks for one by itself, even in the background, where timers rest. */
  onNewToken(): void;
}

export interface Push {
  /**
   * On Android the registration token, on iOS the device token or null if it hasn't come yet. Rejects if the messaging
   * service gives none.
   */
  token(): Promise<string | null>;
  /** Deletes the token in the background: its messages stop, and the next token is a new one. Does nothing on iOS. */
  forgetToken(): void;
  /** Takes one set of listeners at a time. The returned function ends the subscription. */
  subscribe(listeners: PushListeners): () => void;
  /** The message whose notification started the application. It may also arrive at `onOpened`. */
  initial(): Promise<PushMessage | null>;
}
