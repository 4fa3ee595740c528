import { useEffect } from 'react';
import type { UnknownAction } from 'redux';
import { store, useSelector } from '../../core/store';
import { useBookingNavigation } from '../routes';

const isSending = () => store.getState().minhasConsultas.loading;
const waysBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** Hands a booking to the worker, once at a time. Until the answer the screen stays, for the worker leads on from it. */
export function useSendBooking() {
  const navigation = useBookingNavigation();
  const loading = useSelector((state) => state.minhasConsultas.loading);

  useEffect(() => navigation.setOptions({ gestureEnabled: !loading }), [navigation, loading]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isSending() && waysBack.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );

  return { loading, send: (action: UnknownAction) => void (isSending() || store.dispatch(action)) };
}
