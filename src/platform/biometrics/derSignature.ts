/** A positive DER integer: no needless zero in front, but one where the first bit would make it negative. */
function toInteger(bytes: Uint8Array): number[] {
  const digits = [...bytes];
  while (digits.length > 1 && digits[0] === 0) digits.shift();
  if ((digits[0] ?? 0) > 0x7f) digits.unshift(0);
  return [0x02, digits.length, ...digits];
}

/** Browsers write a P-256 signature as two plain numbers of 32 bytes; phones and servers write it in DER. */
export function toDerSignature(signature: Uint8Array): Uint8Array {
  const numbers = [...toInteger(signature.subarray(0, 32)), ...toInteger(signature.subarray(32))];
  return Uint8Array.from([0x30, numbers.length, ...numbers]);
}
