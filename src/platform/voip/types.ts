/** As the operator's service sent it. */
export interface VoipPush {
  uuid?: string;
  idr?: string | number;
  idf?: string | number;
  payload?: { evento?: number; responsavelAtendimento?: { nome?: string } };
}

export interface VoipListeners {
  onToken(token: string): void;
  onPush(push: VoipPush): void;
  /** The pushes that came before anybody listened, oldest first. They are told once. */
  onEarlyPushes(pushes: VoipPush[]): void;
}

/** The pushes that announce a call on iOS. The native side raises the system's call screen for them. */
export interface Voip {
  /** For one set of listeners. The returned function ends the subscription. */
  subscribe(listeners: VoipListeners): () => void;
  /** The token comes to `onToken`. */
  register(): void;
  complete(uuid: string): void;
}
