import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { composeApplication } from '../../app/composition';
import { type Loading, useLoad } from '../../core/hooks/useLoad';
import { setLoginSuccess } from '../../core/member/slice';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { removePeriodo, setPeriodoSelecionado } from '../calendar/slice';
import { DinamicHeader } from '../header';
import { FilteredHistory } from '../records';
import { draw } from '../testing';
import { Sans } from '../text';
import { applyFiltrosBy, filtroOpcoes, regrasSolicitacao } from './history';
import type { FiltroComponent } from './records';

const Stack = createNativeStackNavigator();
const Empty = () => null;

const ordenar: FiltroComponent = {
  id: 1,
  titulo: 'Ordenar por',
  tipo: 'radio',
  acessoRapido: true,
  opcoes: [
    { valor: 3, descricao: 'Mais novos primeiro' },
    { valor: 6, descricao: 'Mais antigos primeiro' },
  ],
};
const situacao: FiltroComponent = {
  id: 3,
  titulo: 'Situação',
  tipo: 'checkbox',
  acessoRapido: true,
  padrao: [],
  opcoes: ['Aberto', 'Negado', 'Pago'].map((valor) => ({ valor, descricao: valor })),
};
const contrato: FiltroComponent = { id: 5, titulo: 'Contrato', tipo: 'contrato', selecionado: [{ valor: '10' }] };
const periodo: FiltroComponent = { id: 2, titulo: 'Período', tipo: 'periodo' };

let lista: FiltroComponent[];
const report = jest.fn();

function Historico({ iniciais }: { iniciais: FiltroComponent[] }) {
  const [components, setComponents] = useState(iniciais);
  lista = components;
  const callback = (novos: FiltroComponent[]) => {
    report(novos);
    setComponents(novos);
  };
  return <DinamicHeader title="Histórico" filter={{ components, callback, exibeValorPadrao: true }} />;
}

const open = (...iniciais: FiltroComponent[]) => drawScreen(() => <Historico iniciais={iniciais} />);

const drawScreen = (screen: () => ReactElement) =>
  draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Historico">{screen}</Stack.Screen>
        <Stack.Screen name="CalendarList" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const press = (texto: string | RegExp) => fireEvent.press(screen.getByText(texto));
const chosen = () => lista.map(({ selecionado }) => selecionado);

const registro = (codigo: string | number, nome: string) => ({ codigo, nome });
let registros: ReturnType<typeof registro>[];
let source: Loading<typeof registros>;

function Pedidos() {
  source = useLoad({ given: { data: registros }, load: async () => ({ data: registros, error: null }) });
  const lista = source.data ?? [];
  return (
    <FilteredHistory<(typeof lista)[number]>
      title="Histórico"
      source={source}
      createFilters={() => [filtroOpcoes('3', 'Situação', lista, { campo: 'codigo', descricao: 'nome' })]}
      applyFilters={(filtros) => applyFiltrosBy(regrasSolicitacao)(lista, filtros)}
      renderItem={({ item }) => <Sans>{`Registro ${item.codigo}`}</Sans>}
    />
  );
}

beforeAll(async () => {
  await composeApplication();
  const contratos = ['10', '11'].map((numeroContrato) => ({ numeroContrato, descricaoContrato: 'Plano Sol' }));
  store.dispatch(setLoginSuccess({ token: 't', contratos }));
});

beforeEach(() => {
  registros = [registro(1, 'Aberto'), registro('1', 'Aberto'), registro(2, 'Em análise')];
  report.mockClear();
  store.dispatch(removePeriodo());
});

test('one tap chooses an option, and "Padrão" removes the choice', async () => {
  await open(ordenar);
  expect(screen.queryByText('LIMPAR')).toBeNull();
  await press('Ordenar por');
  expect(screen.getByRole('radio', { name: 'Padrão' })).toBeChecked();
  await press('Mais antigos primeiro');
  expect(chosen()).toEqual([{ id: 6, valor: 6, descricao: 'Mais antigos primeiro' }]);
  expect(screen.queryByText('Mais novos primeiro')).toBeNull();
  await press('Ordenar por');
  await press('Padrão');
  expect(chosen()).toEqual([null]);
});

test('ticks apply with "APLICAR"; after "CANCELAR" they are still there at the next opening', async () => {
  await open(situacao);
  await press('Situação');
  await press('Pago');
  await press('Aberto');
  await press('CANCELAR');
  expect(report).not.toHaveBeenCalled();
  await press('Situação');
  await press('APLICAR');
  expect(chosen()).toMatchObject([[{ valor: 'Pago' }, { valor: 'Aberto' }]]);
  await press('LIMPAR');
  expect(chosen()).toEqual([null]);
});

test.each([
  ['Situação', 'APLICAR'],
  ['Filtros', 'APLICAR (1)'],
])('under the open card "%s" renewed records change the options, but no ticks', async (card, apply) => {
  await drawScreen(() => <Pedidos />);
  await press(card);
  await press('Aberto');
  registros = [registro('1', 'Aberto'), registro(3, 'Cancelado')];
  await act(() => source.fetchData());
  expect(screen.getByRole('checkbox', { name: 'Aberto' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Cancelado' })).not.toBeChecked();
  expect(screen.queryByRole('checkbox', { name: 'Em análise' })).toBeNull();
  registros = [registro(3, 'Cancelado')];
  await act(() => source.fetchData());
  expect(screen.getByRole('checkbox', { name: 'Aberto' })).toBeChecked();
  await press(apply);
  await waitFor(() => expect(screen.queryByText(/^Registro/)).toBeNull());
  await press(card);
  await press('Aberto');
  await press('Cancelado');
  await press(apply);
  await screen.findByText('Registro 3');
});

test('the modal applies all filters together, and "Cancelar" changes nothing on the screen', async () => {
  await open(situacao, contrato);
  await press('Filtros');
  expect(screen.getByRole('checkbox', { name: 'Plano Sol - 10' })).toBeChecked();
  await press('Aberto');
  await press('Pago');
  await press('LIMPAR TUDO');
  await press('Cancelar');
  expect(report).not.toHaveBeenCalled();
  await press('Filtros');
  await press('APLICAR (0)');
  expect(chosen()).toEqual([null, null]);
  await press('Filtros');
  await press('Plano Sol - 11');
  await press('APLICAR (1)');
  expect(chosen()).toMatchObject([[], [{ valor: '11' }]]);
});

test('ticking a contract removes the filter for records without a contract', async () => {
  await open({ ...contrato, selecionado: [{ valor: null }] });
  await press('Filtros');
  await press('Plano Sol - 11');
  await press('APLICAR (1)');
  expect(chosen()).toMatchObject([[{ valor: '11' }]]);
});

test('a period from the calendar shows in the modal, and disappears after clearing', async () => {
  await open(periodo);
  await press('Filtros');
  await press('Outro');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'CalendarList', params: { dataInicial: null } });
  expect(screen.queryByText('APLICAR (0)')).toBeNull();
  await act(() => {
    store.dispatch(setPeriodoSelecionado({ dataInicial: '2024-03-01', dataFinal: '2024-03-09' }));
    navigationRef.goBack();
  });
  await press('APLICAR (1)');
  expect(chosen()).toEqual([{ dataInicial: '2024-03-01', dataFinal: '2024-03-09', descricao: 'Outro' }]);
  await press('LIMPAR');
  await press('Filtros');
  expect(screen.getByText('APLICAR (0)')).toBeTruthy();
});
