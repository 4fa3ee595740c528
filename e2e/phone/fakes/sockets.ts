import { setTimeout } from 'node:timers/promises';
import { type Fake, kept, sendsEvents } from '../device.ts';
import { deadEnds } from './http.ts';

/** Nobody can tell whether a message will be answered, so the phone's clock waits this long after each. */
const ANSWER_MS = 60;
const FAILURE_MS = 50;

const openSockets = kept(() => new Map<number, WebSocket>());

/**
 * Websockets really connect, but only for texts. After pressing a button of the services, a step must wait in real
 * time.
 */
export const fake: Fake = (device, { emit }) => {
  const sockets = openSockets(device);
  for (const socket of sockets.values()) Object.assign(socket, { onmessage: null, onclose: null }).close();
  sockets.clear();

  function connect(url: string, _protocols: unknown, _options: unknown, id: number) {
    if (deadEnds(device).some((address) => address.test(url))) {
      device.clock.after(FAILURE_MS, () => emit('websocketFailed', { id, message: 'The network is unreachable.' }));
      return;
    }
    const socket = new WebSocket(url);
    sockets.set(id, socket);
    socket.onopen = () => emit('websocketOpen', { id, protocol: '' });
    socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data });
    socket.onclose = ({ code, reason }) => emit('websocketClosed', { id, code, reason });
    const settled = new Promise((resolve) => {
      for (const event of ['message', 'close']) socket.addEventListener(event, resolve);
    });
    void device.clock.holdFor(settled);
  }

  function send(text: string, id: number) {
    sockets.get(id)?.send(text);
    void device.clock.holdFor(setTimeout(ANSWER_MS));
  }

  const close = (_code: number, _reason: string, id: number) => sockets.get(id)?.close();
  return { turbo: { WebSocketModule: { ...sendsEvents, connect, send, close } } };
};
