/** Pictures are named "files/…" in the data; the application needs their whole address. */
export function withAddresses<Data>(data: Data, url: string): Data {
  if (data === undefined) return data;
  return JSON.parse(JSON.stringify(data), (_key, value) =>
    typeof value === 'string' && value.startsWith('files/') ? `${url}/${value}` : value,
  );
}
