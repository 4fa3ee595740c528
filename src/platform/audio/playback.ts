import type { Audio, AudioState, Device, Player, RemoteControls, Track } from './types';

export const unloaded: AudioState = { loading: true, playing: false, position: 0, duration: 0 };

/** A stop or a failure releases the platform's player, and the next play loads the file again. */
function follow(device: Device, track: Track, onChange: (state: AudioState) => void): Player & RemoteControls {
  let state = unloaded;
  let player: Player | undefined;

  const change = (changed: Partial<AudioState>) => {
    state = { ...state, ...changed };
    onChange(state);
  };
  const release = () => {
    player?.release();
    player = undefined;
  };
  const giveUp = (position: number) => {
    release();
    change({ loading: false, playing: false, position });
  };
  const pause = () => {
    player?.pause();
    change({ playing: false });
  };
  const seek = (position: number) => {
    if (!state.loading) player?.seek(position);
    change({ position });
  };

  const onStatus = (status: AudioState) => {
    // Buffering after a seek doesn't count as loading, so the button stays.
    if (!state.loading) return change({ ...status, loading: false, duration: status.duration || state.duration });
    if (status.loading) return;
    if (state.position > 0) player?.seek(state.position);
    change({ ...status, position: state.position });
  };
  const onEnd = () => {
    // Pause first: a playing file would start again from the beginning.
    pause();
    seek(0);
  };
  const load = () => {
    change({ loading: true });
    return device.load(track, { onStatus, onEnd, onError: () => giveUp(state.position) });
  };
  const play = () => {
    player ??= load();
    player.play();
  };

  player = load();
  return { play, pause, seek, release, stop: () => giveUp(0) };
}

export function createAudio(device: Device): Audio {
  let current: RemoteControls | undefined;

  return {
    registerPlaybackService: () =>
      device.listen({
        play: () => current?.play(),
        pause: () => current?.pause(),
        seek: (seconds) => current?.seek(seconds),
        stop: () => current?.stop(),
      }),
    open(track, onChange) {
      const player = follow(device, track, onChange);
      return {
        ...player,
        play() {
          if (current !== player) current?.pause();
          current = player;
          player.play();
        },
        release() {
          if (current === player) current = undefined;
          player.release();
        },
      };
    },
  };
}
