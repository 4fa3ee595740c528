import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { composeApplication } from '../../../app/composition';
import { draw } from '../../../ui/testing';
import { MonthBand } from './MonthBand';
import { findMesPedido, getNextMonth, getPreviousMonth } from './periods';

beforeAll(composeApplication);
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 0, 31, 23, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [() => getPreviousMonth(), '2024-12-01', '2024-12-31'],
  [() => getPreviousMonth('2024-03-31'), '2024-02-01', '2024-02-29'],
  [() => getNextMonth('2024-01-01'), '2024-02-01', '2024-02-29'],
  [() => getNextMonth('2024-12-15'), '2025-01-01', '2025-01-31'],
  [() => getNextMonth('2025-01-01', true), '2025-02-01', '2025-02-28'],
  [() => getNextMonth('2025-01-01'), undefined, undefined],
  [() => getNextMonth('2025-02-01'), undefined, undefined],
  [() => getNextMonth('2024-12-21', false, '2025-01-01'), '2025-02-01', '2025-02-28'],
  [() => getNextMonth('2025-01-21', false, '2025-02-01'), undefined, undefined],
])('step %#', (step, dataInicial, dataFinal) => {
  expect({ ...step() }).toEqual({ dataInicial, dataFinal });
});

test.each([
  ['2024-12-21', '2025-01-20', '2025-01-01'],
  ['2024-12-21', undefined, '2025-01-01'],
  ['2024-12-01', '2024-12-31', undefined],
  ['2024-12-01', undefined, undefined],
  ['2025-01-21', '2025-02-20', undefined],
  [undefined, undefined, undefined],
])('if January is answered from %s to %s, the arrows step from %s', (inicio, fim, mes) => {
  expect(findMesPedido({ dataInicial: '2025-01-01', dataFinal: '2025-01-31' }, inicio, fim)).toBe(mes);
});

const Stack = createNativeStackNavigator();
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const months = () =>
  screen.getAllByRole('button', { name: /^\d{4}/ }).map((row) =>
    within(row)
      .getAllByText(/./)
      .map(({ props }) => props.children)
      .join(' '),
  );

async function drawBand(props?: Partial<ComponentProps<typeof MonthBand>>) {
  const callback = jest.fn();
  await draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Band">
          {() => <MonthBand dia="2024-12-01" tituloHistorico="Histórico" callback={callback} {...props} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return callback;
}

test.each([
  [false, 0],
  [true, 1],
])('in the current month, with the permission %s, the arrow takes %i steps', async (permiteProximosPeriodos, steps) => {
  const callback = await drawBand({ dia: '2025-01-01', permiteProximosPeriodos });
  await tap('Próximo mês');
  expect(callback).toHaveBeenCalledTimes(steps);
});

test('the history counts its months from today, even if a new month has begun since the last opening', async () => {
  const callback = await drawBand();
  await tap('Histórico');
  expect(months().join()).toBe('2024 Dezembro,2024 Novembro,2024 Outubro,2024 Setembro,2024 Agosto,2024 Julho');
  expect(screen.queryByText('Selecionar período…')).toBeNull();
  await tap('Fechar');

  jest.setSystemTime(new Date(2025, 1, 1));
  await tap('Histórico');
  await tap('2025 Janeiro');
  expect(callback.mock.calls).toEqual([[{ dataInicial: '2025-01-01', dataFinal: '2025-01-31' }]]);
  expect(screen.queryByText('Fechar')).toBeNull();
});

test('a custom period is shown instead of the month and its arrows', async () => {
  const onSelecionarPeriodo = jest.fn();
  await drawBand({ periodoPersonalizado: { dataInicial: '2024-03-01', dataFinal: '2024-03-15' }, onSelecionarPeriodo });
  expect(screen.getByText('01/03/2024 a 15/03/2024')).toBeTruthy();
  expect(screen.queryByLabelText('Mês anterior')).toBeNull();
  await tap('Histórico');
  await tap('Selecionar período…');
  expect(onSelecionarPeriodo).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Fechar')).toBeNull();
});
