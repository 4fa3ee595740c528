import { once } from 'node:events';
import type { Server } from 'node:http';
import { type AddressInfo, createServer, type Socket } from 'node:net';

/** Lets only this machine reach the server, at both addresses that `localhost` may stand for. */
export async function listenOnLoopback(server: Server, wanted: number) {
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.once('close', () => sockets.delete(socket));
  });
  const twin = createServer({ allowHalfOpen: true, noDelay: true }, (socket) => server.emit('connection', socket));
  const port = await listenTwice(wanted);

  async function listenTwice(asked: number): Promise<number> {
    await once(server.listen(asked, '127.0.0.1'), 'listening');
    const taken = (server.address() as AddressInfo).port;
    try {
      await once(twin.listen(taken, '::1'), 'listening');
    } catch (error) {
      // Any other error means that this machine has no IPv6.
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') return taken;
      await once(server.close(), 'close');
      // With 0 the next round gets another free port; a port that the caller chose can't be
      // swapped.
      if (asked === 0) return listenTwice(0);
      throw error;
    }
    return taken;
  }

  async function close() {
    const closing = [server, twin].map((one) => new Promise((resolve) => one.close(resolve)));
    // `close` waits for open connections to end, so idle ones would hold it up.
    for (const socket of sockets) socket.destroy();
    await Promise.all(closing);
  }

  return { port, close };
}
