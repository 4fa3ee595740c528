import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';

/** A message as the messaging service delivers it to an Android phone. */
export interface Delivery {
  messageId: string;
  data: Record<string, string>;
  notification?: { body: string };
  /** A browser that plays an iPhone drops it. */
  androidOnly?: boolean;
}

/** Each has tokens of its own. A VoIP push is the operator's record as it stands. */
type Channel = 'push' | 'voip';

interface Waiting {
  token: string;
  channel: Channel;
  delivery: object;
  until: number;
}

/** The member of each push token, until another one brings it, and the way to the browser that holds it. */
export class Devices {
  readonly #members = new Map<string, { login: string; channel: Channel }>();
  #sockets: Socket[] = [];
  #waiting: Waiting[] = [];

  register(token: string, login: string, channel: Channel = 'push') {
    this.#members.set(token, { login, channel });
  }

  list() {
    return [...this.#members].map(([token, owner]) => ({ token, ...owner, connected: Boolean(this.#socketOf(token)) }));
  }

  /** A device that is away gets it when it comes back in time. Says how many devices the member has. */
  send(login: string, delivery: object, lifetime = Number.POSITIVE_INFINITY, channel: Channel = 'push'): number {
    const devices = this.list().filter((device) => device.login === login && device.channel === channel);
    this.#waiting.push(...devices.map(({ token }) => ({ token, channel, delivery, until: Date.now() + lifetime })));
    this.#deliver();
    return devices.length;
  }

  attach(server: HttpServer) {
    const io = new Server(server, {
      path: '/push',
      transports: ['websocket'],
      serveClient: false,
      destroyUpgrade: false,
    });
    io.on('connection', (socket) => {
      this.#sockets.push(socket);
      socket.on('disconnect', () => {
        this.#sockets = this.#sockets.filter((other) => other !== socket);
      });
      this.#deliver();
    });
    return () => io.close();
  }

  /** Tabs of one installation are one phone: the newest stands for it. */
  #socketOf(token: string) {
    return this.#sockets.findLast(({ handshake }) => handshake.auth.token === token);
  }

  #deliver() {
    const due = this.#waiting.filter(({ until }) => until > Date.now());
    this.#waiting = due.filter(({ token }) => !this.#socketOf(token));
    for (const { token, channel, delivery } of due) this.#socketOf(token)?.emit(channel, delivery);
  }
}
