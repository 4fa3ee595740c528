/** For an answer's `rewrite`: leaves these fields out, as an operator that has never written them. */
export const without = (names: RegExp) => (body: unknown) =>
  JSON.parse(JSON.stringify(body, (name, value) => (names.test(name) ? undefined : value)));
