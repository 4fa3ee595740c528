export const random = {
  bytes: (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count)),
  uuid: (): string => crypto.randomUUID(),
};
