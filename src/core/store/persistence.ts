import type { Action, Reducer, Store } from 'redux';
import { logInfo } from '../crash';

/** The key-value store of the device, as far as persistence needs it. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** One persisted slice: where it is kept and how its text is protected. */
export interface PersistedSlice {
  slice: string;
  key: string;
  /** What of the slice is stored; all of it unless given. */
  select?(value: unknown): unknown;
  encode?(text: string): string;
  decode?(text: string): string;
  /** Called when the stored text can't be read; the entry is removed first. */
  onDamaged?(): void;
}

export interface Persistor {
  /** Stops writing. */
  pause(): void;
  /** Reads back what was not read yet, then writes every change. */
  persist(): Promise<void>;
  /** Adds a slice; `persist` reads it back. A slice that is there already is replaced and keeps its state. */
  add(entry: PersistedSlice): void;
  isRestored(): boolean;
  /** Ends once every change up to now is stored. */
  flush(): Promise<void>;
  subscribe(listener: () => void): () => void;
}

type Slices = Record<string, unknown>;

const RESTORE = 'persist/RESTORE';
interface RestoreAction extends Action {
  type: typeof RESTORE;
  slices: Record<string, Slices>;
}
const isRestore = (action: Action): action is RestoreAction => action.type === RESTORE;

const isRecord = (value: unknown): value is Slices =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A field of another kind than the slice has now comes from an older build and is left out. */
const fits = (stored: unknown, current: unknown) => {
  if (Array.isArray(current)) return Array.isArray(stored);
  return isRecord(current) ? isRecord(stored) : true;
};

/** Stored fields replace current ones; fields that the stored slice lacks stay. A load that was cut off is over. */
export function mergeSlice(current: Slices, stored: Slices): Slices {
  const merged = { ...current };
  for (const [field, value] of Object.entries(stored)) {
    if (fits(value, current[field])) merged[field] = field === 'loading' ? false : value;
    else logInfo(`stored state: field ${field} has another shape and is left out`);
  }
  return merged;
}

/** Lets the reducer take slices back from storage. */
export function withRestore<S>(reducer: Reducer<S>): Reducer<S> {
  return (state, action) => {
    if (!isRestore(action) || !isRecord(state)) return reducer(state, action);
    const next: Slices = { ...state };
    for (const [slice, stored] of Object.entries(action.slices)) {
      const current = next[slice];
      if (isRecord(current)) next[slice] = mergeSlice(current, stored);
    }
    return next as S;
  };
}

export function createPersistor(store: Store, storage: KeyValueStorage): Persistor {
  const entries = new Map<string, PersistedSlice>();
  const read = new Set<string>();
  const written = new Map<string, unknown>();
  const listeners = new Set<() => void>();
  let paused = true;
  let restored = false;
  let writing: Promise<void> | null = null;

  const currentSlice = (slice: string): unknown => (store.getState() as Slices)[slice];

  async function readBack(entry: PersistedSlice): Promise<Slices | null> {
    const text = await storage.getItem(entry.key).catch(() => null);
    if (text === null) return null;
    try {
      const stored: unknown = JSON.parse(entry.decode ? entry.decode(text) : text);
      if (isRecord(stored)) return stored;
      throw new Error('not a record');
    } catch {
      // The error's own text could quote the stored value, so it stays out of the log.
      logInfo(`stored state: slice ${entry.slice} is damaged and starts anew`);
      await storage.removeItem(entry.key).catch(() => undefined);
      entry.onDamaged?.();
      return null;
    }
  }

  async function restore() {
    const pending = [...entries.values()].filter(({ slice }) => !read.has(slice));
    const found = await Promise.all(
      pending.map(async (entry) => {
        const before = currentSlice(entry.slice);
        const stored = await readBack(entry);
        return { entry, stored, unchanged: before === currentSlice(entry.slice) };
      }),
    );
    const slices: Record<string, Slices> = {};
    for (const { entry, stored, unchanged } of found) {
      read.add(entry.slice);
      if (stored && unchanged) slices[entry.slice] = stored;
    }
    if (Object.keys(slices).length > 0) store.dispatch({ type: RESTORE, slices });
    for (const { entry, unchanged } of found) if (unchanged) written.set(entry.slice, currentSlice(entry.slice));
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
    flush: async () => {
      while (writing || hasChanges()) await write();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
