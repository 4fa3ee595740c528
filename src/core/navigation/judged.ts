import { isDecided } from '../http';
import { getChaveUnica } from '../member/slice';
import { store } from '../store';
import type { ResponseApi } from '../types';

/** What the server has already decided, each with the member who asked for it. */
const judged = new Set<string>();

/** The next member may be allowed what this one was refused. */
const ofMember = (action: string) => `${getChaveUnica(store.getState())} ${action}`;

/**
 * Notes that the server has accepted or refused an action, such as "cancel 5303". Silence and a server in trouble decide
 * nothing.
 */
export function noteJudged(action: string, response: Partial<ResponseApi>) {
  if (isDecided(response)) judged.add(ofMember(action));
}

/**
 * Whether a screen may offer an action. While a record is being renewed it still looks as before, and would offer what the
 * member has just done, or what was just refused.
 */
export const isOffered = (action: string, isRenewing: boolean) => !isRenewing || !judged.has(ofMember(action));
