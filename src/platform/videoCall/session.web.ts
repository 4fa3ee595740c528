import { io, type Socket } from 'socket.io-client';
import { build } from '../build/index.web';
import { Peer, type RtcMessage } from './peer.web';
import type { Credentials, RemoteStream, RemoteVideoProps, SessionEvents } from './types';

/**
 * A person in the session, as the local services describe them. The simulated professional shows a picture, not a
 * camera.
 */
interface Seat {
  id: string;
  data: string;
  stream?: { id: string; hasVideo: boolean; picture?: string };
}

type Watcher = Pick<RemoteVideoProps, 'onVideoChange' | 'onInterrupted'>;

const host = () => build.settings.environments.production.apiHost;

const toParticipant = ({ id, data }: Seat) => ({ id, data });

const toStream = (seat: Seat | undefined): RemoteStream | undefined =>
  seat?.stream && { id: seat.stream.id, hasVideo: seat.stream.hasVideo, participant: toParticipant(seat) };

/** A video session over the local services. Without WebRTC everything works except picture and sound. */
export class Session {
  readonly watchers = new Set<Watcher>();
  private readonly socket: Socket;
  private readonly events: () => SessionEvents;
  private readonly peers = new Map<string, Peer>();
  private seats: Seat[] = [];
  private own?: MediaStream;

  constructor(auth: Credentials, events: () => SessionEvents) {
    this.events = events;
    this.socket = io(host(), { path: '/video', transports: ['websocket'], reconnection: false, forceNew: true, auth })
      .on('connect', () => events().onConnected?.())
      .on('disconnect', () => events().onDisconnected?.())
      .on('seats', (seats: Seat[]) => this.update(seats.filter(({ id }) => id !== this.socket.id)))
      .on('signal', (from: string, type: string) => from !== this.socket.id && events().onSignal?.(type))
      .on('rtc', (from: string, message: RtcMessage) => this.peers.get(from)?.receive(message))
      .on('stalled', (id: string) => this.interrupt(id));
  }

  signal(type: string) {
    if (this.socket.connected) this.socket.emit('signal', type);
  }

  announce(stream: { hasVideo: boolean } | null) {
    this.socket.emit('publish', stream);
  }

  publish(own: MediaStream | undefined) {
    this.own = own;
    for (const peer of this.peers.values()) peer.publish(own);
  }

  /** What to play for a stream: a picture's address, or the camera and microphone of the other browser. */
  sourceOf({ participant }: RemoteStream) {
    const picture = this.seatOf(participant.id)?.stream?.picture;
    return picture ? host() + picture : this.peers.get(participant.id)?.media;
  }

  close() {
    this.socket.off().close();
    for (const peer of this.peers.values()) peer.close();
  }

  private seatOf = (id: string) => this.seats.find((seat) => seat.id === id);

  private interrupt(id: string) {
    const stream = toStream(this.seatOf(id));
    if (stream) for (const watcher of this.watchers) watcher.onInterrupted?.(stream);
  }

  private update(seats: Seat[]) {
    const earlier = this.seats;
    this.seats = seats;
    for (const seat of earlier) if (!this.seatOf(seat.id)) this.leave(seat);
    for (const seat of seats) {
      const before = earlier.find(({ id }) => id === seat.id);
      if (!before) this.join(seat);
      this.compare(toStream(before), toStream(seat));
    }
  }

  private join(seat: Seat) {
    this.events().onParticipantJoined?.(toParticipant(seat));
    if (!globalThis.RTCPeerConnection || seat.stream?.picture) return;
    const peer = new Peer({
      send: (message) => this.socket.emit('rtc', seat.id, message),
      onInterrupted: () => this.interrupt(seat.id),
    });
    peer.publish(this.own);
    this.peers.set(seat.id, peer);
  }

  private leave(seat: Seat) {
    this.peers.get(seat.id)?.close();
    this.peers.delete(seat.id);
    this.compare(toStream(seat), undefined);
    this.events().onParticipantLeft?.(toParticipant(seat));
  }

  private compare(before: RemoteStream | undefined, now: RemoteStream | undefined) {
    if (!before) return now && this.events().onStreamCreated?.(now);
    if (!now) return this.events().onStreamDestroyed?.(before);
    if (before.hasVideo !== now.hasVideo)
      for (const watcher of this.watchers) watcher.onVideoChange?.(now, now.hasVideo);
  }
}
