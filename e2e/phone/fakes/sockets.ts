import { setTimeout } from 'node:timers/promises';
import { type Fake, kept, sendsEvents } from '../device.ts';
import { deadEnds } from './http.ts';

/** Nobody can tell whether a message will be answered, so the phone's clock waits this long after each. */
const ANSWER_MS = 60;
const FAILURE_MS = 50;

const openSockets = kept(() => new Map<number, WebSocket>());

/** How long a server takes to answer a new socket, by the phone's clock. */
export const handshake = kept(() => ({ takesMs: 0 }));

/**
 * Websockets really connect, but only for texts. After pressing a button of the services, a step must wait in real
 * time.
 */
export const fake: Fake = (device, { emit }) => {
  const { clock } = device;
  const sockets = openSockets(device);
  for (const socket of sockets.values()) Object.assign(socket, { onmessage: null, onclose: null }).close();
  sockets.clear();

  const fail = (id: number) => emit('websocketFailed', { id, message: 'The network is unreachable.' });

  function open(url: string, id: number) {
    const socket = new WebSocket(url);
    sockets.set(id, socket);
    socket.onopen = () => emit('websocketOpen', { id, protocol: '' });
    socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data });
    // Only a farewell closes a socket. One that never opened, or breaks off, has failed.
    socket.onclose = ({ code, reason, wasClean }) =>
      wasClean ? emit('websocketClosed', { id, code, reason }) : fail(id);
    const settled = new Promise((resolve) => {
      for (const event of ['message', 'close']) socket.addEventListener(event, resolve);
    });
    void clock.holdFor(settled);
  }

  const connect = (url: string, _protocols: unknown, _options: unknown, id: number) => {
    const { takesMs } = handshake(device);
    if (deadEnds(device).some((address) => address.test(url))) clock.after(FAILURE_MS, () => fail(id));
    else if (takesMs > 0) clock.after(takesMs, () => open(url, id));
    else open(url, id);
  };

  function send(text: string, id: number) {
    sockets.get(id)?.send(text);
    void clock.holdFor(setTimeout(ANSWER_MS));
  }

  // Android can't close a socket that has yet to open: it opens all the same, and nobody hears it.
  const close = (_code: number, _reason: string, id: number) => sockets.get(id)?.close();
  return { turbo: { WebSocketModule: { ...sendsEvents, connect, send, close } } };
};
