import { md5 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { base64 } from '@scure/base';
import type { Credencial } from '../client';
import { isSuccess, request } from '../client/request';
import { type Address, addressOf, type Place } from './address';
import { ask, type Pause, untilAnswered } from './ask';

export interface Head {
  ETag?: string;
  ContentLength?: number;
  sha256?: string;
}

/** Also for a deletion: until the storage has answered, a removed file keeps its place in the list. */
const LIMIT_MS = 60_000;

/** What the storage reports about an object. Rejects if it reports nothing: an error says nothing about the object. */
export async function headObject(credencial: Credencial, address: Address, pause: Pause): Promise<Head> {
  const { url } = address;
  const send = (headers: Record<string, string>) => request({ method: 'HEAD', url, headers, timeout: LIMIT_MS });
  const { status, headers } = await untilAnswered(() => ask(credencial, address, { method: 'HEAD' }, send), pause);
  if (!isSuccess(status)) throw new Error(`The storage answered with status ${status}.`);
  const ContentLength = Number(headers['content-length'] ?? 0);
  return { ETag: headers.etag, ContentLength, sha256: headers['x-amz-meta-sha256'] };
}

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&apos;' };

const escapeXml = (text: string) =>
  text.replace(/[&<>"'\r\n]/g, (sign) => entities[sign] ?? `&#${sign.charCodeAt(0)};`);

/** Whether the storage accepted the request. Doesn't check its answer for single objects that could not be deleted. */
export async function deleteObjects(credencial: Credencial, place: Place, keys: string[]): Promise<boolean> {
  try {
    const address = addressOf(place);
    const body = `<Delete>${keys.map((key) => `<Object><Key>${escapeXml(key)}</Key></Object>`).join('')}</Delete>`;
    const unsigned = {
      method: 'POST',
      query: { delete: '' },
      // Names the character set, because a sender might add it otherwise, and the signature would no longer match.
      headers: {
        'content-type': 'application/xml; charset=UTF-8',
        'content-md5': base64.encode(md5(utf8ToBytes(body))),
      },
      body,
    } as const;
    const { status } = await ask(credencial, address, unsigned, (headers) =>
      request({ method: 'POST', url: `${address.url}?delete`, headers, data: body, timeout: LIMIT_MS }),
    );
    return isSuccess(status);
  } catch {
    return false;
  }
}
