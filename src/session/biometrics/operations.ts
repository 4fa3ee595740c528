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

/**
 * On Android, sensors differ in strength, and the key pair signs only after the sensor's prompt. The browser plays an Android
 * phone here.
 */
export const runsAsAndroid = () => build.platformName === 'android';

/** Resolves when `checkSensor` can answer. */
export const { sensorAsked } = service;

export function checkSensor(): boolean {
  const { available, biometricStrength } = service.sensorInfo;
  return available && (!runsAsAndroid() || biometricStrength === 'strong');
}

export const verifyKeys = () => service.verifyKeys();
export const hasBiometricToken = () => credentials.getBiometricToken();

/** Shows the sensor's prompt, and stores whether the member was recognised. */
export async function callBiometricPrompt() {
  const answer = await service.callBiometryPrompt();
  store.dispatch(updateBiometricSession(answer.error ? INVALIDO : VALIDO));
  return answer;
}

/** The id of this installation, created when first needed; null if the keychain can't store it. */
async function obtainDeviceId(): Promise<string | null> {
  const stored = await credentials.getDeviceId();
  if (stored.data) return stored.data;
  const deviceId = random.uuid();
  const { error } = await credentials.storeDeviceId(deviceId);
  return error ? null : deviceId;
}

/**
 * Switches biometrics on for the logged-in member. Calls `onActivated` just before the state changes, because that
 * change closes the invitation.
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
 * Each login by biometrics brings a new token, and the server refuses the old one from then on. The new token is kept
 * here until the keychain has stored it.
 */
let replacement: { of: string; token: string } | undefined;

/** Signs in the member who switched biometrics on. */
export async function doLoginBiometric(): Promise<Result<null>> {
  const presence = runsAsAndroid() ? await verifyKeys() : { error: null };
  if (presence.error) return { data: null, error: presence.error };
  const stored = await credentials.getBiometricToken();
  if (stored.error) return stored;
  const device = await credentials.getDeviceId();
  if (device.error) return device;
  const token = replacement?.of === stored.data ? replacement.token : stored.data;
  const validation = await validateToken({ token, deviceId: device.data });
  // Biometrics has been switched off meanwhile, because a link has logged in another member.
  if (getUtilizaBiometria(store.getState()) !== EnumSetupBiometria.ATIVO) return { data: null, error: null };
  if (validation.error) return validation;
  replacement = { of: stored.data, token: validation.data.token };
  const kept = await credentials.storeBiometricToken(replacement.token);
  if (kept.error) return kept;
  replacement = undefined;
  // A link has logged in a member meanwhile, or is doing so.
  const state = store.getState();
  if (hasValidUser(state) || getLoadingUser(state)) return { data: null, error: null };

  store.dispatch(setLogin({ usuarioPreCarregado: validation.data.usuario, skipAceiteTermo: true }));
  store.dispatch(updateBiometricSession(VALIDO));
  return { data: null, error: null };
}

/**
 * Removes the keys for the lock screen. First stores that biometrics is off, because the application may be closed in
 * between.
 */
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
