import { rememberSession } from '../../core/member/rememberSession';
import { getLoadingUser, hasValidUser, setLogin } from '../../core/member/slice';
import { persistor, store } from '../../core/store';
import { build } from '../../platform/build';
import { random } from '../../platform/random';
import { BiometricService, noSensor } from './BiometricService';
import { SecutiryStorageService } from './SecutiryStorageService';
import { clearBiometricSession, updateBiometricSession } from './sessionSlice';
import { getUtilizaBiometria, setAtivarBiometria, setDesativarBiometria } from './slice';
import { getToken, invalidateToken, validateToken } from './tokenCalls';
import {
  biometricErrorCodes,
  EnumBiometricSessionStatus,
  EnumSetupBiometria,
  type Result,
  type UltimoLogin,
} from './types';

const service = BiometricService.getInstance();
const credentials = SecutiryStorageService.getInstance();

const { VALIDO, INVALIDO } = EnumBiometricSessionStatus;

/** Android has biometrics of several strengths, and its key pair signs behind the sensor's prompt. */
export const isAndroid = () => build.platformName === 'android';

/** Resolves once it is known whether the sensor can be used. */
export const { sensorAsked } = service;

export function checkSensor(): boolean {
  const { available, biometricStrength } = service.sensorInfo;
  return available && (!isAndroid() || biometricStrength === 'strong');
}

export const verifyKeys = () => service.verifyKeys();
export const hasBiometricToken = () => credentials.getBiometricToken();

/** Shows the plain prompt and remembers how it ended. */
export async function callBiometricPrompt() {
  const answer = await service.callBiometryPrompt();
  store.dispatch(updateBiometricSession(answer.error ? INVALIDO : VALIDO));
  return answer;
}

/** The id of this installation, made on first need; null where the keychain keeps none. */
async function obtainDeviceId(): Promise<string | null> {
  const stored = await credentials.getDeviceId();
  if (stored.data) return stored.data;
  const deviceId = random.uuid();
  const { error } = await credentials.storeDeviceId(deviceId);
  return error ? null : deviceId;
}

/**
 * Switches biometrics on for the logged member. `onActivated` runs just before the state changes, since that removes
 * the invitation from the screen.
 */
export async function activeBiometric(member: UltimoLogin, onActivated?: () => void): Promise<Result<{ ok: true }>> {
  const isSameSession = rememberSession();
  const prompt = await callBiometricPrompt();
  if (prompt.error) return prompt;
  const key = (await service.createKey()) || { data: null, error: noSensor };
  if (key.error) return key;
  const token = await getToken({ deviceId: await obtainDeviceId() });
  if (token.error) return token;
  const stored = await credentials.storeBiometricToken(token.data);
  if (stored.error) return stored;
  if (!isSameSession()) {
    await cleanBiometry();
    return { data: null, error: { errorCode: biometricErrorCodes.USER_CANCELED } };
  }

  onActivated?.();
  store.dispatch(setAtivarBiometria(member));
  store.dispatch(updateBiometricSession(VALIDO));
  return stored;
}

/**
 * Each login by biometrics brings a new token, and the old one is refused from then on. The new one is held here until
 * the keychain has it.
 */
let replacement: { of: string; token: string } | undefined;

/** Signs in the member who switched biometrics on. */
export async function doLoginBiometric(): Promise<Result<null>> {
  const presence = isAndroid() ? await verifyKeys() : { error: null };
  if (presence.error) return { data: null, error: presence.error };
  const stored = await credentials.getBiometricToken();
  if (stored.error) return stored;
  const device = await credentials.getDeviceId();
  if (device.error) return device;
  const token = replacement?.of === stored.data ? replacement.token : stored.data;
  const validation = await validateToken({ token, deviceId: device.data });
  // Biometrics is off by now if a link has signed somebody else in meanwhile.
  if (getUtilizaBiometria(store.getState()) !== EnumSetupBiometria.ATIVO) return { data: null, error: null };
  if (validation.error) return validation;
  replacement = { of: stored.data, token: validation.data.token };
  const kept = await credentials.storeBiometricToken(replacement.token);
  if (kept.error) return kept;
  replacement = undefined;
  // A link has signed the member in meanwhile, or is just signing somebody in.
  const state = store.getState();
  if (hasValidUser(state) || getLoadingUser(state)) return { data: null, error: null };

  store.dispatch(setLogin({ usuarioPreCarregado: validation.data.usuario, skipAceiteTermo: true }));
  store.dispatch(updateBiometricSession(VALIDO));
  return { data: null, error: null };
}

/** Removes the keys that open the gate. Before that it stores that biometrics is off: the application may be closed. */
export async function removeKeys() {
  await persistor.flush();
  await Promise.all([credentials.deleteBiometricToken(), service.deleteKey()]);
}

async function cleanBiometry() {
  store.dispatch(setDesativarBiometria());
  store.dispatch(clearBiometricSession());
  await removeKeys();
}

/** Switches biometrics off. With `callAPI` false the server isn't told. */
export async function disableBiometria({ callAPI = true } = {}): Promise<Result<true>> {
  if (callAPI) {
    const [token, device] = await Promise.all([credentials.getBiometricToken(), credentials.getDeviceId()]);
    if (token.error) return token;
    if (device.error) return device;
    await invalidateToken({ token: token.data, deviceId: device.data });
  }
  await cleanBiometry();
  return { data: true, error: null };
}
