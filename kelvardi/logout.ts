import { pickers } from '../src/platform/pickers';
import { forgetRequests } from './client/request';
import { getData, loadConfig, store } from './store';

/**
 * Removes the member's data: transfers, token, list and copies of picked files. The accepted disclosure stays stored.
 */
export async function clearDocuments(): Promise<void> {
  const { docs } = getData();
  forgetRequests();
  store.dispatch(loadConfig({}));
  for (const { upload } of docs) upload?.abort();
  await pickers.clear().catch(() => undefined);
}
