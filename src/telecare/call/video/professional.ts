import type { Participant } from '../../../platform/videoCall';

/** The signal with which either side hangs up. */
export const END_CALL = 'endCall';

export function isProfessional({ data }: Participant) {
  try {
    return JSON.parse(data)?.userType === 'operadora';
  } catch {
    return false;
  }
}
