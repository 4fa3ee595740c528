import { validateLoggedUser } from '../../core/member/lookups';
import { persistor, type RootState, store } from '../../core/store';
import { getUtilizaBiometria } from '../biometrics/slice';
import { EnumSetupBiometria } from '../biometrics/types';

type Session = Pick<RootState['usuario'], 'data' | 'lock'>;

const close = (session: Session): Session => ({ ...session, lock: 'closed' });

/**
 * Whether a stored session still needs its lock. Older builds stored none: if the biometrics setting can't be read
 * either, it may have been on.
 */
function misses({ data, lock }: Session) {
  if (lock === 'closed' || !validateLoggedUser(data)) return false;
  const setting = getUtilizaBiometria(store.getState());
  return setting === EnumSetupBiometria.ATIVO || (!lock && (!setting || persistor.isLost('biometria')));
}

/** A session that biometrics guards is stored as locked, and restored as locked. */
export const lockedStorage = {
  select: (session: Session) => (session.lock === 'open' ? close(session) : session),
  restore: (session: Session) => (misses(session) ? close(session) : session),
};
