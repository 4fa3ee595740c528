import { pickers } from '../src/platform/pickers';
import { forgetRequests } from './client/request';
import { getData, loadConfig, store } from './store';

/** Forgets the member: transfers, token, list and picked copies. The accepted disclosure stays on the phone. */
export async function clearDocuments(): Promise<void> {
  const { docs } = getData();
  forgetRequests();
  store.dispatch(loadConfig({}));
  for (const { upload } of docs) upload?.abort();
  await pickers.clear().catch(() => undefined);
}
