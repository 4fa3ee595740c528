import { File, UploadTask } from 'expo-file-system';
import { toAddress } from '../files/paths';
import { inLowerCase } from '../http/inLowerCase';
import type { Transfer } from './types';

export type { TransferAnswer, TransferProgress } from './types';

export const transfer: Transfer = {
  put: async ({ url, path, headers, signal, onProgress }) => {
    const task = new UploadTask(new File(toAddress(path)), url, {
      httpMethod: 'PUT',
      // A background transfer on iOS would wait for days for a lost connection, and never report it.
      sessionType: 'foreground',
      headers,
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress({ loaded: bytesSent, total: totalBytes }),
    });
    try {
      const answer = await task.uploadAsync();
      return { status: answer.status, headers: inLowerCase(answer.headers), body: answer.body };
    } finally {
      task.release();
    }
  },
};
