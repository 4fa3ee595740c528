import { playedCamera } from './played';
import type { Code, CodeType } from './types';

/** A camera that runs. */
export interface Lens {
  photo(): Promise<Blob>;
  /** Reports the codes in sight until the returned function is called. */
  watch(types: readonly CodeType[], report: (codes: Code[]) => void): () => void;
  close(): void;
}

const PAUSE_MS = 200;
const formats = { qr: 'qr_code', 'ean-13': 'ean_13' } as const;

// Always the same object, since a new one loads the decoder again. Without it the decoder would come from the internet.
const overrides = { locateFile: () => '/zxing_reader.wasm' };

async function readCodes(video: HTMLVideoElement, types: readonly CodeType[]): Promise<Code[]> {
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides });
  const found = await new BarcodeDetector({ formats: types.map((type) => formats[type]) }).detect(video);
  return found.map(({ rawValue }) => ({ value: rawValue }));
}

function watch(video: HTMLVideoElement, types: readonly CodeType[], report: (codes: Code[]) => void) {
  let watching = true;
  const look = async () => {
    if (!watching) return;
    const codes = await readCodes(video, types).catch(() => []);
    setTimeout(look, PAUSE_MS);
    if (watching && codes.length > 0) report(codes);
  };
  look();
  return () => {
    watching = false;
  };
}

function photograph(video: HTMLVideoElement): Promise<Blob> {
  const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight);
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.8 });
}

async function openStream(place: HTMLElement): Promise<Lens> {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
  });
  const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true, srcObject: stream });
  Object.assign(video.style, { height: '100%', objectFit: 'cover', width: '100%' });
  const close = () => {
    for (const track of stream.getTracks()) track.stop();
    video.remove();
  };
  place.append(video);
  await video.play().catch((error) => {
    close();
    throw error;
  });
  return { photo: () => photograph(video), watch: (types, report) => watch(video, types, report), close };
}

/** The marks that begin and end a JPEG. */
const EMPTY_JPEG = [0xff, 0xd8, 0xff, 0xd9];

async function openPlayed(): Promise<Lens> {
  if (!playedCamera.present) throw new Error('There is no camera.');
  return {
    photo: async () => {
      if (!playedCamera.takesPhotos) throw new Error('The shot failed.');
      return new Blob([Uint8Array.from(EMPTY_JPEG)], { type: 'image/jpeg' });
    },
    watch: (types, report) => {
      const watcher = (type: CodeType, codes: Code[]) => types.includes(type) && report(codes);
      playedCamera.watchers.add(watcher);
      return () => playedCamera.watchers.delete(watcher);
    },
    close: () => undefined,
  };
}

/** Starts the camera and shows its picture in `place`. */
export const openLens = (place: HTMLElement | null): Promise<Lens> =>
  globalThis.document && place ? openStream(place) : openPlayed();
