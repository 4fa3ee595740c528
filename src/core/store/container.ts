import { gcm } from '@noble/ciphers/aes.js';
import { bytesToUtf8, concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { base64 } from '@scure/base';
import { applyMiddleware, combineReducers, legacy_createStore, type Reducer, type Store } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { call } from 'redux-saga/effects';
import type { RootState } from '../../app/state';
import { random } from '../../platform/random';
import { storage } from '../../platform/storage';
import { reportCrash } from '../crash';
import { createPersistor, type PersistedSlice } from './persistence';
import { withRestore } from './restore';

export interface SliceEntry {
  reducer(state: never, action: never): unknown;
  /** A logout resets the slices of the "member", and keeps those of the "device". */
  owner: 'member' | 'device';
  /** Whether the slice is stored on the device. A function selects the part to store. */
  stored: boolean | NonNullable<PersistedSlice['select']>;
  /** Changes what an older version of the application has stored. */
  restore?: PersistedSlice['restore'];
}

interface Contents {
  slices: Record<string, SliceEntry>;
  /** Workers that run as long as the application, in the order in which they start. */
  workers: readonly Saga[];
  /** How the member's session is stored and read back. */
  session: Pick<PersistedSlice, 'select' | 'restore' | 'onDamaged'>;
}

const NONCE_BYTES = 12;
const SESSION = 'auth';

/** Encrypts the session with the session key. The stored text is the Base64 of a nonce and the encrypted text. */
const sessionCipher = (sessionKey: string) => {
  const key = base64.decode(sessionKey);
  return {
    encode: (text: string) => {
      const nonce = random.bytes(NONCE_BYTES);
      return base64.encode(concatBytes(nonce, gcm(key, nonce).encrypt(utf8ToBytes(text))));
    },
    decode: (text: string) => {
      const bytes = base64.decode(text);
      return bytesToUtf8(gcm(key, bytes.subarray(0, NONCE_BYTES)).decrypt(bytes.subarray(NONCE_BYTES)));
    },
  };
};

function toReducer(entry: SliceEntry): Reducer {
  const reducer = entry.reducer as Reducer;
  if (entry.owner === 'device') return reducer;
  return (state, action) => {
    if (action.type !== 'LOGOUT_SUCCESS') return reducer(state, action);
    // A new object, so that the slice is stored even if nothing has changed since the start. Otherwise an older state
    // that couldn't be read would be back at the next start.
    return { ...reducer(undefined, action) };
  };
}

/** If a worker throws, reports the error and starts the worker again. */
function* keepListening(worker: Saga) {
  for (;;) {
    try {
      yield call(worker);
      return;
    } catch (error) {
      reportCrash(error);
    }
  }
}

/**
 * The application's only store. It begins empty, so that any file may import it. `src/app/composition.ts` adds the
 * slices and workers before any screen exists.
 */
function configureStore() {
  const sagas = createSagaMiddleware({ onError: reportCrash });
  const container: Store<RootState> = legacy_createStore(
    (state: RootState = {} as RootState) => state,
    applyMiddleware(sagas),
  );
  const persistence = createPersistor(container, storage);
  let session: Contents['session'] = {};

  return {
    persistor: persistence,
    store: {
      ...container,
      /** Adds the slices and workers, and starts to read the stored state. */
      compose(contents: Contents) {
        const slices = Object.entries(contents.slices);
        const reducers = Object.fromEntries(slices.map(([slice, entry]) => [slice, toReducer(entry)]));
        container.replaceReducer(withRestore(combineReducers(reducers) as unknown as Reducer<RootState>));
        session = contents.session;
        for (const [slice, { stored, restore }] of slices) {
          if (!stored) continue;
          persistence.add({ slice, key: `root/${slice}`, select: stored === true ? undefined : stored, restore });
        }
        for (const worker of contents.workers) sagas.run(keepListening, worker);
        return persistence.persist();
      },
      /** From now on the session is stored, encrypted with this key. */
      injectUserReducer(sessionKey: string) {
        persistence.add({ slice: 'usuario', key: SESSION, ...sessionCipher(sessionKey), ...session });
      },
    },
  };
}

export const { store, persistor } = configureStore();

/**
 * Removes a stored session that couldn't be read at this start. Otherwise a later start would restore it over a newer
 * login. Gives whether there was one.
 */
export async function forgetUnreadSession(): Promise<boolean> {
  if (!persistor.isLost('usuario')) return false;
  const stored = await storage.getItem(SESSION).catch(reportCrash);
  await storage.removeItem(SESSION).catch(reportCrash);
  return stored !== null;
}
