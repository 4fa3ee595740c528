import { setLogoutSuccess } from '../../core/member/slice';
import { BiometricService } from './BiometricService';
import { SecutiryStorageService } from './SecutiryStorageService';
import { biometriaReducer, clearBiometria, setAtivarBiometria, setDesativarBiometria } from './slice';
import { EnumSetupBiometria } from './types';

test.each([
  [new Error('User canceled after Lockout'), 'USER_CANCELED'],
  [new Error('No fingers'), 'NOT_ENROLLED'],
  ['Too many attempts', 'BIOMETRIC_LOCKOUT'],
  [new Error('user canceled'), 'UNKNOWN'],
])('the failure %s of the sensor counts as %s', (failure, errorCode) => {
  const error = BiometricService.getInstance().mapError(failure);
  expect(error.errorCode).toBe(errorCode);
  expect(error.originalError).toBe(errorCode === 'UNKNOWN' ? failure : undefined);
});

test('only a cancelled keychain prompt gets an error code', () => {
  const storage = SecutiryStorageService.getInstance();
  const failure = new Error('The disk is full');
  expect(storage.mapErrors(failure)).toBe(failure);
  expect(storage.mapErrors(new Error('The user canceled the operation')).errorCode).toBe('USER_CANCELED');
});

test('each service has only one instance', () => {
  expect(() => new BiometricService()).toThrow('Use BiometricService.getInstance()');
  expect(new SecutiryStorageService()).toBe(SecutiryStorageService.getInstance());
});

test('a login by password brings the invitation back; a logout keeps the last member only for biometrics', () => {
  const { PENDENTE, ATIVO, RECUSADO } = EnumSetupBiometria;
  const ultimoLogin = { chaveUnica: '1', nome: 'Ana' };
  const on = biometriaReducer(undefined, setAtivarBiometria(ultimoLogin));
  expect(on.data).toMatchObject({ utilizaBiometria: ATIVO, ultimoLogin, conviteUsoBiometria: true });
  const cleared = biometriaReducer(on, clearBiometria());
  expect(cleared.data).toMatchObject({ utilizaBiometria: PENDENTE, ultimoLogin, conviteUsoBiometria: false });
  expect(biometriaReducer(cleared, setLogoutSuccess()).data.ultimoLogin).toBeNull();
  expect(biometriaReducer(on, setLogoutSuccess())).toBe(on);
  const off = biometriaReducer(on, setDesativarBiometria());
  expect(off.data).toMatchObject({ utilizaBiometria: RECUSADO, ultimoLogin: null, conviteUsoBiometria: true });
});
