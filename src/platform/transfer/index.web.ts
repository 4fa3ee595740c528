import axios from 'axios';
import { readFile } from '../files/index.web';
import { inLowerCase } from '../http/inLowerCase';
import type { Transfer } from './types';

export type { TransferAnswer, TransferProgress } from './types';

export const transfer: Transfer = {
  put: async ({ url, path, headers, signal, onProgress }) => {
    const file = await readFile(path);
    // The file gets the header's type, because a browser may send the file's own type instead of the header.
    const body = file.slice(0, file.size, headers['content-type']);
    const answer = await axios.put<string>(url, body, {
      headers,
      signal,
      responseType: 'text',
      maxRedirects: 0,
      validateStatus: null,
      onUploadProgress: ({ loaded }) => onProgress({ loaded, total: file.size }),
    });
    return { status: answer.status, headers: inLowerCase(answer.headers), body: answer.data };
  },
};
