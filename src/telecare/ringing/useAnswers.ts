import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { MeetingData } from '../../calls/meeting';
import { isRinging, whenRingEnds } from '../../calls/rings';
import type { TelecareRoutes } from '../../calls/routes';
import { aceitarMeeting, recusarMeeting, untilReported } from '../../calls/signalling';
import { pause } from '../../core/helpers/pause';
import { isInFront } from '../../core/navigation/places';
import { useStackNavigation } from '../../core/navigation/routes';
import { useIsMounted } from '../../ui/hooks';
import { useLeave } from '../leave';

/** The process ends once the refusal is reported, but neither sooner nor later than this. */
const EARLIEST_EXIT_MS = 500;
const LATEST_EXIT_MS = 10_000;

const untilExit = () => Promise.race([Promise.all([untilReported(), pause(EARLIEST_EXIT_MS)]), pause(LATEST_EXIT_MS)]);

/**
 * The functions to accept and to refuse a call. Only the first answer counts; the functions give whether theirs did.
 */
export function useAnswers(meetingData: MeetingData) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const { close, exit } = useLeave();
  const isAnswered = useRef(false);
  const isMounted = useIsMounted();
  const { key } = useRoute();
  const [isRefused, setRefused] = useState(false);

  // Closes the ringing screen if nobody has answered in time.
  useEffect(() => {
    if (!meetingData.meeting) return;
    return whenRingEnds(meetingData, () => !isAnswered.current && close(key));
  }, [meetingData, key, close]);

  const once = (answer: () => unknown) => () => {
    if (!isRinging(meetingData) || isAnswered.current) return false;
    isAnswered.current = true;
    answer();
    return true;
  };

  return {
    isRefused,
    aceitarChamada: once(() => {
      aceitarMeeting(meetingData, false);
      navigation.replace('CallScreen', meetingData);
    }),
    RecusarChamada: once(async () => {
      recusarMeeting(meetingData);
      // The main root has opened this by itself, and doesn't end before the member's eyes.
      if (meetingData.isHidden && navigation.getParent()) return close(key);
      setRefused(true);
      await untilExit();
      if (!isMounted()) return;
      // By then the member may be in the rest of the application, which must not end before their eyes.
      if (isInFront(key)) exit();
      else close(key);
    }),
  };
}
