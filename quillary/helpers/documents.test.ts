import { formatNameDoc, isImage, sizeDoc } from './documents';

test('sizes and names for people', () => {
  expect([0, 500, 1500, 2_340_000].map(sizeDoc)).toEqual(['', '500 Bytes', '1.5 Kb', '2.3 Mb']);
  expect(formatNameDoc({ name: 'a'.repeat(31) })).toBe(`${'a'.repeat(30)}...`);
  expect(formatNameDoc({ key: 'exame.pdf' })).toBe('exame.pdf');
  expect(['x/FOTO.JPG', 'x/foto.png.pdf'].map((url) => isImage({ url }))).toEqual([true, false]);
});
