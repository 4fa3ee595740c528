import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type AlertButton, useAlert } from '../../core/alert';
import { reportCrash } from '../../core/crash';
import { responseError } from '../../core/http';
import { rememberSession } from '../../core/member/rememberSession';
import { type Outcome, tellOutcome, toFailure } from '../../core/navigation/outcome';
import { useStayWhile } from '../../core/navigation/waysBack';
import { useIsMounted } from './useIsMounted';

/**
 * Sends a change to the server while the member waits. Only one sending runs at a time, and the member can't go back
 * until the answer. `action` returns the outcome, which is shown on whatever screen is open by then. `send` gives true
 * after a success. If a worker sends, use `useWorkerSending`; for what changes nothing on the server, `useSingleRun`.
 */
export function useSending<Given extends unknown[]>(action: (...given: Given) => Promise<Outcome>) {
  const { key } = useRoute();
  const { show } = useAlert();
  const isMounted = useIsMounted();
  const isSending = useRef(false);
  const [sending, setSending] = useState(false);
  useStayWhile(sending, () => isSending.current);

  const send = async (...given: Given) => {
    if (isSending.current) return false;
    isSending.current = true;
    setSending(true);
    const isSameSession = rememberSession();
    const outcome = await action(...given).catch((error): Outcome => {
      reportCrash(error);
      return toFailure(responseError());
    });
    isSending.current = false;
    setSending(false);
    // Without the component, the same route may already show another record, and must not be closed for this outcome.
    if (isSameSession()) tellOutcome(isMounted() ? key : '', outcome, show);
    return !('failed' in outcome);
  };
  return { sending, send };
}

/** Buttons for the alert about a failed sending whose screen has closed. Only this alert can still send the data. */
export const retryButtons = (retry: () => void): AlertButton[] => [
  { text: 'Entendi', style: 'secundarioBorda' },
  { text: 'Tentar novamente', onPress: retry },
];
