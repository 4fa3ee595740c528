/*
 * Checks that long document names are cut after 30 characters, that the key replaces a missing
 * name, and that only a URL's ending makes it an image.
 */
import { formatNameDoc, isImage } from './documents';

test('names for people', () => {
  expect(formatNameDoc({ name: 'a'.repeat(31) })).toBe(`${'a'.repeat(30)}...`);
  expect(formatNameDoc({ key: 'exame.pdf' })).toBe('exame.pdf');
  expect(['x/FOTO.JPG', 'x/foto.png.pdf'].map((url) => isImage({ url }))).toEqual([true, false]);
});
