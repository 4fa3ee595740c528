/** Where the browser keeps files: its cache storage, or the memory where there is none (in tests). */
interface FileStore {
  get(key: string): Promise<Blob | undefined>;
  set(key: string, content: Blob): Promise<void>;
  remove(key: string): Promise<void>;
  /** The key that was set last comes last. */
  keys(): Promise<string[]>;
}

function memoryStore(): FileStore {
  const entries = new Map<string, Blob>();
  return {
    get: async (key) => entries.get(key),
    set: async (key, content) => {
      entries.delete(key);
      entries.set(key, content);
    },
    remove: async (key) => {
      entries.delete(key);
    },
    keys: async () => [...entries.keys()],
  };
}

function cacheStore(): FileStore {
  const open = () => caches.open('files');
  const root = `${location.origin}/files`;
  const toUrl = (key: string) => root + key.split('/').map(encodeURIComponent).join('/');
  return {
    get: async (key) => (await (await open()).match(toUrl(key)))?.blob(),
    set: async (key, content) => (await open()).put(toUrl(key), new Response(content)),
    remove: async (key) => {
      await (await open()).delete(toUrl(key));
    },
    keys: async () => (await (await open()).keys()).map(({ url }) => decodeURIComponent(url.slice(root.length))),
  };
}

export const store = globalThis.caches ? cacheStore() : memoryStore();
