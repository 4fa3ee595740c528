import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { composeApplication } from '../../app/composition';
import { addMonthsFromToday, subMonthsFromToday } from '../../core/helpers/dates';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { removePeriodo, setPeriodoSelecionado } from '../calendar/slice';
import { draw } from '../testing';
import { FiltroPeriodo, type FiltroPeriodoProps } from './FiltroPeriodo';
import type { PeriodoFiltro } from './records';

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
  expect(onSelectDate).toHaveBeenCalledWith({
    dataInicial,
    dataFinal,
    descricao,
    meses: Number.parseInt(descricao, 10) / 30,
  });
});

const picked = { dataInicial: '2024-01-05', dataFinal: '2024-02-09' };
const outro = { ...picked, descricao: 'Outro' };

const Stack = createNativeStackNavigator();

function List() {
  const [filtroAtivo, setFiltroAtivo] = useState<PeriodoFiltro>();
  const choose = (periodo: PeriodoFiltro) => {
    onSelectDate(periodo);
    setFiltroAtivo(periodo);
  };
  return <FiltroPeriodo filtroAtivo={filtroAtivo} onSelectDate={choose} />;
}

const inHistory = jest.fn();
const drawScreens = () =>
  draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="History">{() => <FiltroPeriodo onSelectDate={inHistory} />}</Stack.Screen>
        <Stack.Screen name="CalendarList">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

/** Closes the picker, after dispatching what the member did there. */
async function leavePicker(done?: ReturnType<typeof setPeriodoSelecionado | typeof removePeriodo>) {
  expect(navigationRef.getCurrentRoute()?.name).toBe('CalendarList');
  await act(() => {
    if (done) store.dispatch(done);
    navigationRef.goBack();
  });
}

test('a picked period is reported once and shown, until the member removes it here or in the picker', async () => {
  await drawScreens();
  const cleared = { dataInicial: '', dataFinal: '', filtro: '' };
  for (const clear of [() => press('LIMPAR'), () => press('05jan-09fev').then(() => leavePicker(removePeriodo()))]) {
    onSelectDate.mockClear();
    await press('Outro');
    await leavePicker(setPeriodoSelecionado(picked));
    await press('05jan-09fev');
    await leavePicker();
    expect(onSelectDate.mock.calls).toEqual([[outro]]);
    await clear();
    expect(onSelectDate.mock.calls).toEqual([[outro], [cleared]]);
  }
  expect(screen.getByText('Outro')).toBeTruthy();
  expect(store.getState().calendario.periodoSelecionado).toBeNull();
});

test('the strip shows the picked period again after it was closed', async () => {
  await drawStrip({ filtroAtivo: outro });
  expect(screen.getByText('05jan-09fev')).toBeTruthy();
});

test('a picked period is reported only to the screen that opened the picker, not to the one below', async () => {
  await drawScreens();
  await act(() => navigationRef.dispatch(StackActions.push('History')));
  await fireEvent.press(screen.getByText('Outro'));
  await leavePicker(setPeriodoSelecionado(picked));
  expect(inHistory.mock.calls).toEqual([[outro]]);
  await act(() => navigationRef.goBack());
  expect(onSelectDate).not.toHaveBeenCalled();
});
