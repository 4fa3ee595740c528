import { biometrics, type SensorInfo, type SignatureAnswer } from '../../platform/biometrics';
import { attempt, textOf } from './attempt';
import { biometricErrorCodes, type CodedError, type Result } from './types';

const PROMPT = 'Desbloqueie para continuar';
export const noSensor: CodedError = { message: 'Sensor não disponível' };

/** The first match counts, because the text of a cancelled prompt may also contain other causes. */
const causes = [
  {
    texts: ['UserCanceled', 'User canceled', 'Cancel'],
    errorCode: biometricErrorCodes.USER_CANCELED,
    message: 'Usuário cancelou a ação.',
  },
  {
    texts: ['not enrolled', 'No fingers'],
    errorCode: biometricErrorCodes.NOT_ENROLLED,
    message: 'Nenhuma biometria cadastrada.',
  },
  {
    texts: ['Too many attempts', 'Lockout'],
    errorCode: biometricErrorCodes.BIOMETRIC_LOCKOUT,
    message: 'Muitas tentativas falhas. Aguarde ou use a senha.',
  },
];

/** The phone's biometric sensor, and the application's only key pair. */
export class BiometricService {
  private static instance?: BiometricService;

  static getInstance(): BiometricService {
    return BiometricService.instance ?? new BiometricService();
  }

  sensorInfo: SensorInfo = { available: false };
  readonly keyAlias = 'BIO_KEY';
  /** Resolves when `checkSensor` can answer. */
  readonly sensorAsked: Promise<void>;

  constructor() {
    if (BiometricService.instance) {
      throw new Error('Use BiometricService.getInstance() to get an instance of this class.');
    }
    BiometricService.instance = this;
    this.sensorAsked = this.initializeSensorInfo();
  }

  async initializeSensorInfo(): Promise<void> {
    this.sensorInfo = (await this.isSensorAvailable()) || this.sensorInfo;
  }

  isSensorAvailable(): Promise<SensorInfo | false> {
    return biometrics.sensor().catch(() => false);
  }

  /** Creates or replaces the key pair; gives the public key. */
  async createKey() {
    return this.sensorInfo.available && this.attempt(() => biometrics.createKey(this.keyAlias));
  }

  async validateKeyIntegrity() {
    if (!this.sensorInfo.available) return false;
    const { data, error } = await this.attempt(() => biometrics.keyIntegrity(this.keyAlias));
    return data ?? { data, error };
  }

  /** Checks that the member is present: the key only signs after the sensor has recognised them. */
  async verifyKeys(): Promise<Result<SignatureAnswer>> {
    const text = `healthcheck-${Date.now()}`;
    const answer = await this.attempt(() => biometrics.sign(this.keyAlias, text, { title: PROMPT, subtitle: ' ' }));
    return answer.data?.success === false ? { data: null, error: answer.data } : answer;
  }

  async deleteKey() {
    const { data, error } = await this.attempt(() => biometrics.deleteKey(this.keyAlias));
    return data ?? { data, error };
  }

  async callBiometryPrompt(): Promise<Result<true>> {
    if (!this.sensorInfo.available) return { data: null, error: noSensor };
    const { data, error } = await this.attempt(() => biometrics.prompt(PROMPT));
    if (error) return { data: null, error };
    return data.success ? { data: true, error: null } : { data: null, error: data };
  }

  mapError(failure: unknown): CodedError {
    const text = textOf(failure);
    const cause = causes.find(({ texts }) => texts.some((part) => text.includes(part)));
    if (cause) return { errorCode: cause.errorCode, message: cause.message };
    return {
      errorCode: biometricErrorCodes.UNKNOWN,
      message: 'Ocorreu um erro desconhecido na biometria.',
      originalError: failure,
    };
  }

  private attempt<Data>(ask: () => Promise<Data>) {
    return attempt(ask, this.mapError);
  }
}
