import { drawSlices } from './slices';

const equalSlices = (count: number) => drawSlices(Array.from({ length: count }, () => ({ name: 'A', y: 100 / count })));

test.each([
  [3, [100, 80, 60]],
  [5, [100, 80, 60, 40, 20]],
  [8, [100, 89, 77, 66, 54, 43, 31, 20]],
])('%i slices fade in whole percents', (count, opacities) => {
  expect(equalSlices(count).map(({ opacity }) => opacity)).toEqual(opacities);
});

test('a single slice is a whole ring, of two half circles outside and two inside', () => {
  expect(equalSlices(1)[0].path.match(/A\d+/g)).toEqual(['A90', 'A90', 'A55', 'A55']);
});

test('the labels of two thin neighbours stand a line apart', () => {
  const [, first, second] = drawSlices([94, 3, 3].map((y) => ({ name: 'A', y })));
  expect(first.label.y - second.label.y).toBeGreaterThanOrEqual(12);
});
