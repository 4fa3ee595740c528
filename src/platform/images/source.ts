import { toSecure } from '../http/toSecure';

/**
 * The address without its signature. Storages sign anew in each answer, and it is still the same picture. Any other
 * parameter may name the file.
 */
export const withoutSignature = (address: string) =>
  // Not in data addresses, which can be very long.
  /^http/.test(address) ? address.replace(/(?<=[?&])X-Amz-[^&#]*&?/g, '') : address;

/** What the phones' library loads, and under which name it keeps that. */
export function toSource(address: string) {
  const uri = toSecure(address);
  const cacheKey = withoutSignature(uri);
  return cacheKey === uri ? { uri } : { uri, cacheKey };
}
