import type { CallWay } from '../callWay/types';

const KEY = 'played-call-way';

/** Whether the browser receives calls like an Android phone or like an iPhone. The choice is stored. */
export const playedCallWay = (): CallWay => (localStorage.getItem(KEY) === 'ios' ? 'ios' : 'android');

export const playCallWay = (way: CallWay) => localStorage.setItem(KEY, way);
