import { BaseApi, judgeSending } from '../../core/http';
import type { DadosLogin } from '../../core/member/types';
import type { ResponseApi } from '../../core/types';
import { biometricErrorCodes, type CodedError, type Result } from './types';

/** The device id is null if the keychain could not store it. */
interface Device {
  deviceId: string | null;
}

interface Credentials extends Device {
  token: string;
}

/** The answer to a login by biometrics: the member's data, and the token for the next login. */
interface Validation {
  usuario: DadosLogin;
  token: string;
}

const call = async <Body>(urlBase: string, payload: Device | Credentials) =>
  judgeSending(await new BaseApi().doRequest<Body>({ urlBase, path: '' }, {}, payload));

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

/** Sends the token to the server, which replaces it by a new one. */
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
