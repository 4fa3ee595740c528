import { useRoute } from '@react-navigation/native';
import type { UnknownAction } from 'redux';
import { useStayWhile } from '../../core/navigation/waysBack';
import { type RootState, store, useSelector } from '../../core/store';

/**
 * As `useSending`, for a change that a worker sends: one at a time, with the ways back closed until the answer. The
 * worker needs `remetente`, the key of this route, to tell the outcome.
 */
export function useWorkerSending(isSending: (state: RootState) => boolean) {
  const { key: remetente } = useRoute();
  const sending = useSelector(isSending);
  const isSendingNow = () => isSending(store.getState());
  useStayWhile(sending, isSendingNow);
  return { sending, remetente, send: (action: UnknownAction) => void (isSendingNow() || store.dispatch(action)) };
}
