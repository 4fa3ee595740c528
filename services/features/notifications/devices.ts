import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';

/** A message as the messaging service delivers it to an Android phone. */
export interface Delivery {
  messageId: string;
  data: Record<string, string>;
  notification?: { body: string };
  /** Ignored by a browser that plays an iPhone. */
  androidOnly?: boolean;
}

/** Each channel has its own tokens. A VoIP push contains the operator's record unchanged. */
type Channel = 'push' | 'voip';

interface Waiting {
  token: string;
  channel: Channel;
  delivery: object;
  until: number;
}

/** Knows which member each push token belongs to (the last one who registered it), and which browser has the token. */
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

  /**
   * A device that is offline gets the message if it comes back within `lifetime`. Returns how many devices the member
   * has.
   */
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

  /** Several tabs of one installation count as one phone; the newest tab gets the messages. */
  #socketOf(token: string) {
    return this.#sockets.findLast(({ handshake }) => handshake.auth.token === token);
  }

  #deliver() {
    const due = this.#waiting.filter(({ until }) => until > Date.now());
    this.#waiting = due.filter(({ token }) => !this.#socketOf(token));
    for (const { token, channel, delivery } of due) this.#socketOf(token)?.emit(channel, delivery);
  }
}
