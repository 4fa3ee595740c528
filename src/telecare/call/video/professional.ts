import type { Participant } from '../../../platform/videoCall';

/** The signal that the member or the professional sends to end the call. */
export const END_CALL = 'endCall';

export function isProfessional({ data }: Participant) {
  try {
    return JSON.parse(data)?.userType === 'operadora';
  } catch {
    return false;
  }
}
