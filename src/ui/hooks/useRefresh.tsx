import { type ComponentProps, useState } from 'react';
import { useSelector } from '../../core/store';
import { PullToRefresh } from '../../platform/refresh';
import { getCorPrimariaAplicacao } from '../theme';

function RefreshControl(props: ComponentProps<typeof PullToRefresh>) {
  return <PullToRefresh {...props} color={useSelector(getCorPrimariaAplicacao)} />;
}

/**
 * Pull to refresh. Pass `refreshControl` to the list or scroll view, since their own `onRefresh` does nothing in a
 * browser.
 */
export function useRefresh(action?: () => unknown) {
  const [running, setRunning] = useState(0);
  const isRefreshing = running > 0;

  const onRefresh = async () => {
    setRunning((count) => count + 1);
    try {
      await action?.();
    } finally {
      setRunning((count) => count - 1);
    }
  };

  return {
    isRefreshing,
    onRefresh,
    refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />,
  };
}
