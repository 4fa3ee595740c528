import { validateLoggedUser } from '../../core/member/lookups';
import { persistor, type RootState, store } from '../../core/store';
import { getUtilizaBiometria } from '../biometrics/slice';
import { EnumSetupBiometria } from '../biometrics/types';

type Session = Pick<RootState['usuario'], 'data' | 'lock'>;

const close = (session: Session): Session => ({ ...session, lock: 'closed' });

/**
 * Whether a restored session must be locked although it isn't marked so. Older versions stored no mark. Without it the
 * session is also locked if the biometrics setting can't be read, since it may have been on.
 */
function misses({ data, lock }: Session) {
  if (lock === 'closed' || !validateLoggedUser(data)) return false;
  const setting = getUtilizaBiometria(store.getState());
  return setting === EnumSetupBiometria.ATIVO || (!lock && (!setting || persistor.isLost('biometria')));
}

/** A session is stored and restored as locked if biometrics is on. */
export const lockedStorage = {
  select: (session: Session) => (session.lock === 'open' ? close(session) : session),
  restore: (session: Session) => (misses(session) ? close(session) : session),
};
