/*
 * Checks what survives a restart and how progress events reach the state. Both tests work on the
 * shared store, so each begins with `loadConfig`, which replaces the files left before.
 */
import { runCallback } from '../engine/progress';
import { statusDoc } from '../status';
import { chargeFileSuccess, getData, loadConfig, setAceiteDeclaracaoUploadArquivos, store } from '.';

afterEach(() => jest.useRealTimers());

/**
 * Loading the modules afresh creates a second store, which reads `localStorage` as a new process
 * would. Before `restored` settles, the state could still lack the stored acceptance.
 */
async function restart() {
  jest.resetModules();
  const next: typeof import('.') = require('.');
  await next.persistor.restored;
  return next.store.getState();
}

test('only the accepted disclosure is stored; if its record is damaged, the member is asked again', async () => {
  store.dispatch(loadConfig({ authConfig: { authorization: 'segredo' }, initialData: [{ name: 'a.pdf' }] }));
  store.dispatch(setAceiteDeclaracaoUploadArquivos());
  expect(localStorage.getItem('vexo-documents-manager')).not.toContain('segredo');
  expect(await restart()).toMatchObject({ data: { docs: [] }, declaracaoUploadArquivos: { aceito: true } });
  localStorage.setItem('vexo-documents-manager', '{');
  expect((await restart()).declaracaoUploadArquivos.aceito).toBe(false);
});

test("progress is recorded at most ten times a second, and changes no other file's record", () => {
  jest.useFakeTimers();
  store.dispatch(loadConfig({ initialData: [{ name: 'outro.pdf' }] }));
  store.dispatch(chargeFileSuccess({ key: 'a', status: statusDoc.inProgress }));
  const [other] = getData().docs;
  const report = (after: number, loaded: number) => {
    jest.advanceTimersByTime(after);
    runCallback({ key: 'a', event: { loaded, total: 10_000 } });
    const { progress, speed, time } = getData().docs[1];
    return [progress, speed, time];
  };
  expect(report(0, 1000)).toEqual([0.1, undefined, undefined]);
  expect(report(50, 1100)).toEqual([0.1, undefined, undefined]);
  // The 500 bytes since the recorded 1000 took 250 ms, so the speed is 2000 a second. The
  // remaining 8500 bytes need 4.25 seconds, given as 4.
  expect(report(200, 1500)).toEqual([0.15, 2000, 4]);
  // Without new bytes the speed is 0, and no remaining time can be given.
  expect(report(500, 1500)).toEqual([0.15, 0, undefined]);
  expect(report(500, 10_000)).toEqual([0.15, 0, undefined]);
  expect(getData().docs[0]).toBe(other);
});
