import * as FileSystem from 'expo-file-system/legacy';
import { random } from '../random';
import { toAddress, toPath } from './paths';
import type { DownloadRequest, Files } from './types';

export { toFileName } from './paths';
export type { DownloadResult } from './types';

const fromAddress = (address: string | null) => toPath(decodeURIComponent(address ?? ''));

const remove = (path: string) => FileSystem.deleteAsync(toAddress(path), { idempotent: true });

const move = (from: string, to: string) => FileSystem.moveAsync({ from: toAddress(from), to: toAddress(to) });

const cacheDirectory = fromAddress(FileSystem.cacheDirectory);

async function clearCache() {
  const names = await FileSystem.readDirectoryAsync(toAddress(cacheDirectory));
  const removeFile = async (path: string) => {
    const { isDirectory } = await FileSystem.getInfoAsync(toAddress(path));
    if (!isDirectory) await remove(path);
  };
  await Promise.all(names.map((name) => removeFile(`${cacheDirectory}/${name}`)));
}

/**
 * The resumable kind of download, because the plain one never ends on Android when the connection breaks half-way, and
 * in the foreground, because iOS would otherwise repeat a failed one for ever.
 */
async function fetchTo({ url, to, headers, onProgress }: DownloadRequest) {
  const task = FileSystem.createDownloadResumable(
    url,
    toAddress(to),
    { headers, sessionType: FileSystem.FileSystemSessionType.FOREGROUND },
    ({ totalBytesWritten, totalBytesExpectedToWrite }) => {
      if (totalBytesExpectedToWrite > 0) onProgress?.(totalBytesWritten / totalBytesExpectedToWrite);
    },
  );
  try {
    const result = await task.downloadAsync();
    if (!result) throw new Error('The download was cancelled.');
    return result;
  } finally {
    // Ends the task's own subscription to the progress events.
    await task.cancelAsync().catch(() => undefined);
  }
}

export const files: Files = {
  cacheDirectory,
  documentsDirectory: fromAddress(FileSystem.documentDirectory),
  download: async (request) => {
    // Under a name of its own until it is whole, so that nobody reads half a file.
    const part = `${toPath(request.to)}.${random.uuid()}`;
    try {
      const { status, headers } = await fetchTo({ ...request, to: part });
      await move(part, request.to);
      return {
        status,
        headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])),
      };
    } catch (error) {
      await remove(part).catch(() => undefined);
      throw error;
    }
  },
  exists: async (path) => (await FileSystem.getInfoAsync(toAddress(path))).exists,
  makeDirectory: (path) => FileSystem.makeDirectoryAsync(toAddress(path), { intermediates: true }),
  move,
  copy: (from, to) => FileSystem.copyAsync({ from: toAddress(from), to: toAddress(to) }),
  remove,
  clearCache,
  readText: (path) => FileSystem.readAsStringAsync(toAddress(path)),
  writeText: (path, text) => FileSystem.writeAsStringAsync(toAddress(path), text),
  readBase64: (path) => FileSystem.readAsStringAsync(toAddress(path), { encoding: 'base64' }),
  writeBase64: (path, base64) => FileSystem.writeAsStringAsync(toAddress(path), base64, { encoding: 'base64' }),
};
