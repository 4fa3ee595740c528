import type { Talvez } from '../core/types';
import type { IdMeeting } from './meeting';

/** How to close each open waiting room, with the meeting that it belongs to. */
const rooms = new Map<() => void, IdMeeting>();

export function holdRoom(idMeeting: IdMeeting, close: () => void) {
  rooms.set(close, idMeeting);
  return () => void rooms.delete(close);
}

/**
 * The consultation is over or cancelled: nobody waits for it any longer, wherever its room stands. Says whether somebody
 * did.
 */
export function closeRoom(idMeeting: Talvez<IdMeeting>) {
  const closings = [...rooms].filter(([, held]) => String(held) === String(idMeeting));
  for (const [close] of closings) close();
  return closings.length > 0;
}
