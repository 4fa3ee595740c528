export interface RtcMessage {
  description?: RTCSessionDescriptionInit;
  candidate?: RTCIceCandidateInit;
}

interface PeerEvents {
  send(message: RtcMessage): void;
  onInterrupted(): void;
}

/** Exchanges picture and sound with one other browser. That browser makes the offer, for both directions. */
export class Peer {
  readonly media = new MediaStream();
  private readonly connection = new RTCPeerConnection();
  private readonly events: PeerEvents;
  private steps = Promise.resolve();
  private own?: MediaStream;

  constructor(events: PeerEvents) {
    this.events = events;
    const { connection } = this;
    connection.ontrack = ({ track }) => this.media.addTrack(track);
    connection.onicecandidate = ({ candidate }) => candidate && events.send({ candidate: candidate.toJSON() });
    connection.onconnectionstatechange = () => connection.connectionState === 'failed' && events.onInterrupted();
  }

  receive({ description, candidate }: RtcMessage) {
    this.inTurn(() => (description ? this.answer(description) : this.connection.addIceCandidate(candidate)));
  }

  publish(own: MediaStream | undefined) {
    this.own = own;
    this.inTurn(() => this.sendOwn());
  }

  close() {
    this.connection.close();
  }

  /** Runs the steps one after the other. Their errors are ignored: the connection's state shows whether it failed. */
  private inTurn(step: () => Promise<void>) {
    this.steps = this.steps.then(step).catch(() => undefined);
  }

  private async answer(offer: RTCSessionDescriptionInit) {
    await this.connection.setRemoteDescription(offer);
    await this.sendOwn();
    await this.connection.setLocalDescription();
    this.events.send({ description: this.connection.localDescription?.toJSON() });
  }

  private async sendOwn() {
    for (const line of this.connection.getTransceivers()) {
      line.direction = 'sendrecv';
      await line.sender.replaceTrack(
        this.own?.getTracks().find(({ kind }) => kind === line.receiver.track.kind) ?? null,
      );
    }
  }
}
