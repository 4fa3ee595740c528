import type { Talvez } from '../core/types';
import type { IdMeeting } from './meeting';

/** For each open waiting room, the function that closes it and the meeting that it belongs to. */
const rooms = new Map<() => void, IdMeeting>();

export function holdRoom(idMeeting: IdMeeting, close: () => void) {
  rooms.set(close, idMeeting);
  return () => void rooms.delete(close);
}

/** For a consultation that is over or cancelled. Says whether the member was waiting for it in a room. */
export function closeRoom(idMeeting: Talvez<IdMeeting>) {
  const closings = [...rooms].filter(([, held]) => String(held) === String(idMeeting));
  for (const [close] of closings) close();
  return closings.length > 0;
}
