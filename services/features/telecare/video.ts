import { randomUUID } from 'node:crypto';
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';

type UserType = 'beneficiario' | 'operadora';

interface Seat {
  id: string;
  idMeeting: string;
  userType: UserType;
  /** Missing for the automatic professional, who shows a picture instead of a camera. */
  socket?: Socket;
  stream?: { id: string; hasVideo: boolean; picture?: string };
}

const API_KEY = 'local';
const PICTURE = '/files/zelumar/profissional.svg';
const sessionOf = (idMeeting: string) => `sessao-${idMeeting}`;

/**
 * The video service of the browser version: it says who is in a session and passes signals and WebRTC's offers on.
 * Picture and sound go straight from one browser to the other.
 */
export class VideoService {
  readonly #tokens = new Map<string, Pick<Seat, 'idMeeting' | 'userType'>>();
  #seats: Seat[] = [];
  /** The meetings in which patient and professional have been together. */
  readonly held = new Set<string>();
  onMemberJoined = (_idMeeting: string) => {};

  /** The credentials of a session, for one side of it. */
  admit(idMeeting: string, userType: UserType) {
    const token = `video-${randomUUID()}`;
    this.#tokens.set(token, { idMeeting, userType });
    return { apiKey: API_KEY, sessionId: sessionOf(idMeeting), token };
  }

  list = () =>
    this.#seats.map(({ idMeeting, userType, stream }) => ({ idMeeting, userType, hasVideo: stream?.hasVideo }));

  has = (idMeeting: string, userType: UserType) => this.#in(idMeeting, userType).length > 0;

  seatAutomatic(idMeeting: string) {
    if (!this.has(idMeeting, 'operadora')) this.#addAutomatic(idMeeting);
  }

  /** Somebody else joins, and then whoever was there leaves. */
  relieve(idMeeting: string) {
    const earlier = this.#in(idMeeting, 'operadora');
    this.#addAutomatic(idMeeting);
    for (const seat of earlier) this.#leave(seat);
  }

  #addAutomatic(idMeeting: string) {
    const stream = { id: randomUUID(), hasVideo: true, picture: PICTURE };
    this.#seats.push({ id: randomUUID(), idMeeting, userType: 'operadora', stream });
    this.#announce(idMeeting);
  }

  setProfessionalCamera(idMeeting: string, hasVideo: boolean) {
    for (const { stream } of this.#in(idMeeting, 'operadora')) if (stream) stream.hasVideo = hasVideo;
    this.#announce(idMeeting);
  }

  signalAsProfessional(idMeeting: string, type: string) {
    for (const seat of this.#in(idMeeting, 'operadora')) this.#signal(seat, type);
  }

  /** The professional's picture stops arriving, though they are still in the session. */
  stall(idMeeting: string) {
    for (const { id } of this.#in(idMeeting, 'operadora')) this.#emit(idMeeting, 'stalled', id);
  }

  remove(idMeeting: string, userType: UserType) {
    for (const seat of this.#in(idMeeting, userType)) this.#leave(seat);
  }

  reset() {
    for (const seat of this.#seats) this.#leave(seat);
    this.held.clear();
  }

  attach(server: HttpServer) {
    const io = new Server(server, { path: '/video', transports: ['websocket'], destroyUpgrade: false });
    io.use((socket, next) => {
      const { apiKey, sessionId, token } = socket.handshake.auth;
      const holder = this.#tokens.get(token);
      if (!holder || apiKey !== API_KEY || sessionId !== sessionOf(holder.idMeeting))
        return next(new Error('As credenciais não são desta sessão de vídeo.'));
      socket.data = holder;
      next();
    });
    io.on('connection', (socket) => this.#join({ ...socket.data, id: socket.id, socket }, socket));
    return () => io.close();
  }

  #join(seat: Seat, socket: Socket) {
    const { idMeeting } = seat;
    // A session has only one professional, so the professional's page replaces the automatic one.
    if (seat.userType === 'operadora') this.remove(idMeeting, 'operadora');
    this.#seats.push(seat);
    socket.on('publish', (stream?: { hasVideo?: unknown }) => {
      seat.stream = stream ? { id: `stream-${seat.id}`, hasVideo: stream.hasVideo === true } : undefined;
      this.#announce(idMeeting);
    });
    socket.on('signal', (type: unknown) => this.#signal(seat, String(type)));
    socket.on('rtc', (to: unknown, message: unknown) => {
      const receiver = this.#in(idMeeting).find(({ id }) => id === to);
      receiver?.socket?.emit('rtc', seat.id, message);
    });
    socket.on('disconnect', () => this.#leave(seat));
    this.#announce(idMeeting);
    if (seat.userType === 'beneficiario') this.onMemberJoined(idMeeting);
  }

  #leave(seat: Seat) {
    if (!this.#seats.includes(seat)) return;
    this.#seats = this.#seats.filter((other) => other !== seat);
    seat.socket?.disconnect(true);
    const others = this.#in(seat.idMeeting);
    // If only the automatic professional is left, they leave too.
    if (others.every(({ socket }) => !socket)) this.#seats = this.#seats.filter((other) => !others.includes(other));
    this.#announce(seat.idMeeting);
  }

  #in = (meeting: string, side?: UserType) =>
    this.#seats.filter(({ idMeeting, userType }) => idMeeting === meeting && (!side || userType === side));

  #emit(idMeeting: string, event: string, ...values: unknown[]) {
    for (const { socket } of this.#in(idMeeting)) socket?.emit(event, ...values);
  }

  /** A signal reaches its sender too. */
  #signal = ({ id, idMeeting }: Seat, type: string) => this.#emit(idMeeting, 'signal', id, type);

  #announce(idMeeting: string) {
    if (this.has(idMeeting, 'beneficiario') && this.has(idMeeting, 'operadora')) this.held.add(idMeeting);
    const seats = this.#in(idMeeting).map(({ id, userType, stream }) => ({
      id,
      data: JSON.stringify({ userType }),
      stream,
    }));
    this.#emit(idMeeting, 'seats', seats);
  }
}
