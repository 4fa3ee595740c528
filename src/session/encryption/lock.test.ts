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
  ["an older build's, whose switch is on", { data }, on, 'closed'],
  ["an older build's, whose switch could not be read", { data }, off, 'closed'],
  ['one without biometrics', { data, lock: 'off' }, off, 'off'],
  ['one whose last change was not stored, unlike the switch', { data, lock: 'off' }, on, 'closed'],
  ["a visitor's", { data: {} }, on, undefined],
])('of the stored sessions, %s comes back so', (_, stored, change, lock) => {
  store.dispatch(change);
  expect(lockedStorage.restore(stored).lock).toBe(lock);
});
