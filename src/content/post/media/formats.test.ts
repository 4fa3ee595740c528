import { formatSeconds, transformStringFileSizeToNumber } from './formats';

test.each([
  ['350 Kb', 358_400],
  [' 2Mb', 2_097_152],
  ['1.5 Mb', 1_048_576],
  ['3 Gb', 3_221_225_472],
  ['1 KB', undefined],
  [512, 512],
])('the size %p is %p bytes', (size, bytes) => expect(transformStringFileSizeToNumber(size)).toBe(bytes));

test('a time over an hour is shown in minutes, and fractions of a second are cut off', () =>
  expect([3725, 59.9].map(formatSeconds)).toEqual(['62:05', '00:59']));
