import { useRef, useState } from 'react';
import { getStatusInternetConnection } from '../../core/network/slice';
import { useSelector } from '../../core/store';
import { useIsInFront } from '../../platform/modal';

/**
 * Whether the member is waiting for a page's file. Ends when the file arrives, when the member leaves the page, or when
 * the connection is lost, because Android's download manager then continues alone for an unknown time.
 */
export function useFileWait() {
  const [waiting, setWaiting] = useState(false);
  const isConnected = useSelector(getStatusInternetConnection) !== false;
  const isInFront = useIsInFront();
  if (waiting && !(isConnected && isInFront)) setWaiting(false);

  const waitFor = async <File>(getFile: () => Promise<File>): Promise<File> => {
    setWaiting(true);
    return getFile().finally(() => setWaiting(false));
  };

  const files = useRef(new Set<Promise<unknown>>());

  /** Remembers a file until it has been saved, shown or shared. */
  const follow = (file: Promise<unknown>) => {
    const forget = () => void files.current.delete(file);
    files.current.add(file);
    file.then(forget, forget);
  };

  /** For the page's own exit: nothing opens any more once the page has closed. The member's way back doesn't wait. */
  const afterFiles = async (leave: () => void) => {
    while (files.current.size > 0) await Promise.allSettled(files.current);
    leave();
  };

  return { waiting, waitFor, follow, afterFiles };
}
