import { act, screen } from '@testing-library/react-native';
import { composeApplication } from '../../../app/composition';
import { store } from '../../../core/store';
import { draw } from '../../../ui/testing';
import { getErroCodigo, selecionarContatoSuccess } from '../slice';
import { TimerComponent } from './TimerComponent';

const TICK = 999;

beforeAll(() => composeApplication());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = async (milliseconds: number) => {
  store.dispatch(selecionarContatoSuccess({ expiracao: Date.now() + milliseconds }));
  await draw(<TimerComponent />);
};
const shown = () => screen.queryByText(/^Código expira em/)?.children.join('');

test.each([
  ['nothing has passed', 179_990, 0, 'Código expira em 02:59'],
  ['a minute ends', 179_990, 58, 'Código expira em 02:01'],
  ['the next one begins', 179_990, 59, 'Código expira em 01:59'],
  ['the last second', 30_500, 29, 'Código expira em 00:01'],
])('%s', async (_, milliseconds, ticks, text) => {
  await open(milliseconds);
  await act(() => jest.advanceTimersByTime(ticks * TICK));
  expect(shown()).toBe(text);
  expect(getErroCodigo(store.getState())).toBeUndefined();
});

test('the countdown is correct after the application was in the background, even if the code has expired', async () => {
  await open(120_500);
  jest.setSystemTime(Date.now() + 40 * TICK);
  await act(() => jest.advanceTimersByTime(TICK));
  expect(shown()).toBe('Código expira em 01:19');
  jest.setSystemTime(Date.now() + 600_000);
  await act(() => jest.advanceTimersByTime(TICK));
  expect(getErroCodigo(store.getState())).toMatchObject({ titulo: 'Tempo esgotado' });
});

test.each([
  ["it seems expired because the phone's clock is wrong", -300_000],
  ["the server doesn't say when it expires", Number.NaN],
])('a new code counts for three minutes if %s', async (_, milliseconds) => {
  await open(milliseconds);
  await act(() => jest.advanceTimersByTime(5 * TICK));
  expect(shown()).toBe('Código expira em 02:55');
  expect(getErroCodigo(store.getState())).toBeUndefined();
});
