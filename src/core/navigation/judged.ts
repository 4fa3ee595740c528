import { isUnavailable } from '../http';
import type { ResponseApi } from '../types';

/** What the server has already decided, such as "cancel 5303". */
const judged = new Set<string>();

/** Notes that the server has accepted or refused an action. Silence and a server in trouble decide nothing. */
export function noteJudged(action: string, { delivery, statusCode }: Partial<ResponseApi>) {
  if (delivery === 'answered' && !isUnavailable({ delivery, statusCode })) judged.add(action);
}

/**
 * Whether a screen may offer an action. While a record is being renewed it still looks as before, and would offer what the
 * member has just done, or what was just refused.
 */
export const isOffered = (action: string, isRenewing: boolean) => !isRenewing || !judged.has(action);
