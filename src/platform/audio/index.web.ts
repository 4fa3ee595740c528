import { createAudio } from './playback';
import type { Device } from './types';

export { unloaded } from './playback';
export type { AudioState, Player } from './types';

const statusEvents = ['loadedmetadata', 'durationchange', 'play', 'pause', 'timeupdate'];

const device: Device = {
  listen({ play, pause, seek, stop }) {
    const session = globalThis.navigator?.mediaSession;
    session?.setActionHandler('play', play);
    session?.setActionHandler('pause', pause);
    session?.setActionHandler('seekto', ({ seekTime = 0 }) => seek(seekTime));
    session?.setActionHandler('stop', stop);
  },
  load({ url, title, image }, { onStatus, onEnd, onError }) {
    const element = new Audio(url);
    const released = new AbortController();
    const session = globalThis.navigator?.mediaSession;
    const metadata = session && new MediaMetadata({ title, artwork: image ? [{ src: image }] : [] });

    const on = (event: string, listener: () => void) =>
      element.addEventListener(event, listener, { signal: released.signal });
    const report = () =>
      onStatus({
        loading: element.readyState === 0,
        playing: !element.paused,
        position: element.currentTime,
        duration: Number.isFinite(element.duration) ? element.duration : 0,
      });
    for (const event of statusEvents) on(event, report);
    on('ended', onEnd);
    on('error', onError);

    return {
      play() {
        if (session) session.metadata = metadata;
        // Ignored: real failures also arrive as events, and a pause before the playback begins rejects too.
        element.play().catch(() => undefined);
      },
      pause: () => element.pause(),
      seek(seconds) {
        element.currentTime = seconds;
      },
      release() {
        released.abort();
        if (session && session.metadata === metadata) session.metadata = null;
        element.removeAttribute('src');
        element.load();
      },
    };
  },
};

export const audio = createAudio(device);
