import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { addMonthsFromToday, subMonthsFromToday } from '../../core/helpers/dates';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { setPeriodoSelecionado } from '../calendar/slice';
import { draw } from '../testing';
import { FiltroPeriodo, type FiltroPeriodoProps } from './FiltroPeriodo';

const onSelectDate = jest.fn();
const drawStrip = (props: Partial<FiltroPeriodoProps> = {}) =>
  draw(
    <NavigationContainer>
      <FiltroPeriodo onSelectDate={onSelectDate} {...props} />
    </NavigationContainer>,
  );
const press = (texto: string) => fireEvent.press(screen.getByText(texto, { includeHiddenElements: true }));

beforeAll(async () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 31, 12), advanceTimers: true });
  await composeApplication();
});
afterAll(() => jest.useRealTimers());

beforeEach(() => onSelectDate.mockClear());

const untilToday = (meses: number) => ({
  dataInicial: subMonthsFromToday(meses),
  dataFinal: addMonthsFromToday(0),
});

test.each([
  ['30 dias', undefined, '2024-02-29', '2024-04-30'],
  ['180 dias', undefined, '2023-09-30', '2024-09-30'],
  ['90 dias', untilToday, '2023-12-31', '2024-03-31'],
])('"%s" on the last of March', async (descricao, handleDataFiltro, dataInicial, dataFinal) => {
  await drawStrip({ handleDataFiltro });
  await press(descricao);
  expect(onSelectDate).toHaveBeenCalledWith({ dataInicial, dataFinal, descricao });
});

test('a picked period is reported once, and is named and can be cleared where it is in force', async () => {
  const picked = { dataInicial: '2024-01-05', dataFinal: '2024-02-09' };
  const outro = { ...picked, descricao: 'Outro' };
  store.dispatch(setPeriodoSelecionado(picked));
  const strip = await drawStrip();
  expect(onSelectDate).toHaveBeenCalledWith(outro);
  expect(screen.getByText('05jan-09fev')).toBeTruthy();
  await strip.unmount();
  onSelectDate.mockClear();
  const elsewhere = await drawStrip();
  expect(screen.getByText('Outro')).toBeTruthy();
  await press('LIMPAR');
  expect(onSelectDate).not.toHaveBeenCalled();
  await elsewhere.unmount();
  await drawStrip({ filtroAtivo: outro });
  expect(screen.getByText('05jan-09fev')).toBeTruthy();
  await press('LIMPAR');
  expect(onSelectDate).toHaveBeenCalledWith({ dataInicial: '', dataFinal: '', filtro: '' });
  expect(store.getState().calendario.periodoSelecionado).toBeNull();
  expect(screen.getByText('Outro')).toBeTruthy();
});

test('a picked period goes to the screen that opened the picker, not to the one under it', async () => {
  const Stack = createNativeStackNavigator();
  const inHistory = jest.fn();
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="List">{() => <FiltroPeriodo onSelectDate={onSelectDate} />}</Stack.Screen>
        <Stack.Screen name="History">{() => <FiltroPeriodo onSelectDate={inHistory} />}</Stack.Screen>
        <Stack.Screen name="CalendarList">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const picked = { dataInicial: '2024-01-05', dataFinal: '2024-02-09' };
  await act(() => navigationRef.dispatch(StackActions.push('History')));
  await fireEvent.press(screen.getByText('Outro'));
  await act(() => void store.dispatch(setPeriodoSelecionado(picked)));
  await act(() => navigationRef.goBack());
  expect(inHistory.mock.calls).toEqual([[{ ...picked, descricao: 'Outro' }]]);
  await act(() => navigationRef.goBack());
  expect(onSelectDate).not.toHaveBeenCalled();
});
