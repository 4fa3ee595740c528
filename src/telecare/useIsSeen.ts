import { isForeground } from '../calls/meeting';
import { useIsInFront } from '../platform/modal';
import { useAppStateActions } from '../ui/hooks';

/** Whether the member has the screen around a component before them. */
export function useIsSeen() {
  const { appState } = useAppStateActions({});
  return useIsInFront() && isForeground(appState);
}
