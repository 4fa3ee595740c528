import { useEffect, useRef, useState } from 'react';
import type { MeetingData } from '../../calls/meeting';
import { isRinging, whenRingEnds } from '../../calls/rings';
import type { TelecareRoutes } from '../../calls/routes';
import { aceitarMeeting, recusarMeeting } from '../../calls/signalling';
import { useStackNavigation } from '../../core/navigation/routes';
import { useLeave } from '../leave';

/** Time for the refusal to be sent before the process ends. */
const EXIT_MS = 500;

/**
 * The functions to accept and to refuse a call. Only the first answer counts; the functions give whether theirs did.
 */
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

  // Closes the ringing screen if nobody has answered in time, unless another screen covers it.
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
