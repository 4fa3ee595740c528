import { act, screen } from '@testing-library/react-native';
import { composeTestStore } from '../../core/http/testing';
import { whileAway } from '../../platform/browser/away';
import { draw } from '../testing';
import { Renewing } from './Renewing';

const page = (outer: boolean, ...parts: boolean[]) => (
  <Renewing isRenewing={outer}>
    {parts.map((part, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts never move.
      <Renewing key={place} isRenewing={part} />
    ))}
  </Renewing>
);

test('a page says once that it is being renewed, until none of its parts is', async () => {
  await composeTestStore();
  await draw(page(true, true, true));
  expect(screen.getAllByText('Atualizando...')).toHaveLength(1);
  await screen.rerender(page(false, false, true));
  expect(screen.getAllByText('Atualizando...')).toHaveLength(1);
  await screen.rerender(page(false, false));
  expect(screen.queryByText('Atualizando...')).toBeNull();
});

test('after ten seconds without an answer, a page says that it may be out of date', async () => {
  await composeTestStore();
  jest.useFakeTimers();
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const says = (text: RegExp) => expect(screen.getByText(/Atualizando|atualizar/)).toHaveTextContent(text);

  await draw(page(false, true, false));
  await wait(9);
  says(/^Atualizando/);
  await screen.rerender(page(false, true, true));
  await wait(9);
  says(/^Atualizando/);
  await wait(1);
  says(/pode ter mudado/);

  await act(() => whileAway(async () => {}));
  says(/^Atualizando/);
  await wait(10);
  says(/pode ter mudado/);

  await screen.rerender(page(false, false, false));
  await screen.rerender(page(false, true, false));
  says(/^Atualizando/);
  jest.useRealTimers();
});
