/**
 * Turns the parameters of an upload into HTTP headers, by a fixed table and, for metadata, a
 * prefix before the name in lower case.
 */
const headerOfParam = {
  ACL: 'x-amz-acl',
  CacheControl: 'cache-control',
  ContentDisposition: 'content-disposition',
  ContentEncoding: 'content-encoding',
  ContentLanguage: 'content-language',
  ContentMD5: 'content-md5',
  ContentType: 'content-type',
  Expires: 'expires',
  ServerSideEncryption: 'x-amz-server-side-encryption',
  SSEKMSKeyId: 'x-amz-server-side-encryption-aws-kms-key-id',
  StorageClass: 'x-amz-storage-class',
  Tagging: 'x-amz-tagging',
};

/**
 * `Expires` needs the HTTP form of a date, such as "Thu, 01 Jan 1970 00:00:00 GMT".
 */
const toText = (value: unknown) => (value instanceof Date ? value.toUTCString() : String(value));

/** The parameters of an upload as headers. Parameters without a matching header are left out. */
export function toHeaders(params: Record<string, unknown>): Record<string, string> {
  const named = Object.entries(headerOfParam).map(([param, header]) => [header, params[param]]);
  const metadata = Object.entries(params.Metadata ?? {}).map(([name, value]) => [
    `x-amz-meta-${name.toLowerCase()}`,
    value,
  ]);
  // Drops null and undefined, which would be sent as words, but keeps 0, false and empty text.
  const given = [...named, ...metadata].filter(([, value]) => value != null);
  return Object.fromEntries(given.map(([header, value]) => [header, toText(value)]));
}
