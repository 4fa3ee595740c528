import { statusDoc } from '../status';
import { type DocumentsState, getData, isRunning, restoreData, store } from '../store';

// The package's state holds the files of one panel at a time: the one in front. Those of a panel below are put aside,
// and put back once it is in front again.

type Data = DocumentsState['data'];

export interface Panel {
  isReady: boolean;
  /** What was put aside when another panel came in front. */
  kept?: Data;
  onLost(): void;
}

let current: Panel | undefined;

export const hasTurn = (panel: Panel) => current === panel;

/** Whether an open panel has files that its host has not got yet. */
export const hasFilesInPanel = () => Boolean(current?.isReady) && getData().docs.length > 0;

export function endTurn(panel: Panel) {
  if (hasTurn(panel)) current = undefined;
}

/** Stops running uploads. Each file's card starts its own again when it is next drawn. */
function putAside(): Data {
  const data = getData();
  const docs = data.docs.filter(({ removing }) => !removing);
  for (const { upload } of docs) upload?.abort();
  const cut = { status: statusDoc.uploadError, retrying: false, upload: undefined };
  return { ...data, docs: docs.map((doc) => (isRunning(doc) ? { ...doc, ...cut } : doc)) };
}

/** Gives the state to this panel. True if that brings back files that were put aside. */
export function takeTurn(panel: Panel): boolean {
  if (current?.isReady) current.kept = putAside();
  current?.onLost();
  current = panel;
  if (!panel.kept) return false;
  store.dispatch(restoreData(panel.kept));
  panel.kept = undefined;
  return true;
}
