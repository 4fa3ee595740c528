import { statusDoc } from '../status';
import { type DocumentsState, getData, isRunning, restoreData, store } from '../store';

// The package's state holds the files of one panel. A panel that opens over another takes its turn, until the covered
// one is in front again.

type Data = DocumentsState['data'];

export interface Panel {
  isReady: boolean;
  /** What it held when another panel took its turn. */
  kept?: Data;
  onLost(): void;
}

let current: Panel | undefined;

export const hasTurn = (panel: Panel) => current === panel;

export function endTurn(panel: Panel) {
  if (hasTurn(panel)) current = undefined;
}

/** An upload that is cut here is tried again by its card, once that is drawn again. */
function putAside(): Data {
  const data = getData();
  const docs = data.docs.filter(({ removing }) => !removing);
  for (const { upload } of docs) upload?.abort();
  const cut = { status: statusDoc.uploadError, retrying: false, upload: undefined };
  return { ...data, docs: docs.map((doc) => (isRunning(doc) ? { ...doc, ...cut } : doc)) };
}

/** Says whether the panel has got back what it held. */
export function takeTurn(panel: Panel): boolean {
  if (current?.isReady) current.kept = putAside();
  current?.onLost();
  current = panel;
  if (!panel.kept) return false;
  store.dispatch(restoreData(panel.kept));
  panel.kept = undefined;
  return true;
}
