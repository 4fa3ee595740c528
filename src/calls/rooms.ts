import { isAnywhere } from '../core/navigation/places';
import type { Talvez } from '../core/types';
import type { IdMeeting } from './meeting';

/** What closes each open waiting room, and its meeting. */
const rooms = new Map<() => void, IdMeeting>();

export function holdRoom(idMeeting: IdMeeting, close: () => void) {
  rooms.set(close, idMeeting);
  return () => void rooms.delete(close);
}

/**
 * Whether the member waits for a professional, perhaps below a call from another one. Not by `rooms`, which still has a room
 * for a moment after it has closed.
 */
export const isRoomOpen = () => isAnywhere('SalaEsperaTelecare');

/** Closes the waiting rooms of a consultation that is over or cancelled. Gives whether there was one. */
export function closeRoom(idMeeting: Talvez<IdMeeting>) {
  const closings = [...rooms].filter(([, held]) => String(held) === String(idMeeting));
  for (const [close] of closings) close();
  return closings.length > 0;
}
