import type { IdMeeting, MeetingData } from './meeting';

/** By the key of its route: the call that each call screen holds, from the answer until it has ended or failed. */
const calls = new Map<string, MeetingData>();

export function holdLiveCall(routeKey: string, call: MeetingData) {
  calls.set(routeKey, call);
  return () => void calls.delete(routeKey);
}

export const isCallLive = () => calls.size > 0;

/** What a link, an offer or a notification says of the call that it leads to. */
interface Target {
  idMeeting?: IdMeeting | null;
  idAgenda?: string | number;
  meeting?: MeetingData['meeting'];
}

const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/** A professional who rings again for the same meeting brings new credentials: that is another call. */
export function leadsToLiveCall(routeKey: string, { meeting, idMeeting, idAgenda }: Target = {}) {
  const call = calls.get(routeKey);
  if (!call) return false;
  if (meeting) return isSame(meeting.idMeeting, call.meeting?.idMeeting) && meeting.token === call.meeting?.token;
  return idMeeting ? isSame(idMeeting, call.meeting?.idMeeting) : isSame(idAgenda, call.idRegistro);
}
