import type { OpenSocket } from './types';

export const openSocket: OpenSocket = (address, { query, attempts, delayMs }) => {
  // Most starts need no socket.
  const { io }: typeof import('socket.io-client') = require('socket.io-client');
  return io(address, {
    query,
    transports: ['websocket'],
    forceNew: true,
    reconnectionAttempts: attempts,
    reconnectionDelay: delayMs,
    // Left alone, the pauses grow and vary.
    reconnectionDelayMax: delayMs,
    randomizationFactor: 0,
  });
};
