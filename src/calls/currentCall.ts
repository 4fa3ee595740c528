import { differenceInMinutes, newDateTime } from '../core/helpers/dates';
import { store } from '../core/store';
import type { MeetingData } from './meeting';
import { isRinging } from './rings';
import { forgetMeetingData, getStoredMeetingData } from './storedMeeting';
import { getPeriodoMaximoRetornarAtendimentoTelecareMinutos } from './texts';

/** Whether an interrupted call is recent enough to return to, also after its process has ended. */
function mayGoOn({ liveAt }: MeetingData) {
  const minutes = getPeriodoMaximoRetornarAtendimentoTelecareMinutos(store.getState()) ?? 15;
  return liveAt !== undefined && Math.abs(differenceInMinutes(newDateTime(), liveAt)) <= minutes;
}

const isOver = (call: MeetingData) => !isRinging(call) && !mayGoOn(call);

/** The stored call, if it still rings or goes on. Removes a call that is over. */
export async function getCurrentCall(): Promise<MeetingData | undefined> {
  await forgetMeetingData(isOver);
  return (await getStoredMeetingData()) ?? undefined;
}
