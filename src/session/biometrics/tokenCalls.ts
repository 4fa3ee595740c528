import { BaseApi } from '../../core/http';
import type { DadosLogin } from '../../core/member/types';
import type { ResponseApi } from '../../core/types';
import { biometricErrorCodes, type CodedError, type Result } from './types';

/** The device id is null where the keychain could not keep one. */
interface Device {
  deviceId: string | null;
}

interface Credentials extends Device {
  token: string;
}

/** What a login by biometrics gives: the member's login and the token of the next time. */
interface Validation {
  usuario: DadosLogin;
  token: string;
}

const call = <Body>(urlBase: string, payload: Device | Credentials) =>
  new BaseApi().doRequest<Body>({ urlBase, path: '' }, {}, payload);

const mapError = (response: ResponseApi): CodedError => {
  const errorCode = biometricErrorCodes.API_ERR_INVALID_TOKEN;
  return response.critical?.some(({ code }) => code === errorCode) ? { ...response, errorCode } : response;
};

/** Asks the server for a biometric token of the logged member. */
export async function getToken({ deviceId }: Device): Promise<Result<string>> {
  const response = await call<{ data?: { token?: string } }>('gerarTokenBiometria', { deviceId });
  const token = response.status && response.data.data?.token;
  return token ? { data: token, error: null } : { data: null, error: response };
}

/** The server takes the token back and gives a new one. */
export async function validateToken({ token, deviceId }: Credentials): Promise<Result<Validation>> {
  const response = await call<{ data?: { usuarioLogado?: DadosLogin; token?: string } }>('validarTokenBiometria', {
    deviceId,
    token,
  });
  const { usuarioLogado: usuario, token: replacement } = (response.status && response.data.data) || {};
  if (!usuario || !replacement) return { data: null, error: mapError(response) };
  return { data: { usuario, token: replacement }, error: null };
}

export async function invalidateToken({ token, deviceId }: Credentials): Promise<Result<unknown>> {
  const response = await call('invalidaTokenBiometria', { deviceId, token });
  return response.status ? { data: response.data, error: null } : { data: null, error: response };
}
