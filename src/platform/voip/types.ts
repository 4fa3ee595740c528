/** A push as the operator's service sent it. */
export interface VoipPush {
  /** The id of the call on the system's screen, also if the service gave none. */
  uuid?: string;
  idr?: string | number;
  idf?: string | number;
  payload?: { evento?: number; responsavelAtendimento?: { nome?: string } };
}

export interface VoipListeners {
  onToken(token: string): void;
  onPush(push: VoipPush): void;
  /** The pushes that came before there was a listener, oldest first. Given only once. */
  onEarlyPushes(pushes: VoipPush[]): void;
}

/** The pushes that announce a call on iOS. For each, our native code opens the system's call screen. */
export interface Voip {
  /** Takes one set of listeners at a time. The returned function ends the subscription. */
  subscribe(listeners: VoipListeners): () => void;
  /** Asks for the token, which arrives at `onToken`. */
  register(): void;
  complete(uuid: string): void;
}
