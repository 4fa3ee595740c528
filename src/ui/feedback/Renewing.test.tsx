import { screen } from '@testing-library/react-native';
import { composeTestStore } from '../../core/http/testing';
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
