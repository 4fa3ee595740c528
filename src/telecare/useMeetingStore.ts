import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { MeetingData } from '../calls/meeting';
import type { CallRoutes } from '../calls/routes';
import { aceitarMeeting } from '../calls/signalling';
import { getStoredMeetingData } from '../calls/storedMeeting';
import { callWay } from '../platform/callWay';

type Params = CallRoutes['CallScreen'];

const noMeeting: MeetingData = {};

/** A link names its appointment: the stored call may be an earlier one's. */
async function readStoredCall(idAgenda?: string): Promise<MeetingData | undefined> {
  const stored = await getStoredMeetingData().catch(() => null);
  return stored && (idAgenda === undefined || String(stored.idRegistro) === idAgenda) ? stored : undefined;
}

/** The call of a screen: its parameters, else the stored one. `loading` lasts until it is known whether there is one. */
export function useMeetingStore() {
  const { params } = useRoute<RouteProp<Record<string, Params>>>();
  const given = params?.meeting ? params : undefined;
  const [held, setHeld] = useState<MeetingData | undefined>(given);

  useEffect(() => {
    if (params?.meeting) return setHeld(params);
    let isCurrent = true;
    void readStoredCall(params?.idAgenda).then((stored) => {
      if (!isCurrent) return;
      if (stored && callWay() === 'ios') aceitarMeeting(stored);
      setHeld((earlier) => stored ?? earlier ?? noMeeting);
    });
    return () => {
      isCurrent = false;
    };
  }, [params]);

  const meetingData: MeetingData = given ?? held ?? noMeeting;
  return { meetingData, loading: !given && !held };
}
