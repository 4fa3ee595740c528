import { useState } from 'react';

/** The busy flag and the action of a list that is pulled to refresh. */
export function useRefresh(action?: () => unknown) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const onRefresh = async () => {
    setIsRefreshing(true);
    try {
      await action?.();
    } finally {
      setIsRefreshing(false);
    }
  };

  return { isRefreshing, onRefresh };
}
