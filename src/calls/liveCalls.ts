import { newDateTime } from '../core/helpers/dates';
import { hasValidUser } from '../core/member/slice';
import { store } from '../core/store';
import { appState } from '../platform/appState';
import type { IdMeeting, MeetingData } from './meeting';
import { forgetMeetingData, storeMeetingData } from './storedMeeting';

/** The call of each call screen, by the key of its route, from the answer until the call has ended or failed. */
const calls = new Map<string, MeetingData>();

/** Stores an accepted call, so that the next start finds the way back to it if the process ends. */
export const storeLiveCall = ({ ringsSince, ...call }: MeetingData) =>
  storeMeetingData({ ...call, liveAt: newDateTime() });

export function holdLiveCall(routeKey: string, call: MeetingData) {
  // A logout clears the stored call a moment before this one ends: it must not be stored again.
  const hasMember = () => hasValidUser(store.getState());
  const keep = () => (hasMember() ? storeLiveCall(call) : void forgetLiveCall(call));
  calls.set(routeKey, call);
  keep();
  // Notes when the member was last here, since Android may end the process in the background.
  const stop = appState.subscribe(keep);
  return () => {
    stop();
    calls.delete(routeKey);
    if (!hasMember()) keep();
  };
}

export const isCallLive = () => calls.size > 0;

/** What a link, an offer or a notification knows of the call that it opens. */
interface Target {
  idMeeting?: IdMeeting | null;
  idAgenda?: string | number;
  meeting?: MeetingData['meeting'];
}

const isSame = (one: unknown, other: unknown) => String(one) === String(other);

const isSameMeeting = (one: MeetingData['meeting'], other: MeetingData['meeting']) =>
  isSame(one?.idMeeting, other?.idMeeting) && one?.token === other?.token;

/** For a call that is over for good. */
export const forgetLiveCall = (call: MeetingData) =>
  forgetMeetingData(({ liveAt, meeting }) => liveAt !== undefined && isSameMeeting(meeting, call.meeting));

/** For a meeting that the server no longer knows as open. */
export const forgetLeftCall = (idMeeting: string) =>
  forgetMeetingData(({ liveAt, meeting }) => liveAt !== undefined && isSame(meeting?.idMeeting, idMeeting));

export const holdsLiveCall = (routeKey: string) => calls.has(routeKey);

/** A professional who rings again for the same meeting brings new credentials: that is another call. */
export function leadsToLiveCall(routeKey: string, { meeting, idMeeting, idAgenda }: Target = {}) {
  const call = calls.get(routeKey);
  if (!call) return false;
  if (meeting) return isSameMeeting(meeting, call.meeting);
  return idMeeting ? isSame(idMeeting, call.meeting?.idMeeting) : isSame(idAgenda, call.idRegistro);
}
