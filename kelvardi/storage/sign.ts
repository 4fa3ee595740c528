import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { SignatureV4 } from '@smithy/signature-v4';
import type { Credencial } from '../client';
import type { Address } from './address';

type Source = string | ArrayBuffer | ArrayBufferView;

function toBytes(source: Source) {
  if (typeof source === 'string') return utf8ToBytes(source);
  if (ArrayBuffer.isView(source)) return new Uint8Array(source.buffer, source.byteOffset, source.byteLength);
  return new Uint8Array(source);
}

/** The signer needs a hash function from us, since phones have no Web Crypto. */
class Sha256 {
  private readonly hash;

  constructor(secret?: Source) {
    this.hash = secret ? hmac.create(sha256, toBytes(secret)) : sha256.create();
  }

  update(data: Source) {
    this.hash.update(toBytes(data));
  }

  async digest() {
    return this.hash.digest();
  }
}

export interface Unsigned {
  method: 'PUT' | 'HEAD' | 'POST';
  headers?: Record<string, string>;
  query?: Record<string, string>;
  body?: string;
}

/** The headers of a request to the storage, its signature among them. */
export async function sign(
  credencial: Credencial,
  { host, path, region }: Address,
  request: Unsigned,
  signingDate: Date,
) {
  const signer = new SignatureV4({
    service: 's3',
    region,
    sha256: Sha256,
    uriEscapePath: false,
    credentials: {
      accessKeyId: credencial.AccessKeyId,
      secretAccessKey: credencial.SecretAccessKey,
      sessionToken: credencial.SessionToken,
    },
  });
  const headers = { ...request.headers, host };
  const unsigned = { ...request, protocol: 'https:', hostname: host, path, headers };
  const signed = await signer.sign(unsigned, { signingDate });
  // The host is part of the signature, but the HTTP client writes this header itself.
  const { host: _, ...sent } = signed.headers;
  return sent;
}
