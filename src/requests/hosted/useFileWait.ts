import { useState } from 'react';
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

  return { waiting, waitFor };
}
