import { useRoute } from '@react-navigation/native';
import type { UnknownAction } from 'redux';
import { useStayWhile } from '../../core/navigation/waysBack';
import { type RootState, store, useSelector } from '../../core/store';

/**
 * As `useSending`, for what a worker sends: once at a time, with the ways back closed until the answer. The worker
 * tells the outcome by the `remetente`, the route that asked.
 */
export function useWorkerSending(isSending: (state: RootState) => boolean) {
  const { key: remetente } = useRoute();
  const sending = useSelector(isSending);
  const isSendingNow = () => isSending(store.getState());
  useStayWhile(sending, isSendingNow);
  return { sending, remetente, send: (action: UnknownAction) => void (isSendingNow() || store.dispatch(action)) };
}
