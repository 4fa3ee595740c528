/** Matches operators' field names for passwords, tokens and related secrets, such as a card's seed. */
const CREDENTIAL = /senha|passw|pwd|\bpin\b|token|seed|secret|segredo|credencia|authoriza|device_?id/i;

/** A copy for the server's log, without fields that contain a password or a token, at any level. */
export function withoutCredentials(value: unknown): unknown {
  if (value === undefined) return undefined;
  return JSON.parse(JSON.stringify(value, (field, content) => (CREDENTIAL.test(field) ? undefined : content)));
}
