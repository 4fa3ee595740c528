import { appInfo } from '../../core/http';
import { type KeychainEntry, keychain } from '../../platform/keychain';
import { attempt, textOf } from './attempt';
import { biometricErrorCodes, type CodedError, type Result } from './types';

const BIOMETRIC_USER_NAME = 'biometricUser';
const DEVICE_USER_NAME = 'device_id';

const prompt = { title: 'Desbloqueie seu dispositivo para continuar', cancel: 'Cancel' };

const notFound = (errorCode: string) => ({ message: 'Token não encontrado', errorCode });
const refused: CodedError = { message: 'O aparelho não guardou a credencial.' };

/** What the device's keychain keeps for biometrics: the member's biometric token and this installation's id. */
export class SecutiryStorageService {
  private static instance?: SecutiryStorageService;

  static getInstance(): SecutiryStorageService {
    return new SecutiryStorageService();
  }

  private readonly tokenService = `${appInfo.bundleId}.biometria`;
  private readonly deviceIdService = `${appInfo.bundleId}.device_id`;

  constructor() {
    // biome-ignore lint/correctness/noConstructorReturn: there is one instance, however it is asked for.
    if (SecutiryStorageService.instance) return SecutiryStorageService.instance;
    SecutiryStorageService.instance = this;
  }

  /** The token can be read only with the fingers or the face that are registered on the phone at this moment. */
  async storeBiometricToken(token: string): Promise<Result<{ ok: true }>> {
    const entry = { userName: BIOMETRIC_USER_NAME, password: token };
    const { error } = await this.write(entry, this.tokenService, prompt);
    return error ? { data: null, error } : { data: { ok: true }, error: null };
  }

  getBiometricToken(): Promise<Result<string>> {
    return this.read(biometricErrorCodes.TOKEN_NOT_FOUND, () => keychain.read(this.tokenService, prompt));
  }

  deleteBiometricToken(): Promise<Result<boolean>> {
    return this.attempt(() => keychain.remove(this.tokenService));
  }

  storeDeviceId(deviceId: string): Promise<Result<boolean>> {
    return this.write({ userName: DEVICE_USER_NAME, password: deviceId }, this.deviceIdService);
  }

  getDeviceId(): Promise<Result<string>> {
    return this.read('DEVICE_ID_NOT_FOUND', () => keychain.read(this.deviceIdService));
  }

  /** Gives a cancelled prompt its code. Other failures stay unchanged. */
  mapErrors(failure: unknown): CodedError {
    const text = textOf(failure);
    if (['User canceled', 'canceled the operation', 'Cancel'].some((part) => text.includes(part))) {
      const message = 'Acesso às credenciais cancelado pelo usuário.';
      return { ...Object(failure), errorCode: biometricErrorCodes.USER_CANCELED, message };
    }
    return failure instanceof Error ? failure : { message: text };
  }

  private async write(entry: KeychainEntry, service: string, biometrics?: typeof prompt): Promise<Result<boolean>> {
    const answer = await this.attempt(() => keychain.write(entry, service, { readable: 'whileUnlocked', biometrics }));
    return answer.data === false ? { data: null, error: refused } : answer;
  }

  private async read(errorCode: string, ask: () => Promise<KeychainEntry | null>): Promise<Result<string>> {
    const { data, error } = await this.attempt(ask);
    if (error) return { data: null, error };
    return data?.password ? { data: data.password, error: null } : { data: null, error: notFound(errorCode) };
  }

  private attempt<Data>(ask: () => Promise<Data>) {
    return attempt(ask, this.mapErrors);
  }
}
