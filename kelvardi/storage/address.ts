export interface Place {
  bucket?: string;
  region?: string;
  /** The address of a storage that expects the bucket in the path, not in the host name. */
  storage?: string;
}

export interface Address {
  url: string;
  host: string;
  path: string;
  region: string;
}

/** Bucket and region may come from a web page, and become part of a host name, so only plain names are allowed. */
function plain(name: unknown, what: string): string {
  if (typeof name === 'string' && /^[\w.-]+$/.test(name)) return name;
  throw new Error(`The ${what} is not a plain name.`);
}

/** The signature needs more characters escaped than `encodeURIComponent` does. */
function encode(segment: string) {
  // Servers resolve these two as folders even when they are escaped.
  if (segment === '.' || segment === '..') throw new Error('The name leads out of its folder.');
  return encodeURIComponent(segment).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
}

/** The certificate of the standard host covers only buckets without a dot in their name. */
const isLabel = (bucket: string) => /^[a-z\d][a-z\d-]{1,61}[a-z\d]$/.test(bucket);

function baseOf(bucket: string, region: string, storage?: string) {
  if (storage) return `${storage}/${encode(bucket)}`;
  const host = `s3.${region}.amazonaws.com`;
  return isLabel(bucket) ? `https://${bucket}.${host}` : `https://${host}/${encode(bucket)}`;
}

/** The address of an object or, without a key, of the bucket. Throws for names that could point elsewhere. */
export function addressOf(place: Place, key = ''): Address {
  const region = plain(place.region, 'region');
  const base = baseOf(plain(place.bucket, 'bucket'), region, place.storage);
  const url = key ? `${base}/${key.split('/').map(encode).join('/')}` : base;
  const [, host = '', path = ''] = url.match(/^\w+:\/\/([^/]+)(.*)$/) ?? [];
  return { url, host: host.toLowerCase(), path: path || '/', region };
}
