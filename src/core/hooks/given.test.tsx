/*
 * Mounts a small component on `useLoad` and changes its record without unmounting it, to check
 * that neither known nor loaded data of the previous record remains in place of the new one.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { composeTestStore } from '../http/testing';
import { useLoad } from './useLoad';

function Detail({ id, known }: { id: string; known?: string }) {
  const { data, loading } = useLoad<string>({
    configurado: true,
    subject: id,
    given: known ? { data: known, isStale: true } : undefined,
    load: async () => ({ data: `loaded ${id}`, error: null }),
  });
  return <Text>{loading ? 'loading' : data}</Text>;
}

test('a screen that is opened again for another record loads that one, whether or not it is known already', async () => {
  // Turns off React's warnings about updates outside `act`, since the loads here finish on their
  // own.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await composeTestStore();
  await render(<Detail id="a" known="known a" />);
  await screen.findByText('loaded a');
  await screen.rerender(<Detail id="b" known="known b" />);
  await screen.findByText('known b');
  await screen.findByText('loaded b');
  // Without `known`, nothing is given beforehand.
  await screen.rerender(<Detail id="c" />);
  await screen.findByText('loaded c');
});
