import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getCurrentCall } from '../calls/currentCall';
import { isForeground, type MeetingData } from '../calls/meeting';
import type { CallRoutes } from '../calls/routes';
import { aceitarMeeting } from '../calls/signalling';
import { type AppStateName, appState } from '../platform/appState';
import { callWay } from '../platform/callWay';
import { IncomingCall } from './systemCall/IncomingCall';

type Params = CallRoutes['CallScreen'];

const noMeeting: MeetingData = {};

/** The stored call. If a link names an appointment, only a call of that appointment counts. */
async function readStoredCall(idAgenda?: string): Promise<MeetingData | undefined> {
  const stored = await getCurrentCall().catch(() => undefined);
  return stored && (idAgenda === undefined || String(stored.idRegistro) === idAgenda) ? stored : undefined;
}

/** Closes the iPhone's own call screen once the member sees ours. */
function closeSystemScreenInForeground(shown: MeetingData) {
  if (callWay() !== 'ios') return;
  const close = (state: AppStateName) => isForeground(state) && IncomingCall.showOwnScreen(shown);
  close(appState.current());
  return appState.subscribe(close);
}

/**
 * The call of a screen: from its parameters, or else the stored one. `loading` is true until the stored one has been
 * read.
 */
export function useMeetingStore() {
  const { params } = useRoute<RouteProp<Record<string, Params>>>();
  const given = params?.meeting ? params : undefined;
  const [held, setHeld] = useState<MeetingData | undefined>(given);

  useEffect(() => {
    if (params?.meeting) return setHeld(params);
    let isCurrent = true;
    void readStoredCall(params?.idAgenda).then((stored) => {
      if (!isCurrent) return;
      if (stored && callWay() === 'ios') aceitarMeeting(stored, false);
      setHeld((earlier) => stored ?? earlier ?? noMeeting);
    });
    return () => {
      isCurrent = false;
    };
  }, [params]);

  const meetingData: MeetingData = given ?? held ?? noMeeting;
  useEffect(() => closeSystemScreenInForeground(meetingData), [meetingData]);
  return { meetingData, loading: !given && !held };
}
