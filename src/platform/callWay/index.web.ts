import { playedCallWay } from '../browser/playedCallWay';
import type { CallWay } from './types';

export const callWay = (): CallWay => playedCallWay();
