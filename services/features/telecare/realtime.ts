/*
 * Runs the Socket.IO server that carries news between patients, their other clients and the
 * operator's side. A handshake is turned away while the service is down; otherwise the client is
 * matched to a session, and the member found is kept in `socket.data` for later messages. After
 * 'ready', the messages of a socket either join it to a room or relay data to the others in a room
 * it has joined. Failures in both stages are recorded and answered through one wrapper. Other code
 * speaks to a room with `send` and learns of joins through `onJoined`, which holds a single
 * listener.
 */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { Member } from '../../data/members.ts';
import { operators } from '../../data/operators.ts';
import type { Shared } from '../../server/feature.ts';
import { insist, Refusal } from '../../server/route.ts';
import { findFault } from '../../server/shape.ts';
import { kinds } from './meetings.ts';

const QUERY = { authorization: 'text', clientType: 'text', bundle: 'text', instanciaAplicacao: 'text' } as const;
/**
 * Engine.IO puts these in the query for its own use, so they are taken out before the client's own
 * fields are checked.
 */
const OF_THE_PROTOCOL = ['EIO', 'transport', 't', 'b64'];
/**
 * "meeting/meeting-7301/fila-espera" gives the id "meeting-7301" and a second group that marks the
 * queue; without the suffix that group is undefined. An id cannot contain a slash.
 */
const ROOM = /^meeting\/([^/]+)(\/fila-espera)?$/;

export const waitingRoom = (idMeeting: string) => `meeting/${idMeeting}`;
export const queueRoom = (idMeeting: string) => `${waitingRoom(idMeeting)}/fila-espera`;

/** The real-time service: the waiting rooms and the queue's rooms. */
export class RealtimeService {
  readonly #shared: Shared;
  /**
   * With `destroyUpgrade` off, upgrade requests meant for another handler on the same HTTP server
   * are left open instead of being destroyed after a delay.
   */
  readonly #io = new Server({
    transports: ['websocket'],
    serveClient: false,
    destroyUpgrade: false,
    allowRequest: (_request, answer) => answer(null, !this.#isDown),
  });
  #isDown = false;
  /** Why connections and messages were refused, the newest first. */
  readonly refusals: string[] = [];
  onJoined = (_joined: { member: Member; idMeeting: string; isQueue: boolean }) => {};

  constructor(shared: Shared) {
    this.#shared = shared;
  }

  /**
   * Nothing is stored: a client that joins the room later does not receive what was sent before.
   */
  send = (room: string, event: string, fields = {}) =>
    void this.#io.to(room).emit('receive-data', { event, ...fields });

  /** The room of each open socket; an empty text if it has not joined one yet. */
  rooms = () =>
    [...this.#io.sockets.sockets.values()].map(({ id, rooms }) => [...rooms].find((room) => room !== id) ?? '');

  /** Closes all connections as if the network had failed, so that the clients connect again by themselves. */
  cut() {
    // Closing the transport lets clients reconnect. `socket.disconnect()` would count as a
    // deliberate goodbye, after which they stay away.
    for (const { conn } of this.#io.sockets.sockets.values()) conn.close();
  }

  setDown(isDown: boolean) {
    // Set before the cut, so that clients coming back at once already find the service down.
    this.#isDown = isDown;
    if (isDown) this.cut();
  }

  attach(server: HttpServer) {
    this.#io.attach(server);
    // `next` with undefined lets the client in; with an error the connection is refused.
    this.#io.use((socket, next) => next(this.#refusalOf(() => (socket.data = this.#identify(socket)))));
    this.#io.on('connection', (socket) => {
      socket.onAny((name, message) => {
        // A refused message leaves the socket open, so the client can go on after the 'exception'.
        const refusal = this.#refusalOf(() => this.#hear(socket, name, message));
        if (refusal) socket.emit('exception', { message: refusal.message });
      });
      socket.emit('ready');
    });
    return () => this.#io.close();
  }

  /**
   * Returns undefined on success. An unexpected error is replaced by a general text, both for the
   * client and in `refusals`. The step must be synchronous, as a rejected promise would not be
   * caught here.
   */
  #refusalOf(step: () => unknown) {
    try {
      step();
    } catch (error) {
      const refusal = error instanceof Refusal ? error : new Error('O serviço falhou.');
      this.refusals.unshift(refusal.message);
      return refusal;
    }
  }

  #identify({ handshake }: Socket): Member {
    const query = Object.fromEntries(Object.entries(handshake.query).filter(([key]) => !OF_THE_PROTOCOL.includes(key)));
    insist(findFault(query, QUERY, 'A consulta'));
    insist(query.clientType !== 'beneficiario' && '"clientType" deve ser "beneficiario".');
    insist(!/^[12]$/.test(String(query.instanciaAplicacao)) && '"instanciaAplicacao" deve ser "1" ou "2".');
    const operator = operators.find(({ aplicacao }) => aplicacao.bundle === query.bundle);
    insist(!operator && 'O bundle não é de nenhuma operadora.');
    const session = this.#shared.sessions.find(String(query.authorization), operator);
    if (!session) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
    return session.member;
  }

  #hear(socket: Socket, name: string, message: { name: string; to: string; data: object }) {
    if (name === 'join-room') {
      insist(findFault(message, { name: 'text' }, 'A mensagem "join-room"'));
      return this.#join(socket, message.name);
    }
    insist(name !== 'send-data' && 'Só há as mensagens "join-room" e "send-data".');
    insist(findFault(message, { to: 'text', data: 'record' }, 'A mensagem "send-data"'));
    // This keeps a client from sending into a meeting it has not joined. The relay below leaves
    // out the sender.
    insist(!socket.rooms.has(message.to) && 'Só se enviam dados à sala em que se entrou.');
    socket.to(message.to).emit('receive-data', message.data);
  }

  #join(socket: Socket, room: string) {
    const member: Member = socket.data;
    const [, idMeeting, queue] = ROOM.exec(room) ?? [];
    insist(!idMeeting && 'A sala deve ser "meeting/ID" ou "meeting/ID/fila-espera".');
    // Looked up for this member before joining, so a failed lookup leaves the socket outside the
    // room.
    const { tipoMeeting } = this.#shared.meetings.find(member, idMeeting);
    insist(queue && tipoMeeting !== kinds.urgent && 'Só o pronto atendimento tem fila.');
    socket.join(room);
    socket.to(room).emit('client-joined');
    // Called after the join, so whatever the listener sends to the room reaches this socket too.
    this.onJoined({ member, idMeeting, isQueue: Boolean(queue) });
  }
}
