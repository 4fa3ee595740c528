import { differenceInMinutes, newDateTime } from '../core/helpers/dates';
import { store } from '../core/store';
import type { MeetingData } from './meeting';
import { isRinging } from './rings';
import { forgetMeetingData, getStoredMeetingData } from './storedMeeting';
import { getPeriodoMaximoRetornarAtendimentoTelecareMinutos } from './texts';

/** A call whose process has ended can be resumed for as long as any interrupted one. */
function mayGoOn({ liveAt }: MeetingData) {
  const minutes = getPeriodoMaximoRetornarAtendimentoTelecareMinutos(store.getState()) ?? 15;
  return liveAt !== undefined && Math.abs(differenceInMinutes(newDateTime(), liveAt)) <= minutes;
}

const isOver = (call: MeetingData) => !isRinging(call) && !mayGoOn(call);

/** The stored call, if it still rings or goes on. One that is over is forgotten. */
export async function getCurrentCall(): Promise<MeetingData | undefined> {
  await forgetMeetingData(isOver);
  return (await getStoredMeetingData()) ?? undefined;
}
