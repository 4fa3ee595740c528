/*
 * Opens a file in the system's preview; while another preview is open, it tries again every 500 ms
 * until this one opens or `isStillShown` gives false.
 */
import { File } from 'expo-file-system';
import { toAddress } from '../files/paths';
import type { Preview } from './types';

const PAUSE_MS = 500;

const isAnotherOpen = (error: unknown) => Object(error).code === 'ERR_FILE_PREVIEW_IN_PROGRESS';

export const preview: Preview = {
  open: async (path, isStillShown) => {
    while (isStillShown()) {
      try {
        return await new File(toAddress(path)).preview();
      } catch (error) {
        // Any other failure ends the waiting and reaches the caller.
        if (!isAnotherOpen(error)) throw error;
      }
      // iOS doesn't report when the member closes the other one.
      await new Promise<void>((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  },
};
