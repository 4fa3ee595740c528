import { isAnywhere } from '../core/navigation/places';
import type { Talvez } from '../core/types';
import type { IdMeeting } from './meeting';

/** The open waiting rooms: the function that closes each, and its meeting. */
const rooms = new Map<() => void, IdMeeting>();

export function holdRoom(idMeeting: IdMeeting, close: () => void) {
  rooms.set(close, idMeeting);
  return () => void rooms.delete(close);
}

/** Whether the member waits for a professional, perhaps below a call from another one. */
export const isRoomOpen = () => isAnywhere('SalaEsperaTelecare');

/** Closes the waiting rooms of a consultation that is over or cancelled. Gives whether there was one. */
export function closeRoom(idMeeting: Talvez<IdMeeting>) {
  const closings = [...rooms].filter(([, held]) => String(held) === String(idMeeting));
  for (const [close] of closings) close();
  return closings.length > 0;
}
