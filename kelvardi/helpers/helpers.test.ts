/*
 * Runs the file checks and text helpers on tables of inputs and compares exact results, including
 * the Portuguese messages shown to members. Many cases sit on a boundary or let two rules meet, so
 * the tables also fix which rule wins.
 */
import type { FilesValidation } from '../types';
import { getItemType, limitsOf, listFormat, sizeDoc, speedTranferDoc, validate } from '.';

const format = 'O arquivo possui um formato inválido.';

// Megabytes are decimal: 100 000 000 bytes are exactly 100 and pass, one byte more is refused. The
// format is tested before the size, so a.pdf.exe gets the format message although it is too large
// as well. Limits that are given without a fileMaxSize are not filled up with the default of 100.
test.each<[string, string, number, FilesValidation | undefined, string | null]>([
  ['Laudo médico 10.03.2026.PDF', 'application/octet-stream', 100_000_000, undefined, null],
  ['a.pdf', 'application/pdf', 100_000_001, undefined, 'O arquivo deve conter no máximo 100MB'],
  ['a.pdf.exe', 'application/pdf', 100_000_001, undefined, format],
  ['Recibo Dr. Silva', 'application/pdf', 1, undefined, null],
  ['Laudo 10.03.2026', 'image/jpeg', 1, { filePattern: ['.JPEG'] }, null],
  ['Receita.jpeg', 'image/jpeg', 1, { filePattern: ['.pdf', '.jpg'] }, null],
  ['foto.JPG', 'image/jpeg', 1, { filePattern: ['.jpeg'] }, null],
  ['Recibo', 'application/octet-stream', 1, undefined, format],
  ['a.png', 'image/png', 1, { filePattern: ['.pdf'] }, format],
  ['a.docx', '', 900_000_000, { filePattern: [] }, null],
  ['a.zip', '', 2_500_001, { fileMaxSize: 2.5 }, 'O arquivo deve conter no máximo 2.5MB'],
])('%s (%s, %d bytes) under the limits %j: %s', (fileName, type, fileSize, limits, message) => {
  expect(validate({ fileName, type, fileSize }, limits)).toBe(message);
});

test('a limit that a form leaves empty has its default value', () => {
  // An empty text is falsy and not 0, so the default replaces it, while a real 0 counts as a
  // limit.
  const empty = Object.fromEntries(['maxFiles', 'minFiles', 'fileMaxSize', 'filePattern'].map((name) => [name, '']));
  expect(limitsOf(empty)).toEqual(limitsOf());
  expect(limitsOf({ maxFiles: 0 }).maxFiles).toBe(0);
});

test.each([
  [{ name: 'FOTO.JPG' }, 'image', 'jpg'],
  [{ name: 'receita.jpeg' }, 'image', 'jpeg'],
  [{ name: 'foto.png.pdf', mimeType: 'image/png' }, 'file', 'pdf'],
  [{ name: 'Recibo Dr. Silva', mimeType: 'image/png' }, 'image', 'png'],
  [{ name: 'Relatório', mimeType: 'application/msword' }, 'file', 'doc'],
  [{ name: 'Laudo', nameKey: 'a1.pdf' }, 'file', 'pdf'],
  [{ name: 'Laudo' }, 'file', ''],
  [{ name: JSON.parse('2025'), mimeType: 'application/pdf' }, 'file', 'pdf'],
])('%j is of the kind %s with the extension "%s"', (doc, type, extensao) => {
  expect(getItemType(doc)).toEqual({ type, extensao });
});

test('sizes, rates and formats for people', () => {
  // For 1500 the logarithm is about 3.18; a third of it rounds down to 1, so the size is divided
  // by 1000 once and gets the first unit.
  expect([0, 500, 1500, 2_340_000].map(sizeDoc)).toEqual(['', '500 Bytes', '1.5 Kb', '2.3 Mb']);
  expect(speedTranferDoc(12_000_000)).toBe('12000 KB/s');
  expect([['PDF'], ['JPG', 'PNG', 'PDF']].map(listFormat)).toEqual([' PDF.', ' JPG, PNG e PDF.']);
});
