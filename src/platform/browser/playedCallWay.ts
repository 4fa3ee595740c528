import type { CallWay } from '../callWay/types';

const KEY = 'played-call-way';

/** Which phone the browser plays for calls. The choice outlives the page. */
export const playedCallWay = (): CallWay => (localStorage.getItem(KEY) === 'ios' ? 'ios' : 'android');

export const playCallWay = (way: CallWay) => localStorage.setItem(KEY, way);
