import type { Store } from 'redux';
import { logInfo } from '../crash';
import { withoutGaps } from '../helpers/withoutGaps';
import { isRecord, restoreSlices, type Slices } from './restore';

/** What persistence needs of the device's storage. */
interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** A slice that is stored: under which key, and how its text is encoded. */
export interface PersistedSlice {
  slice: string;
  key: string;
  /** Selects the part of the slice to store. By default, all of it. */
  select?(value: unknown): unknown;
  /** Changes the stored part before it goes into the state. By default, nothing changes. */
  restore?(stored: Slices): Slices;
  encode?(text: string): string;
  decode?(text: string): string;
  /** Called when the stored text is damaged, after it has been removed. */
  onDamaged?(): void;
}

interface Persistor {
  /** Stops writing. */
  pause(): void;
  /** Restores the slices that haven't been read yet. From then on, writes every change. */
  persist(): Promise<void>;
  /**
   * Adds a slice, which the next `persist` restores. If there is one of that name, the new entry replaces it, but the
   * state stays.
   */
  add(entry: PersistedSlice): void;
  isRestored(): boolean;
  /** Whether the storage may still hold an older state of this slice, which couldn't be restored. */
  isLost(slice: string): boolean;
  /** Resolves once all changes up to now are written. What couldn't be written earlier is tried once more. */
  flush(): Promise<void>;
  subscribe(listener: () => void): () => void;
}

/** Reads a stored slice. Null if there is none, "lost" if it can't be read or is damaged. A damaged text is removed. */
async function readBack(storage: KeyValueStorage, entry: PersistedSlice): Promise<Slices | null | 'lost'> {
  const text = await storage.getItem(entry.key).catch(() => undefined);
  if (text === undefined) return 'lost';
  if (text === null) return null;
  try {
    const stored: unknown = JSON.parse(entry.decode ? entry.decode(text) : text);
    // Older versions of the application stored the answers of servers with the `null` items in their lists.
    if (isRecord(stored)) return withoutGaps(stored);
    throw new Error('not a record');
  } catch {
    // The error's message could contain stored data, so it isn't logged.
    logInfo(`stored state: slice ${entry.slice} is damaged and starts anew`);
    await storage.removeItem(entry.key).catch(() => undefined);
    entry.onDamaged?.();
    return 'lost';
  }
}

export function createPersistor(store: Store, storage: KeyValueStorage): Persistor {
  const entries = new Map<string, PersistedSlice>();
  const read = new Set<string>();
  const lost = new Set<string>();
  const written = new Map<string, unknown>();
  /** Slices whose last write failed, as on a full phone. `flush` and the next write of any slice try them again. */
  const failed = new Set<string>();
  const listeners = new Set<() => void>();
  /** The state at the start, to see which slices have changed since. */
  let initial: Slices | undefined;
  let paused = true;
  let restored = false;
  let writing: Promise<void> | null = null;

  const currentSlice = (slice: string): unknown => (store.getState() as Slices)[slice];

  async function restore() {
    const first = initial ?? (store.getState() as Slices);
    initial = first;
    const pending = [...entries.values()].filter(({ slice }) => !read.has(slice));
    const found = await Promise.all(pending.map(async (entry) => ({ entry, stored: await readBack(storage, entry) })));
    const slices: Record<string, Slices> = {};
    for (const { entry, stored } of found) {
      const { slice } = entry;
      read.add(slice);
      written.set(slice, first[slice]);
      // A slice that has already changed since the start isn't restored.
      if (stored === 'lost' || (stored && currentSlice(slice) !== first[slice])) lost.add(slice);
      else if (stored) slices[slice] = entry.restore?.(stored) ?? stored;
    }
    if (Object.keys(slices).length > 0) store.dispatch(restoreSlices(slices));
    for (const { entry, stored } of found) {
      if (stored && slices[entry.slice] === stored) written.set(entry.slice, currentSlice(entry.slice));
    }
  }

  const isDirty = (slice: string) => !paused && read.has(slice) && written.get(slice) !== currentSlice(slice);
  const hasChanges = () => [...entries.keys()].some(isDirty);
  const isDue = ({ slice }: PersistedSlice) => isDirty(slice) || (!paused && failed.has(slice));

  async function writeEntry(entry: PersistedSlice) {
    const value = currentSlice(entry.slice);
    written.set(entry.slice, value);
    const text = JSON.stringify(entry.select ? entry.select(value) : value);
    await storage.setItem(entry.key, entry.encode ? entry.encode(text) : text);
    failed.delete(entry.slice);
  }

  async function writeChanges() {
    do {
      // Waits for other changes of the same moment, to write them together.
      await Promise.resolve();
      for (const entry of entries.values()) {
        // Asked only now, because the writing may have been paused during the last write.
        if (!isDue(entry)) continue;
        await writeEntry(entry).catch(() => {
          failed.add(entry.slice);
          logInfo(`stored state: slice ${entry.slice} could not be written`);
        });
      }
    } while (hasChanges());
    // In the same step as the last look at the changes, or one made in between would not be written.
    writing = null;
  }

  function write(): Promise<void> {
    writing ??= writeChanges();
    return writing;
  }

  store.subscribe(() => {
    if (!writing && hasChanges()) void write();
  });

  return {
    pause: () => {
      paused = true;
    },
    persist: async () => {
      await restore();
      paused = false;
      restored = true;
      for (const listener of listeners) listener();
      await write();
    },
    add: (entry) => {
      entries.set(entry.slice, entry);
    },
    isRestored: () => restored,
    isLost: (slice) => !read.has(slice) || lost.has(slice),
    flush: write,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
