export interface SocketOptions {
  query: Record<string, string | number>;
  /** After a loss the socket tries again by itself, so often and so far apart. */
  attempts: number;
  delayMs: number;
}

export interface Socket {
  on<Message>(name: string, listener: (message: Message) => void): void;
  emit(name: string, message: object): void;
  removeAllListeners(): void;
  close(): void;
}

/** Opens a Socket.IO connection of its own, over a websocket only. */
export type OpenSocket = (address: string, options: SocketOptions) => Socket;
