import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { pressOption } from '../../platform/browser/pressOption';
import { links } from '../../platform/links';
import { tapQuickly } from '../../platform/touch/testing';
import {
  addFavoritoRedeCredenciada,
  getFavoritosRedeCredenciada,
  setNomePrestador,
  setPlanoInicial,
  setRegiao,
  setTipoPesquisa,
  setTipoPrestador,
} from '../state';
import { EnumTipoPesquisa } from '../types';

let services: Services;
let permission: string;
const getCurrentPosition = (give: (position: object) => void) =>
  give({ coords: { latitude: -27.6, longitude: -48.55 } });
// Other test files share this navigator, so it is put back at the end.
Object.assign(navigator, {
  permissions: { query: async () => ({ state: permission }) },
  geolocation: { getCurrentPosition },
});
afterAll(() => Object.assign(navigator, { permissions: undefined, geolocation: undefined }));

beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  permission = 'denied';
  await drawTabs(services);
  store.dispatch(setPlanoInicial({ idPlano: '101' }));
  await openFunctionality('4');
  await screen.findByText('Favoritos');
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => services.close());

const open = (name: string, params?: object) =>
  act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
const answer = (route: string, data: unknown) => services.set(`kxHub/rede/${route}`, { body: { data } }, 1);
const always = { idOperadora: '4101', idPlano: '101', espagr: 'N', secoes: 'S', isWeb: 1, isQa: 'S' };

async function search(regiao: object = { idEstado: 'SC' }) {
  await act(() => {
    store.dispatch(setRegiao(regiao));
    store.dispatch(setTipoPrestador({ idTipoPrestador: 'LAB' }));
  });
  await open('ListaPrestadores');
}

const rede = [
  { id: '1', nome: 'CLÍNICA DO FAROL', esp: 'PEDIATRIA', sec_res: 1, tel_sec: '(11) 1234-5678 r. 9' },
  { id: '1', nome: 'CLÍNICA DO FAROL', esp: 'CARDIOLOGIA', sec_res: 1, lat: '-8,05', lon: '-34,9' },
  { id: '2', nome: 'ANA VALDORIM', sec_res: '2', lat: '-8,05' },
];

test('a search by place without a position offers no ordering; a search by name sends only the name', async () => {
  await search();
  await screen.findByText('Rede própria');
  expect(screen.queryByText(/Ordenação alfabética/)).toBeNull();
  await press('Voltar');
  await act(() => {
    store.dispatch(setTipoPesquisa(EnumTipoPesquisa.nome));
    store.dispatch(setNomePrestador('ninguém '));
  });
  await open('ListaPrestadores');
  await screen.findByText('Nenhum prestador disponível');
  expect(payloads(services, 'rede/busca')).toEqual([
    { ...always, idEstado: 'SC', idCidade: null, bairro: null, orderDist: false, orderAlfa: true, tip: 'LAB' },
    { ...always, nome: 'ninguém' },
  ]);
});

test('a search by position starts from where the phone is now, nearest first, and so does its retry', async () => {
  permission = 'granted';
  services.set('kxHub/rede/busca', 'errorPage', 1);
  await search({ lat: '-1', lon: '-2' });
  await fireEvent.press(await screen.findByText(/tentar novamente/i));
  await screen.findByText('Rede própria');
  const sent = { ...always, lat: '-27.6', lon: '-48.55', dist: 50, orderDist: true, orderAlfa: false, tip: 'LAB' };
  expect(payloads(services, 'rede/busca')).toEqual([sent, sent]);
});

