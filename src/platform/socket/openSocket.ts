import { io } from 'socket.io-client';

interface SocketOptions {
  query: Record<string, string | number>;
  /** How many times a broken connection is tried again, and the pause before each try. */
  attempts: number;
  delayMs: number;
}

export interface Socket {
  on<Message>(name: string, listener: (message: Message) => void): void;
  emit(name: string, message: object): void;
  removeAllListeners(): void;
  close(): void;
}

/** With the library's 20 seconds, a slow service would be left before it answers, and asked again, for ever. */
const PATIENCE_MS = 60_000;

/** Opens a new Socket.IO connection, which uses only a websocket. */
export function openSocket(address: string, { query, attempts, delayMs }: SocketOptions): Socket {
  return io(address, {
    query,
    transports: ['websocket'],
    forceNew: true,
    timeout: PATIENCE_MS,
    reconnectionAttempts: attempts,
    reconnectionDelay: delayMs,
    // All pauses are equal. By default they would grow and vary.
    reconnectionDelayMax: delayMs,
    randomizationFactor: 0,
  });
}
