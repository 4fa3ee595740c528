/*
 * Plays an NTP server behind UDP sockets. A datagram that is sent comes back as an event named
 * after its socket's id, with a time that is the device's clock plus `aheadMs`.
 */
import { type Fake, kept, sendsEvents } from '../device.ts';

type Done = (error?: unknown, result?: object) => void;

/** The time server that every datagram reaches, and the ids of the sockets that are open. */
export const timeServer = kept(() => ({ aheadMs: 0, answers: true, sockets: new Set<number>() }));

function replyTo(request: Buffer, time: number) {
  const reply = Buffer.alloc(48);
  reply.set([0x24, 2]);
  // The client's transmit timestamp returns as the originate timestamp, by which an NTP client can
  // match the reply to its request.
  request.copy(reply, 24, 40);
  // NTP counts seconds from 1900, so 1,700,000,000 becomes 3,908,988,800. The remainder keeps
  // later times within 32 bits, as `writeUInt32BE` throws beyond them.
  reply.writeUInt32BE((Math.floor(time / 1000) + 2_208_988_800) % 2 ** 32, 40);
  return reply.toString('base64');
}

export const fake: Fake = (device, { emit }) => {
  const server = timeServer(device);
  const { clock } = device;
  return {
    turbo: {
      UdpSockets: {
        ...sendsEvents,
        createSocket: (id: number) => void server.sockets.add(id),
        bind: (_id: number, _port: number, address: string, _options: object, done: Done) =>
          void clock.after(0, () => done(null, { address, port: 50_000 })),
        send: (id: number, base64: string, port: number, address: string, done: Done) => {
          // Sending succeeds even when no answer will come.
          clock.after(0, () => done());
          if (!server.answers) return;
          const data = replyTo(Buffer.from(base64, 'base64'), clock.now + server.aheadMs);
          clock.after(20, () => emit(`udp-${id}-data`, { data, address, port, ts: `${clock.now}` }));
        },
        close: (id: number, done: Done) => {
          server.sockets.delete(id);
          clock.after(0, () => done());
        },
      },
    },
  };
};
