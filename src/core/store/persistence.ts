import type { Store } from 'redux';
import { logInfo } from '../crash';
import { withoutGaps } from '../helpers/withoutGaps';
import { isRecord, restoreSlices, type Slices } from './restore';

/** The key-value store of the device, as far as persistence needs it. */
interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** One persisted slice: where it is kept and how its text is protected. */
export interface PersistedSlice {
  slice: string;
  key: string;
  /** Gives the part of the slice that is stored. Without it, everything is. */
  select?(value: unknown): unknown;
  /** Gives what the state gets of the stored part. Without it, everything. */
  restore?(stored: Slices): Slices;
  encode?(text: string): string;
  decode?(text: string): string;
  /** Called when the stored text can't be read; the entry is removed first. */
  onDamaged?(): void;
}

interface Persistor {
  /** Stops writing. */
  pause(): void;
  /** Reads back what was not read yet, then writes every change. */
  persist(): Promise<void>;
  /** Adds a slice; `persist` reads it back. A slice that is there already is replaced and keeps its state. */
  add(entry: PersistedSlice): void;
  isRestored(): boolean;
  /** Whether the storage may hold a state of this slice that was not read back. */
  isLost(slice: string): boolean;
  /** Ends once every change up to now is stored. */
  flush(): Promise<void>;
  subscribe(listener: () => void): () => void;
}

/** What is stored of a slice. A text that can't be read is "lost"; a damaged one is removed. */
async function readBack(storage: KeyValueStorage, entry: PersistedSlice): Promise<Slices | null | 'lost'> {
  const text = await storage.getItem(entry.key).catch(() => undefined);
  if (text === undefined) return 'lost';
  if (text === null) return null;
  try {
    const stored: unknown = JSON.parse(entry.decode ? entry.decode(text) : text);
    // Older builds stored the answers of servers with their gaps.
    if (isRecord(stored)) return withoutGaps(stored);
    throw new Error('not a record');
  } catch {
    // The error's own text could quote the stored value, so it stays out of the log.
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
  const listeners = new Set<() => void>();
  /** The state before anything has changed it. */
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
      // A slice that has changed since the start keeps the change.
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

  async function writeEntry(entry: PersistedSlice) {
    const value = currentSlice(entry.slice);
    written.set(entry.slice, value);
    const text = JSON.stringify(entry.select ? entry.select(value) : value);
    await storage.setItem(entry.key, entry.encode ? entry.encode(text) : text);
  }

  async function writeChanges() {
    while (hasChanges()) {
      // Changes of the same tick are written together.
      await Promise.resolve();
      for (const entry of [...entries.values()].filter(({ slice }) => isDirty(slice))) {
        await writeEntry(entry).catch(() => logInfo(`stored state: slice ${entry.slice} could not be written`));
      }
    }
  }

  function write(): Promise<void> {
    writing ??= writeChanges().finally(() => {
      writing = null;
    });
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
    flush: async () => {
      while (writing || hasChanges()) await write();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
