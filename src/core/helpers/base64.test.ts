import { decodeBase64Json, encodeBase64Json } from './base64';

const record = { nome: 'Conceição 🙂' };
const text = Buffer.from(JSON.stringify(record)).toString('base64');

test('a record is written as padded Base64 of UTF-8', () => {
  expect(encodeBase64Json(record)).toBe(text);
});

test.each([
  [text, record],
  [text.replace(/=/g, ''), record],
  [text.slice(0, 12), undefined],
  ['não é', undefined],
  [btoa('null'), undefined],
  [btoa('7'), undefined],
])('%s is read as %j', (given, value) => {
  expect(decodeBase64Json(given)).toEqual(value);
});
