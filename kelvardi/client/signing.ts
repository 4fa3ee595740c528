import { getData } from '../store';
import type { ServiceConfig, SignedDoc, UploadedDoc } from '../types';
import { getEnviroment } from './environments';
import { isSuccess, messageOf, post } from './request';

interface SigningRequest {
  keys: { key: string }[];
  /** How many seconds the addresses stay valid; by default the service decides. */
  tempoExpiracaoS?: number;
}

type SigningResult = { error: false; data: { key: string; url: string }[] } | { error: true; data: unknown };

/** Asks for pre-signed addresses of stored objects, by default with the configuration of the open panel. */
export async function getURLAssinada(
  { keys, tempoExpiracaoS }: SigningRequest,
  { auth, awsS3Config, enviroment }: ServiceConfig = getData(),
): Promise<SigningResult> {
  try {
    if (!auth || !awsS3Config) throw new Error('No configuration is loaded.');
    const body = { bucket: awsS3Config.s3Bucket, tempoExpiracaoS, data: keys };
    const { status, data } = await post(getEnviroment(enviroment).urlAssinada, auth, body);
    const answer = JSON.parse(data);
    if (!isSuccess(status) || !Array.isArray(answer.data)) return { error: true, data: answer };
    return { error: false, data: answer.data.filter(Boolean) };
  } catch (failure) {
    return { error: true, data: messageOf(failure) };
  }
}

/** With a bucket path, the object's name in the storage is longer than the document's key. */
const objectName = ({ awsFileKey, nameKey }: UploadedDoc) => awsFileKey || nameKey;

/** The documents, each with its `signedURL` where the service gave one. After a failure they are unchanged. */
export async function signDocs(
  docs: readonly UploadedDoc[],
  config?: ServiceConfig,
): Promise<{ error: boolean; docs: readonly SignedDoc[] }> {
  const keys = docs.flatMap((doc) => objectName(doc) || []).map((key) => ({ key }));
  if (keys.length === 0) return { error: false, docs };
  const result = await getURLAssinada({ keys }, config);
  if (result.error) return { error: true, docs };
  const sign = (doc: UploadedDoc) => {
    const signedURL = result.data.find(({ key }) => key === objectName(doc))?.url;
    return signedURL ? { ...doc, signedURL } : doc;
  };
  return { error: false, docs: docs.map(sign) };
}
