/** A pushed message, the same on both phones. */
export interface PushMessage {
  messageId?: string;
  /** The record that the operator sent; nothing where it is missing or damaged. */
  content?: object;
  /** It has a notification part, which the system shows by itself unless the application is in front. */
  hasNotification: boolean;
}

export interface PushListeners {
  onForeground(message: PushMessage): Promise<void>;
  /** A process that was started for the message lives until this is done. */
  onBackground(message: PushMessage): Promise<void>;
  /** The member pressed what the system showed for it. */
  onOpened(message: PushMessage): Promise<void>;
}

export interface Push {
  /** Android: the registration token; iOS: the device token, if it has come. Fails where the service can't give one. */
  token(): Promise<string | null>;
  /** Gives the token up, in the background: nothing more comes for it, and the next one is new. Not on iOS. */
  forgetToken(): void;
  /** For one set of listeners. The returned function ends the subscription. */
  subscribe(listeners: PushListeners): () => void;
  /** The message whose notification started the application. It may have come as opened too. */
  initial(): Promise<PushMessage | null>;
}
