interface SocketOptions {
  query: Record<string, string | number>;
  /** How often the socket tries by itself to connect again, and the pause before each time. */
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
export function openSocket(address: string, { query, attempts, delayMs }: SocketOptions): Socket {
  // Loaded with the first socket, because most starts need none.
  const { io }: typeof import('socket.io-client') = require('socket.io-client');
  return io(address, {
    query,
    transports: ['websocket'],
    forceNew: true,
    reconnectionAttempts: attempts,
    reconnectionDelay: delayMs,
    // By default the pauses grow and vary.
    reconnectionDelayMax: delayMs,
    randomizationFactor: 0,
  });
}
