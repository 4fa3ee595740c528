import { formatDataHora } from './formatDataHora';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 4, 23, 30) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['2026-05-04 00:05:00', 'Hoje', '00:05'],
  [new Date(2026, 4, 4, 23, 10).toISOString(), 'Hoje', '23:10'],
  ['2026-05-03T23:59:00', '03/05/2026', '23:59'],
  ['ontem', '', ''],
  [undefined, '', ''],
])('%s reads "%s" "%s"', (enviada, data, hora) => {
  expect(formatDataHora(enviada)).toEqual({ data, hora });
});
