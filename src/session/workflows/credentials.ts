/** Names that operators give to fields with a password, a token or what goes with one, such as a card's seed. */
const CREDENTIAL = /senha|passw|pwd|\bpin\b|token|seed|secret|segredo|credencia|authoriza|device_?id/i;

/** A copy for the server's log: fields that hold a password or a token are left out, wherever they stand. */
export function withoutCredentials(value: unknown): unknown {
  if (value === undefined) return undefined;
  return JSON.parse(JSON.stringify(value, (field, content) => (CREDENTIAL.test(field) ? undefined : content)));
}
