/*
 * Keeps the application's files in a map from address to bytes, and plays the older file interface
 * on top of it. The map has no entries for folders: `within` finds a folder's files by the
 * beginning of their addresses, so making a directory has nothing to do. Other fakes share the map
 * through `storedFiles`, and what they write can be read here.
 */
import { type Fake, kept, silentAsync } from '../device.ts';
import { fetchFile } from './http.ts';

interface Coding {
  encoding?: 'utf8' | 'base64';
}

interface Way {
  from: string;
  to: string;
}

class Files extends Map<string, Buffer> {
  /** A name has 255 bytes at most, and iPhones may store an accent apart from its letter. */
  override set(address: string, content: Buffer) {
    const name = decodeURIComponent(address.slice(address.lastIndexOf('/') + 1));
    // Counts the decomposed form: 86 times "é" takes 172 bytes composed but 258 decomposed, and is
    // refused.
    if (Buffer.byteLength(name.normalize('NFD')) > 255) throw new Error(`This name is too long: ${name}`);
    return super.set(address, content);
  }
}

/** The application's files by their addresses. A folder is there as long as a file is in it. */
export const storedFiles = kept(() => new Files());

/**
 * Without the closing slash, `/cache` would also match `/cache2/a`.
 */
const asFolder = (address: string) => address.replace(/\/?$/, '/');

/** The interface of `expo-file-system/legacy`. Downloads really go out. */
export const fake: Fake = (device, { error }) => {
  const files = storedFiles(device);
  const within = (folder: string) => [...files.keys()].filter((address) => address.startsWith(asFolder(folder)));

  function read(address: string): Buffer {
    const content = files.get(address);
    // An empty file passes, since a buffer of no bytes is still truthy.
    if (!content) throw error('ERR_FILE_NOT_EXISTS', `There is no file ${address}.`);
    return content;
  }

  async function download(url: string, uri: string, headers?: Record<string, string>) {
    try {
      const answer = await fetchFile(device, url, headers);
      // An answer such as 404 is stored as well, so the caller has to look at `status`. A name
      // that is too long ends in the `catch`, like a lost connection.
      files.set(uri, Buffer.from(await answer.arrayBuffer()));
      return { uri, status: answer.status, headers: Object.fromEntries(answer.headers) };
    } catch {
      throw error('ERR_FILESYSTEM_CANNOT_DOWNLOAD');
    }
  }

  return {
    expo: {
      ExponentFileSystem: {
        cacheDirectory: 'file:///cache/',
        documentDirectory: 'file:///files/',
        bundleDirectory: 'file:///app/',
        ...silentAsync('makeDirectoryAsync', 'networkTaskCancelAsync'),
        getInfoAsync: async (uri: string) => {
          const isDirectory = within(uri).length > 0;
          const exists = isDirectory || files.has(uri);
          // The place in the map serves as the time: a file added later has a higher number, and
          // overwriting keeps its place. A folder gets -1.
          const modificationTime = [...files.keys()].indexOf(uri);
          return { uri, isDirectory, exists, size: files.get(uri)?.length, modificationTime };
        },
        readDirectoryAsync: async (folder: string) => [
          ...new Set(within(folder).map((address) => address.slice(asFolder(folder).length).split('/')[0])),
        ],
        readAsStringAsync: async (address: string, { encoding }: Coding) => read(address).toString(encoding),
        writeAsStringAsync: async (address: string, text: string, { encoding }: Coding) => {
          files.set(address, Buffer.from(text, encoding));
        },
        copyAsync: async ({ from, to }: Way) => void files.set(to, read(from)),
        // `read` throws for a missing file before anything changes. `set` returns the map, which
        // allows the `delete` after it.
        moveAsync: async ({ from, to }: Way) => void files.set(to, read(from)).delete(from),
        deleteAsync: async (address: string) => {
          // `within` has collected its addresses before the first deletion. An address without
          // files passes silently.
          for (const gone of [address, ...within(address)]) files.delete(gone);
        },
        downloadResumableStartAsync: (
          url: string,
          to: string,
          _id: string,
          options: { headers?: Record<string, string> },
        ) => device.clock.holdFor(download(url, to, options.headers)),
      },
    },
  };
};
