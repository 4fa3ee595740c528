import { useRoute } from '@react-navigation/native';
import type { UnknownAction } from 'redux';
import { useStayWhile } from '../../core/navigation/waysBack';
import { type RootState, store, useSelector } from '../../core/store';

/**
 * Like `useSending`, but for a change that a worker sends. Only one sending runs at a time, and the member can't go
 * back until the answer. The worker needs `remetente`, the key of this route, to show the outcome.
 */
export function useWorkerSending(isSending: (state: RootState) => boolean) {
  const { key: remetente } = useRoute();
  const sending = useSelector(isSending);
  const isSendingNow = () => isSending(store.getState());
  useStayWhile(sending, isSendingNow);
  return { sending, remetente, send: (action: UnknownAction) => void (isSendingNow() || store.dispatch(action)) };
}
