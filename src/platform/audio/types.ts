/** A sound file. The lock screen shows its title and picture. */
export interface Track {
  url: string;
  title?: string;
  image?: string;
}

/** Times are seconds. A file that cannot be played is neither loading nor playing. */
export interface AudioState {
  loading: boolean;
  playing: boolean;
  position: number;
  duration: number;
}

interface Controls {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
}

export interface Player extends Controls {
  release(): void;
}

/** What the lock screen, a headset or the browser's own media controls ask for. */
export interface RemoteControls extends Controls {
  stop(): void;
}

export interface Audio {
  /** Connects the remote controls to the player that played last. This doesn't load the library yet. */
  registerPlaybackService(): void;
  /**
   * Loads a file, paused. It plays on in the background and through the silent switch, reports about four times a
   * second, pauses when headphones are unplugged, and at its end waits at the start.
   */
  open(track: Track, onChange: (state: AudioState) => void): Player;
}

interface DeviceEvents {
  onStatus(status: AudioState): void;
  onEnd(): void;
  onError(): void;
}

/** What each platform implements; `playback.ts` does the rest. */
export interface Device {
  listen(remote: RemoteControls): void;
  load(track: Track, events: DeviceEvents): Player;
}
