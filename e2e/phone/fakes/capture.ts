/*
 * Stores the same small picture at each capture, under one fixed address, until a release deletes
 * it.
 */
import type { Fake } from '../device.ts';
import { storedFiles } from './files.ts';

const PATH = '/cache/snapshot.png';

export const fake: Fake = (device) => {
  const files = storedFiles(device);
  const given = device.os === 'ios' ? PATH : `file://${PATH}`;
  return {
    turbo: {
      RNViewShot: {
        captureRef: async () => {
          files.set(`file://${PATH}`, Buffer.from('picture'));
          return given;
        },
        releaseCapture: (address: string) => void (address === given && files.delete(`file://${PATH}`)),
      },
    },
  };
};
