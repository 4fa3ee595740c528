import { statusDoc } from '../status';
import { type DocumentsState, getData, isRunning, keptFiles, restoreData, store } from '../store';

// Several panels can be open, one over the other, but the package's state holds only the files of the front one. The
// files of a covered panel are saved in its `kept`, and restored when it is in front again.

type Data = DocumentsState['data'];

export interface Panel {
  isReady: boolean;
  /** The panel's data while another panel covers it. */
  kept?: Data;
  onLost(): void;
}

let current: Panel | undefined;

export const hasTurn = (panel: Panel) => current === panel;

/** Whether an open panel has files that `onFinish` has not yet given to the host. */
export const hasFilesInPanel = () => Boolean(current?.isReady) && keptFiles(getData()).length > 0;

export function endTurn(panel: Panel) {
  if (hasTurn(panel)) current = undefined;
}

/** The panel's data, with running uploads aborted. Each file's card restarts its upload when it is next drawn. */
function putAside(): Data {
  const data = getData();
  const docs = keptFiles(data);
  for (const { upload } of docs) upload?.abort();
  const cut = { status: statusDoc.uploadError, retrying: false, upload: undefined };
  return { ...data, docs: docs.map((doc) => (isRunning(doc) ? { ...doc, ...cut } : doc)) };
}

/** Makes this the front panel. Returns true if its saved files were restored. */
export function takeTurn(panel: Panel): boolean {
  if (current?.isReady) current.kept = putAside();
  current?.onLost();
  current = panel;
  if (!panel.kept) return false;
  store.dispatch(restoreData(panel.kept));
  panel.kept = undefined;
  return true;
}
