import { useEffect, useRef, useState } from 'react';
import type { MeetingData } from '../../calls/meeting';
import { isRinging, whenRingEnds } from '../../calls/rings';
import type { TelecareRoutes } from '../../calls/routes';
import { aceitarMeeting, recusarMeeting } from '../../calls/signalling';
import { useStackNavigation } from '../../core/navigation/routes';
import { useLeave } from '../leave';

/** The refusal gets on its way before the process ends. */
const EXIT_MS = 500;

/** The two answers to a call, of which only the first counts. Each says whether it did. */
export function useAnswers(meetingData: MeetingData) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const { back, exit } = useLeave();
  const isAnswered = useRef(false);
  const [isRefused, setRefused] = useState(false);

  useEffect(() => {
    if (!isRefused) return;
    const timer = setTimeout(exit, EXIT_MS);
    return () => clearTimeout(timer);
  }, [isRefused, exit]);

  // Closes the screen when the ringing ends without an answer, unless another screen is in front.
  useEffect(() => {
    if (!meetingData.meeting) return;
    return whenRingEnds(meetingData, () => !isAnswered.current && navigation.isFocused() && back());
  }, [meetingData, navigation, back]);

  const once = (answer: () => unknown) => () => {
    if (!isRinging(meetingData) || isAnswered.current) return false;
    isAnswered.current = true;
    answer();
    return true;
  };

  return {
    aceitarChamada: once(() => {
      aceitarMeeting(meetingData, false);
      navigation.replace('CallScreen', meetingData);
    }),
    RecusarChamada: once(() => {
      recusarMeeting(meetingData);
      setRefused(true);
    }),
  };
}
