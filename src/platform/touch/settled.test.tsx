import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { composeApplication } from '../../app/composition';
import { show } from '../../core/alert';
import { closeAlert } from '../../core/alert/slice';
import { pause } from '../../core/helpers/pause';
import { store } from '../../core/store';
import { Button } from '../../ui/button';
import { FlatListBase } from '../../ui/lists';
import { Alert } from '../../ui/overlays';
import { draw } from '../../ui/testing';

let now = 0;
const pressed: string[] = [];

beforeAll(() => composeApplication());
beforeEach(() => {
  globalThis.answersAtOnce = false;
  pressed.length = 0;
  now = 10_000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});
afterEach(() => {
  globalThis.answersAtOnce = true;
  jest.restoreAllMocks();
});

async function press(label: string, after: number) {
  await act(() => pause(0));
  now += after;
  await fireEvent.press(screen.getByText(label));
}

const Cards = ({ people }: { people: string[] }) => (
  <FlatListBase
    data={people}
    keyExtractor={(person) => person}
    renderItem={({ item }) => (
      <>
        <Button decides onPress={() => pressed.push(item)}>{`Cancelar ${item}`}</Button>
        <Button onPress={() => pressed.push(`ver ${item}`)}>{`Ver ${item}`}</Button>
      </>
    )}
  />
);

test('a button that decides ignores a tap soon after it has appeared, acted or moved; others answer at once', async () => {
  const { rerender } = await draw(<Cards people={['Caio', 'Nina']} />);
  await press('Ver Caio', 0);
  await press('Cancelar Caio', 300);
  expect(pressed).toEqual(['ver Caio']);
  await press('Cancelar Caio', 300);
  await press('Cancelar Caio', 300);
  expect(pressed).toEqual(['ver Caio', 'Caio']);

  now += 1000;
  await rerender(<Cards people={['Nina']} />);
  await press('Cancelar Nina', 300);
  expect(pressed).toEqual(['ver Caio', 'Caio']);
  // A phone also tells when something above the row has grown.
  const layout = { x: 0, y: 90, width: 400, height: 80 };
  const { parent: row } = screen.getByRole('button', { name: 'Cancelar Nina' });
  if (row) await fireEvent(row, 'layout', { nativeEvent: { layout } });
  await press('Cancelar Nina', 300);
  expect(pressed).toEqual(['ver Caio', 'Caio']);
  await press('Cancelar Nina', 300);
  expect(pressed).toEqual(['ver Caio', 'Caio', 'Nina']);
});

test('a double tap neither answers a question unread nor presses what lies behind it', async () => {
  const drawSlowly = () => {
    now += 600;
  };
  const ask = () => show({ message: 'Cancelar?', buttons: [{ text: 'Sim', onPress: () => pressed.push('sim') }] });
  await draw(
    <>
      <Button decides onPress={ask}>
        Pedir
      </Button>
      <Profiler id="question" onRender={drawSlowly}>
        <Alert />
      </Profiler>
    </>,
  );
  await press('Pedir', 600);
  await press('Sim', 300);
  expect(screen.getByText('Cancelar?')).toBeVisible();
  await press('Sim', 300);
  expect(pressed).toEqual(['sim']);
  await press('Pedir', 300);
  expect(store.getState().alert.visible).toBe(false);
  await press('Pedir', 300);
  expect(store.getState().alert.visible).toBe(true);
  await act(() => store.dispatch(closeAlert()));
});
