/*
 * Asks the service for temporary storage credentials and turns failures, thrown ones included,
 * into a result, so callers test `status` instead of catching. The configuration is read from the
 * store at each call and must be loaded by then.
 */
import { statusDoc } from '../status';
import { getData } from '../store';
import { getEnviroment } from './environments';
import { isSuccess, messageOf, request } from './request';

export interface Credencial {
  AccessKeyId: string;
  SecretAccessKey: string;
  SessionToken: string;
}

type CredencialResult =
  | { status: true; data: Credencial }
  | { status: false; type: typeof statusDoc.credentialError | typeof statusDoc.networkError; erroInfo: unknown };

/** The parser's own message would quote the body, and so carry credentials into the log. */
function readCredencial(body: string): Credencial {
  // Invalid JSON and an answer without `data` both throw in here; the empty `catch` drops those
  // errors, and the neutral one below takes their place.
  try {
    const { data } = JSON.parse(body);
    if (data.AccessKeyId && data.SecretAccessKey) return data;
  } catch {}
  throw new Error('The answer holds no credentials.');
}

/** Temporary credentials for the object storage. */
export async function getCredencialTemporaria(): Promise<CredencialResult> {
  try {
    const { auth, enviroment } = getData();
    if (!auth) throw new Error('No configuration is loaded.');
    const url = getEnviroment(enviroment).urlCredencialTemporaria;
    const headers = { bundle: auth.bundle, authorization: auth.authorization };
    const { status, statusText, data } = await request({ url, headers });
    if (isSuccess(status)) return { status: true, data: readCredencial(data) };
    // The body is left out, because the upload passes this result on to the log.
    return { status: false, type: statusDoc.credentialError, erroInfo: { result: { status, statusText, url } } };
  } catch (failure) {
    // Also reached by a missing configuration and by a successful answer without credentials.
    return { status: false, type: statusDoc.networkError, erroInfo: messageOf(failure) };
  }
}