test.each([
  ['by name', EnumTipoPesquisa.nome, { idEstado: 'SC' }, []],
  ['by place', EnumTipoPesquisa.especialidade, { idEstado: 'SC' }, [5000]],
  ['around the member', EnumTipoPesquisa.especialidade, { lat: '-1', lon: '-2' }, [15000]],
])('a search %s waits for a position only once, and no longer than it needs it', async (_, kind, regiao, waits) => {
  permission = 'granted';
  const read = jest.spyOn(navigator.geolocation, 'getCurrentPosition');
  read.mockImplementation((_, refuse) => refuse?.(Object.create(null)));
  await act(() => store.dispatch(setTipoPesquisa(kind)));
  services.set('kxHub/rede/busca', { body: { status: false, message: 'Sistema em manutenção.' } }, 1);
  await search(regiao);
  await fireEvent.press(await screen.findByText(/tentar novamente/i));
  await screen.findByText(/^Resultados \(/);
  expect(read.mock.calls.map(([, , options]) => options?.timeout)).toEqual(waits);
});

test.each([
  ['a row of an unknown section is counted but not listed', undefined, false],
  ['without sections all results are in a plain list', 'errorPage' as const, true],
])('%s', async (_, fault, isListed) => {
  if (fault) services.set('kxHub/rede/secoes', fault, 1);
  answer('busca', { rede });
  await search();
  await screen.findByText('Resultados (3)');
  expect(screen.getAllByText('Clínica do Farol')).toHaveLength(2);
  expect(screen.queryByText('Ana Valdorim') !== null).toBe(isListed);
  expect(screen.getAllByLabelText('Local no mapa')).toHaveLength(1);

  await fireEvent.press(screen.getByLabelText('Pesquisar'));
  const box = screen.getByPlaceholderText('Pesquisar...');
  await fireEvent(box, 'submitEditing', { nativeEvent: { text: 'clinica do farol ' } });
  expect(screen.getAllByText('Clínica do Farol')).toHaveLength(2);
  expect(screen.queryByText('Ana Valdorim')).toBeNull();
});

test('a card can call, and its heart marks all rows of the provider until it is pressed again', async () => {
  const dial = jest.spyOn(links, 'open').mockRejectedValue(new Error('No telephone'));
  answer('busca', { rede });
  await search();
  await press('LIGAR');
  expect(dial.mock.calls).toEqual([['tel://01112345678']]);

  await fireEvent.press(screen.getAllByLabelText('Adicionar aos favoritos')[1]);
  expect(screen.getAllByLabelText('Remover dos favoritos')).toHaveLength(2);
  expect(getFavoritosRedeCredenciada(store.getState())).toMatchObject([
    { esp: 'Cardiologia', coords: { latitude: -8.05, longitude: -34.9 } },
  ]);
  await open('ListaFavoritos');
  await press('Remover dos favoritos');
  await screen.findByText('Nenhum favorito cadastrado');
});

test('the second of two quick taps on a heart removes no other favourite, also where the list ends', async () => {
  await open('ListaFavoritos');
  for (const id of ['a', 'b'])
    await act(() => store.dispatch(addFavoritoRedeCredenciada({ id, nome: `Clínica ${id}`, distancia: 4 })));
  const hearts = () => screen.findAllByLabelText('Remover dos favoritos');
  // It was measured from where the member stood then.
  expect(screen.queryByText('4.0 km')).toBeNull();
  await tapQuickly(async () => {
    await fireEvent.press((await hearts())[1]);
    await fireEvent.press((await hearts())[0]);
  });
  expect(getFavoritosRedeCredenciada(store.getState())).toHaveLength(1);
  await fireEvent.press((await hearts())[0]);
});

test('the detail can be shared only once it has loaded, saves a favourite, shows the way and opens its lists', async () => {
  services.set('kxHub/rede/prestador', 'lost', 1);
  await open('DetalhePrestador', { idPrestador: '100001' });
  const retry = await screen.findByText(/tentar novamente/i);
  expect(screen.queryByLabelText('Compartilhar')).toBeNull();
  await fireEvent.press(retry);
  await screen.findByLabelText('Compartilhar');

  await press('Salvar');
  expect(getFavoritosRedeCredenciada(store.getState())).toMatchObject([
    { id: '100001', cid: 'Blumenau/SC', acreditacoes: null },
  ]);
  await press('Salvo');
  expect(getFavoritosRedeCredenciada(store.getState())).toEqual([]);

  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const openLink = jest.spyOn(links, 'open').mockResolvedValue();
  await press('Como chegar');
  await pressOption('Apple Maps');
  await waitFor(() => expect(openLink.mock.calls).toEqual([[expect.stringMatching(/q=-2\d\.\d+,-4\d\./)]]));

  await press('Planos atendidos');
  await screen.findByText(/Marina Tourivo/);
  await press('Voltar');
  answer('prestador/horarios', null);
  await press('Horários');
  await screen.findByText('Nenhum horário disponível');
  await press('Voltar');
  await fireEvent.press(screen.getByText('VER MAIS'));
  await screen.findByText('Psiquiatria');
});
