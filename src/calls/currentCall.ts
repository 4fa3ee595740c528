import { differenceInMinutes, newDateTime } from '../core/helpers/dates';
import { store } from '../core/store';
import type { MeetingData } from './meeting';
import { isRinging } from './rings';
import { forgetMeetingData, getStoredMeetingData } from './storedMeeting';
import { getPeriodoMaximoRetornarAtendimentoTelecareMinutos } from './texts';

/**
 * Whether an interrupted call is recent enough to return to, also after its process has ended. If the clock was set back
 * since, nobody knows.
 */
export function mayGoOn({ liveAt }: Pick<MeetingData, 'liveAt'>) {
  const longest = getPeriodoMaximoRetornarAtendimentoTelecareMinutos(store.getState()) ?? 15;
  const minutes = liveAt === undefined ? -1 : differenceInMinutes(newDateTime(), liveAt);
  return minutes >= 0 && minutes <= longest;
}

const isOver = (call: MeetingData) => !isRinging(call) && !mayGoOn(call);

/** The stored call, if it still rings or goes on. Removes a call that is over. */
export async function getCurrentCall(): Promise<MeetingData | undefined> {
  await forgetMeetingData(isOver);
  return (await getStoredMeetingData()) ?? undefined;
}
