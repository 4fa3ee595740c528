/*
 * Composes the application while every read of the storage fails, then logs out and looks at what
 * the storage holds.
 */
import { composeApplication } from '../../app/composition';
import { storage } from '../../platform/storage';
import { setLogoutSuccess } from '../member/slice';
import { persistor, store } from '.';

test('a logout removes what an earlier member had stored, even if it could not be read at this start', async () => {
  await storage.setItem('root/cacheNotificacao', '{"data":{"lista":[{"texto":"Marina, seu exame saiu."}]}}');
  const reading = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('The storage is busy.'));
  await composeApplication();
  // The last check needs a working `getItem` again.
  reading.mockRestore();
  store.dispatch(setLogoutSuccess());
  // Waits for the write that the logout has set off.
  await persistor.flush();
  expect(await storage.getItem('root/cacheNotificacao')).not.toContain('Marina');
});
