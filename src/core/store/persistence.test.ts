/*
 * Runs the persistor and the restoring reducer together on a small Redux store, with a map in
 * place of the device's storage. `start` builds a new set for each case, so that no state passes
 * from one to the next. The tests dispatch changes, wait by `flush` or by single promise steps,
 * and compare the map's texts or the number of write attempts. Several of them depend on the exact
 * step at which a change or a pause happens.
 */
import { combineReducers, legacy_createStore } from 'redux';
import { createPersistor } from './persistence';
import { withRestore } from './restore';

const initial = { cor: 'azul', itens: ['a'], loading: false };
type Slice = typeof initial;

type Change = { type: string; payload?: Partial<Slice> };

/**
 * For other actions the same object comes back. The persistor compares slices by identity, so a
 * copy would count as a change and be written.
 */
const slice = (state: Slice = initial, action: Change): Slice =>
  action.type === 'set' ? { ...state, ...action.payload } : state;

/** Changes only by an action of its own. */
const otherSlice = (state: Slice = initial, action: Change): Slice =>
  action.type === 'setOther' ? { ...state, ...action.payload } : state;

function start(stored: Record<string, string>) {
  const texts = new Map(Object.entries(stored));
  const phone = { isFull: false, writes: 0 };
  const storage = {
    getItem: async (key: string) => texts.get(key) ?? null,
    setItem: async (key: string, value: string) => {
      // Counted before the failure, so that failed attempts are included.
      phone.writes += 1;
      if (phone.isFull) throw new Error('The storage is full.');
      texts.set(key, value);
    },
    removeItem: async (key: string) => void texts.delete(key),
  };
  // Without `withRestore` the reducers would ignore the action by which the persistor puts stored
  // slices into the state.
  const store = legacy_createStore(withRestore(combineReducers({ a: slice, b: otherSlice })));
  const persistor = createPersistor(store, storage);
  persistor.add({ slice: 'a', key: 'root/a' });
  persistor.add({ slice: 'b', key: 'root/b' });
  return { store, persistor, texts, phone };
}

test.each([
  ['nothing stored', undefined, initial],
  ['a field that the stored slice lacks keeps its value', '{"cor":"verde"}', { ...initial, cor: 'verde' }],
  ['a load that was cut off is over', '{"loading":true}', initial],
  ['a field of another shape is left out', '{"cor":"verde","itens":{"0":"x"}}', { ...initial, cor: 'verde' }],
  ['a list loses its gaps', '{"itens":[null,"b"]}', { ...initial, itens: ['b'] }],
  ['a damaged slice starts anew', '{"cor":"ver', initial],
  ['a slice that is no record starts anew', '"cor"', initial],
])('restores slice by slice: %s', async (_, stored, expected) => {
  // Slice b is stored in every case, which shows that trouble with slice a doesn't keep it from
  // being restored.
  const { store, persistor } = start({ 'root/b': '{"cor":"roxo"}', ...(stored ? { 'root/a': stored } : {}) });
  await persistor.persist();
  expect(store.getState()).toEqual({ a: expected, b: { ...initial, cor: 'roxo' } });
});

test('stores every change, even one made while another is being written, but none while paused', async () => {
  const { store, persistor, texts } = start({});
  await persistor.persist();
  // An unchanged initial state isn't written.
  expect(texts.size).toBe(0);
  store.dispatch({ type: 'set', payload: { cor: 'verde' } });
  // After this one step the write of "verde" has begun but not ended, so "roxo" comes in the
  // middle of it.
  await Promise.resolve();
  store.dispatch({ type: 'set', payload: { cor: 'roxo' } });
  await persistor.flush();
  expect(JSON.parse(texts.get('root/a') ?? '')).toEqual({ ...initial, cor: 'roxo' });
  persistor.pause();
  store.dispatch({ type: 'set', payload: { cor: 'preto' } });
  await persistor.flush();
  expect(texts.get('root/a')).toContain('roxo');
  // Both slices have been read already, so this restores nothing over "preto" and only resumes the
  // writing.
  await persistor.persist();
  expect(texts.get('root/a')).toContain('preto');
  expect(store.getState().a.cor).toBe('preto');
});

test('a change made before the stored state has been read is kept', async () => {
  const { store, persistor, texts } = start({ 'root/a': '{"cor":"verde"}' });
  // Not awaited yet: the state at the start has been noted, but the stored text hasn't been taken
  // over.
  const restored = persistor.persist();
  store.dispatch({ type: 'set', payload: { cor: 'roxo' } });
  await restored;
  expect(store.getState().a.cor).toBe('roxo');
  expect(texts.get('root/a')).toContain('roxo');
});

test('what a full phone could not store is tried once, and again with the next change or when asked to', async () => {
  const { store, persistor, texts, phone } = start({ 'root/a': '{"cor":"verde"}' });
  await persistor.persist();
  phone.isFull = true;
  store.dispatch({ type: 'set', payload: { cor: 'roxo' } });
  await persistor.flush();
  expect(phone.writes).toBe(1);

  phone.isFull = false;
  // This changes only slice b, but its write also retries slice a: one failed attempt and two
  // successful ones make three.
  store.dispatch({ type: 'setOther', payload: { cor: 'preto' } });
  await persistor.flush();
  expect(texts.get('root/a')).toContain('roxo');
  expect(texts.get('root/b')).toContain('preto');
  expect(phone.writes).toBe(3);

  phone.isFull = true;
  store.dispatch({ type: 'set', payload: { cor: 'azul' } });
  await persistor.flush();
  phone.isFull = false;
  // No change precedes this, so `flush` itself retries: the fourth attempt failed, and this is the
  // fifth.
  await persistor.flush();
  expect(texts.get('root/a')).toContain('azul');
  expect(phone.writes).toBe(5);
});

test('a change in the very moment in which an earlier write ends is stored too', async () => {
  // The second change comes 0 to 11 promise steps after the first, which spans the first write
  // from before its beginning to after its end.
  for (let steps = 0; steps < 12; steps += 1) {
    const { store, persistor, texts } = start({});
    await persistor.persist();
    store.dispatch({ type: 'set', payload: { cor: 'verde' } });
    for (let step = 0; step < steps; step += 1) await Promise.resolve();
    store.dispatch({ type: 'set', payload: { cor: 'roxo' } });
    // A timer fires after all pending promise steps. `flush` would start a write itself and hide a
    // change that the persistor had missed.
    await new Promise((resolve) => setTimeout(resolve));
    // The number of steps is compared too, so that a failure shows at which one it happened.
    expect([steps, texts.get('root/a')]).toEqual([steps, expect.stringContaining('roxo')]);
  }
});

test('nothing more is written once the writing has been paused', async () => {
  const { store, persistor, texts } = start({});
  await persistor.persist();
  store.dispatch({ type: 'set', payload: { cor: 'verde' } });
  store.dispatch({ type: 'setOther', payload: { cor: 'verde' } });
  // Slices are written in the order in which they were added, so here a is stored and b is still
  // to come.
  while (!texts.has('root/a')) await Promise.resolve();
  persistor.pause();
  await persistor.flush();
  expect([...texts.keys()]).toEqual(['root/a']);
});
