import { useState } from 'react';
import { getStatusInternetConnection } from '../../core/network/slice';
import { useSelector } from '../../core/store';
import { useIsInFront } from '../../platform/modal';

/**
 * Whether the member waits for a file of a page. The waiting ends when the file is there, when they leave the page, and
 * when the connection drops: Android's download manager then goes on by itself, for as long as it takes.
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
