import type { UnknownAction } from 'redux';
import { useStayWhile } from '../../core/navigation/waysBack';
import { store, useSelector } from '../../core/store';

const isSending = () => store.getState().minhasConsultas.loading;

/** Hands a booking to the worker, once at a time. Until the answer the screen stays, for the worker leads on from it. */
export function useSendBooking() {
  const loading = useSelector((state) => state.minhasConsultas.loading);
  useStayWhile(loading, isSending);
  return { loading, send: (action: UnknownAction) => void (isSending() || store.dispatch(action)) };
}
