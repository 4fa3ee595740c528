import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { draw } from '../testing';
import { CalendarListComponent, type CalendarListParams, setDataFinal, setDate, setDateInterval } from '.';
import { CalendarListScreen } from './CalendarListScreen';
import { removePeriodo, setPeriodoSelecionado } from './slice';

const Stack = createNativeStackNavigator();
const Empty = () => null;

beforeAll(async () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 15, 12), advanceTimers: true });
  await composeApplication();
  store.dispatch(setEsquemaCorSuccess({ aplicacao: { corPrimariaAplicacao: '#008080' } }));
});

afterAll(() => jest.useRealTimers());

test.each([
  ['', '', 'D', ['D', '']],
  ['B', '', 'B', ['B', 'B']],
  ['B', '', 'A', ['B', 'A']],
  ['', 'B', 'B', ['', '']],
  ['', 'B', 'C', ['C', 'B']],
  ['B', 'B', 'B', ['', '']],
  ['B', 'D', 'B', ['', 'D']],
  ['B', 'D', 'D', ['B', '']],
  ['B', 'D', 'C', ['C', '']],
])('from "%s" to "%s", a press on %s', (inicio, fim, dia, [dataInicial, dataFinal]) => {
  expect(setDate(inicio, fim, dia)).toEqual({ dataInicial, dataFinal });
});

test('a period over the end of a month is marked; if the end is before the start, no day between them is', () => {
  const marcas = setDateInterval('2024-02-28', '2024-03-02');
  expect(Object.entries(marcas).map(([dia, { color }]) => [dia, color])).toEqual([
    ['2024-02-29', '#00808099'],
    ['2024-03-01', '#00808099'],
    ['2024-02-28', '#008080'],
    ['2024-03-02', '#008080'],
  ]);
  expect(Object.keys(setDateInterval('2024-03-02', '2024-02-28'))).toEqual(['2024-03-02', '2024-02-28']);
  expect(setDateInterval('2024-03-02', '2024-03-02')).toMatchObject({ '2024-03-02': { selected: true } });
});

test('the end of a period is at most the last day allowed', () => {
  expect([setDataFinal('2024-03-20', '2024-03-15'), setDataFinal('2024-03-20'), setDataFinal(null, 'x')]).toEqual([
    '2024-03-15',
    '2024-03-20',
    '',
  ]);
});

const day = (dia: string) => fireEvent.press(screen.getByLabelText(new RegExp(`, ${dia} de Março de 2024`)));
const press = (texto: string) => fireEvent.press(screen.getByText(texto));

describe('the screen', () => {
  const open = async (params: CalendarListParams = {}) => {
    await draw(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Lista" component={Empty} />
          <Stack.Screen name="CalendarList" component={CalendarListScreen} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(() => navigationRef.navigate('CalendarList', params));
  };
  const getPeriodo = () => store.getState().calendario.periodoSelecionado;

  beforeEach(() => store.dispatch(removePeriodo()));

  test('stores the chosen period and closes', async () => {
    await open({ maxMesesFuturo: 0 });
    expect(screen.getByText('Março 2024')).toBeTruthy();
    expect(screen.queryByText('Abril 2024')).toBeNull();
    await press('APLICAR PERÍODO');
    expect(getPeriodo()).toBeNull();
    await day('5');
    await day('12');
    expect(screen.getByText('Início: 05/03/2024')).toBeTruthy();
    expect(screen.getByText('Fim: 12/03/2024')).toBeTruthy();
    expect(screen.getByLabelText(/8 de Março de 2024.*no período/)).toBeTruthy();
    await press('APLICAR PERÍODO');
    expect(getPeriodo()).toEqual({ dataInicial: '2024-03-05', dataFinal: '2024-03-12' });
    expect(navigationRef.getCurrentRoute()?.name).toBe('Lista');
  });

  test('removes the period on the screen and in the state, and stays open', async () => {
    store.dispatch(setPeriodoSelecionado({ dataInicial: '2024-03-01', dataFinal: '2024-03-02' }));
    await open({ dataInicial: '2024-03-01', dataFinal: '2024-03-20', maxDate: '2024-03-15' });
    expect(screen.getByText('Fim: 15/03/2024')).toBeTruthy();
    await press('LIMPAR');
    expect(screen.getByText('Fim: ')).toBeTruthy();
    expect(getPeriodo()).toBeNull();
    await day('20');
    expect(screen.getByText('Início: ')).toBeTruthy();
  });
});

test('in a modal the period is passed to the callback, and clearing calls no callback', async () => {
  const callbackAplicar = jest.fn();
  const callbackGoBack = jest.fn();
  await draw(
    <CalendarListComponent maxMesesFuturo={0} callbackAplicar={callbackAplicar} callbackGoBack={callbackGoBack} />,
  );
  expect(screen.queryByText('Março 2024')).toBeNull();
  const { parent } = screen.getByText('Calendário....');
  if (parent) await fireEvent(parent, 'layout');
  await day('5');
  await day('5');
  await press('APLICAR PERÍODO');
  expect(callbackAplicar).toHaveBeenLastCalledWith({ dataInicial: '2024-03-05', dataFinal: '2024-03-05' });
  await press('LIMPAR');
  await press('APLICAR PERÍODO');
  expect(callbackAplicar).toHaveBeenCalledTimes(1);
  expect(callbackGoBack).not.toHaveBeenCalled();
});
