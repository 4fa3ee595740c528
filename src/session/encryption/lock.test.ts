import { composeApplication } from '../../app/composition';
import type { RootState } from '../../core/store';
import { store } from '../../core/store';
import { setAtivarBiometria, setDesativarBiometria } from '../biometrics/slice';
import { lockedStorage } from './lock';

type Session = Pick<RootState['usuario'], 'data' | 'lock'>;
const data = { token: 't' };
const on = setAtivarBiometria({ chaveUnica: '1' });
const off = setDesativarBiometria();

beforeAll(() => {
  localStorage.setItem('root/biometria', '{"data":{"utiliz');
  return composeApplication();
});

test.each<[string, Session, typeof on | typeof off, Session['lock']]>([
  ['an older build with biometrics on', { data }, on, 'closed'],
  ['an older build whose setting could not be read', { data }, off, 'closed'],
  ['a member without biometrics', { data, lock: 'off' }, off, 'off'],
  ['a member who switched biometrics on just before the end', { data, lock: 'off' }, on, 'closed'],
  ['a visitor', { data: {} }, on, undefined],
])('the restored session of %s has the right lock', (_, stored, change, lock) => {
  store.dispatch(change);
  expect(lockedStorage.restore(stored).lock).toBe(lock);
});
