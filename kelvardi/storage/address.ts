export interface Place {
  bucket?: string;
  region?: string;
  /** The address of a storage that takes the bucket in its path. */
  storage?: string;
}

export interface Address {
  url: string;
  host: string;
  path: string;
  region: string;
}

/** Bucket and region may come from a web page, and become part of a host name. */
function plain(name: unknown, what: string): string {
  if (typeof name === 'string' && /^[\w.-]+$/.test(name)) return name;
  throw new Error(`The ${what} is not a plain name.`);
}

/** The signature needs more signs escaped than `encodeURIComponent` does. */
function encode(segment: string) {
  // These two lead elsewhere even when they are escaped.
  if (segment === '.' || segment === '..') throw new Error('The name leads out of its folder.');
  return encodeURIComponent(segment).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
}

/** The standard host's certificate covers only a bucket that is one label of a host name. */
const isLabel = (bucket: string) => /^[a-z\d][a-z\d-]{1,61}[a-z\d]$/.test(bucket);

function baseOf(bucket: string, region: string, storage?: string) {
  if (storage) return `${storage}/${encode(bucket)}`;
  const host = `s3.${region}.amazonaws.com`;
  return isLabel(bucket) ? `https://${bucket}.${host}` : `https://${host}/${encode(bucket)}`;
}

/** The address of an object, or without a key that of the bucket. Throws for names that could lead elsewhere. */
export function addressOf(place: Place, key = ''): Address {
  const region = plain(place.region, 'region');
  const base = baseOf(plain(place.bucket, 'bucket'), region, place.storage);
  const url = key ? `${base}/${key.split('/').map(encode).join('/')}` : base;
  const [, host = '', path = ''] = url.match(/^\w+:\/\/([^/]+)(.*)$/) ?? [];
  return { url, host: host.toLowerCase(), path: path || '/', region };
}
