import { isVisiblePAComponent } from '../../calls/meeting';
import { getDataPA } from '../../calls/slice';
import { getUtilizaTelecare } from '../../core/config';
import type { RootState } from '../../core/store';

export const isInQueue = (state: RootState) => isVisiblePAComponent(getDataPA(state), getUtilizaTelecare(state));
