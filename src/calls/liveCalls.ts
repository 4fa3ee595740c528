import { newDateTime } from '../core/helpers/dates';
import { hasValidUser } from '../core/member/slice';
import { store } from '../core/store';
import { appState } from '../platform/appState';
import type { IdMeeting, MeetingData } from './meeting';
import { forgetMeetingData, storeMeetingData } from './storedMeeting';

/** By the key of its route: the call that each call screen holds, from the answer until it has ended or failed. */
const calls = new Map<string, MeetingData>();

/** An accepted call is stored for the way back to it, should the process end. */
export const storeLiveCall = ({ ringsSince, ...call }: MeetingData) =>
  storeMeetingData({ ...call, liveAt: newDateTime() });

export function holdLiveCall(routeKey: string, call: MeetingData) {
  // A logout has cleared what is stored, and ends the call a moment later.
  const hasMember = () => hasValidUser(store.getState());
  const keep = () => (hasMember() ? storeLiveCall(call) : void forgetLiveCall(call));
  calls.set(routeKey, call);
  keep();
  // Android ends processes in the background.
  const stop = appState.subscribe(keep);
  return () => {
    stop();
    calls.delete(routeKey);
    if (!hasMember()) keep();
  };
}

export const isCallLive = () => calls.size > 0;

/** What a link, an offer or a notification says of the call that it leads to. */
interface Target {
  idMeeting?: IdMeeting | null;
  idAgenda?: string | number;
  meeting?: MeetingData['meeting'];
}

const isSame = (one: unknown, other: unknown) => String(one) === String(other);

const isSameMeeting = (one: MeetingData['meeting'], other: MeetingData['meeting']) =>
  isSame(one?.idMeeting, other?.idMeeting) && one?.token === other?.token;

/** The call is over for good. */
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
