import { audio, unloaded } from './index.web';

const elements: Element[] = [];
const remote: Record<string, (details: object) => void> = {};

/** The parts of a browser's audio element that the player uses. */
class Element extends EventTarget {
  readyState = 0;
  paused = true;
  currentTime = 0;
  duration = Number.NaN;

  constructor() {
    super();
    elements.push(this);
  }

  report(event: string, changed: Partial<Element> = {}) {
    Object.assign(this, changed).dispatchEvent(new Event(event));
  }

  play = async () => this.report('play', { paused: false });
  pause = () => this.report('pause', { paused: true });
  load = () => this.report('emptied', { paused: true });
  removeAttribute() {}
}

const finishLoading = () => elements.at(-1)?.report('loadedmetadata', { readyState: 1, duration: 75 });

function open() {
  const bar = { state: unloaded };
  const player = audio.open({ url: 'podcast.mp3' }, (state) => Object.assign(bar, { state }));
  finishLoading();
  return Object.assign(bar, player);
}

beforeAll(() => {
  const setActionHandler = (action: string, handler: () => void) => Object.assign(remote, { [action]: handler });
  Object.assign(globalThis, { Audio: Element, MediaMetadata: class {} });
  Object.assign(navigator, { mediaSession: { setActionHandler } });
  audio.registerPlaybackService();
});

test('the remote controls drive the player that played last; after a stop it can play again', () => {
  const [first, second] = [open(), open()];
  second.play();
  first.play();
  expect([first.state.playing, second.state.playing]).toEqual([true, false]);

  remote.seekto({ seekTime: 30 });
  remote.pause({});
  expect(first.state).toMatchObject({ playing: false, position: 30 });
  remote.play({});
  expect(first.state.playing).toBe(true);

  remote.stop({});
  expect(first.state).toEqual({ loading: false, playing: false, position: 0, duration: 75 });
  first.play();
  finishLoading();
  expect(first.state.playing).toBe(true);

  first.release();
  remote.play({});
  expect(elements.filter(({ paused }) => !paused)).toEqual([]);
});

test('a file whose playback fails continues at the same position', () => {
  const bar = open();
  bar.play();
  elements.at(-1)?.report('timeupdate', { currentTime: 42 });
  elements.at(-1)?.report('error');
  expect(bar.state).toMatchObject({ loading: false, playing: false });
  bar.play();
  finishLoading();
  expect(elements.at(-1)).toMatchObject({ paused: false, currentTime: 42 });
});
