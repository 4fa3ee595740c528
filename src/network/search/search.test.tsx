import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { without } from '../../../services/testing/without';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { startOperator } from '../../app/testing';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import {
  addHistoricoBuscaRedeCredenciada,
  getItemHistoricoBuscaRede,
  getListaAcreditacoes,
  getListaHistoricoRedeCredenciada,
  getRegiaoBuscaRede,
  setPlano,
} from '../state';
import { EnumTipoPesquisa } from '../types';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());
afterEach(() => Object.assign(navigator, { permissions: undefined, geolocation: undefined }));

const button = (name: string | RegExp) => screen.findByRole('button', { name });
async function tap(...names: (string | RegExp)[]) {
  for (const name of names) await fireEvent.press(await button(name));
}
async function open(login: string) {
  await drawTabs(services, login);
  await openFunctionality('4');
  await screen.findByText('Nova busca por:');
}
const history = () => getListaHistoricoRedeCredenciada(store.getState());
const region = () => getRegiaoBuscaRede(store.getState());

test('each picker is narrowed by the choices before it, and the history brings them all back', async () => {
  await open('marina');
  expect(await button('Onde Selecionar')).toBeDisabled();
  await tap('Plano Selecionar');
  await screen.findByText('Marina Tourivo, Caio Tourivo, Téo Tourivo, Nina Tourivo');
  await tap(/Maré Alta/, /^Onde/, 'Santa Catarina', 'Joinville', 'Voltar', 'Florianópolis', 'Centro');
  await tap(/^Tipo de atendimento/, 'Consultórios e clínicas', /^Especialidade /, 'Cardiologia', 'Arritmias');
  expect(payloads(services, 'rede/planos')[0]).toEqual({ idOperadora: '4101', planos: [101, 102] });
  expect(payloads(services, 'rede/subespecialidades')).toEqual([
    {
      idOperadora: '4101',
      idPlano: '101',
      idEstado: 'SC',
      idCidade: '4205407',
      bairro: 'Centro',
      tpprest: 'CON',
      espec: '225120',
    },
  ]);

  const chosen = store.getState().buscaRede;
  const earlier = history().length;
  const search = await button('Buscar');
  await fireEvent.press(search);
  await fireEvent.press(search);
  expect(history()).toHaveLength(earlier + 1);

  await tap('Voltar', /^Onde/, 'Santa Catarina', 'Florianópolis', 'Centro');
  expect(store.getState().buscaRede).toMatchObject({
    tipoPrestador: null,
    especialidade: null,
    subespecialidade: null,
  });
  await tap(/^Plano /, /Sorriso/);
  expect(await button('Especialidade Selecionar')).toBeDisabled();
  await tap('Histórico buscas');
  await screen.findByText('Zelumar Maré Alta Enfermaria - SC - Florianópolis - Centro');
  await tap(/Consultórios e clínicas - Cardiologia - Arritmias/);
  expect(getCurrentRoute()?.name).toBe('ListaPrestadores');
  expect(store.getState().buscaRede).toEqual(chosen);
  expect(history()).toHaveLength(earlier + 1);
}, 60_000);

test('the history leaves out the plans that the family no longer has', async () => {
  await open('marina');
  const search = { ...getItemHistoricoBuscaRede(store.getState()), tipoPesquisa: EnumTipoPesquisa.nome };
  for (const [nome, idPlano] of Object.entries({ Abel: '102', Murilo: '103' })) {
    const item = { ...search, nome, plano: { idPlano } };
    await act(() => void store.dispatch(addHistoricoBuscaRedeCredenciada({ item, limite: 9 })));
  }
  await tap('Histórico buscas');
  await screen.findByText('Abel');
  expect(screen.queryByText('Murilo')).toBeNull();
});

test("nobody is asked for what the operator doesn't let them choose", async () => {
  await drawTabs(services);
  services.set('funcionalidade', { rewrite: without(/^(listaBairros|tipoPrestador|listaSubespecialidades)$/) });
  await openFunctionality('4');
  await tap('Plano Selecionar', /Maré Alta/, /^Onde/, 'Santa Catarina', 'Florianópolis');
  await tap(/^Especialidade /, 'Cardiologia');
  expect(screen.queryByText('Tipo de atendimento')).toBeNull();
  await tap('Buscar');
  expect(getCurrentRoute()?.name).toBe('ListaPrestadores');
});

test("a sole beneficiary's plan is chosen without a request, whatever was chosen before the login", async () => {
  await open('dalva');
  await button('Plano Zelumar Maré Baixa');
  await screen.unmount();
  await open('teo');
  await button('Plano Zelumar Maré Alta Enfermaria');
  expect(payloads(services, 'rede/planos')).toEqual([]);

  await tap('Voltar');
  await act(() => {
    store.dispatch(setLogoutSuccess());
    store.dispatch(setPlano({ idPlano: '102', descricao: 'Zelumar Sorriso' }));
    store.dispatch(setLoginSuccess(services.signIn('teo')));
  });
  await openFunctionality('4');
  await button('Plano Zelumar Maré Alta Enfermaria');

  const earlier = history();
  await tap('Buscar');
  await screen.findByText(/^Parâmetros de busca incompletos/);
  expect(history()).toBe(earlier);
});

test('if plans and legends fail to load, the form stays usable and the stored legends stay', async () => {
  await open('teo');
  await waitFor(() => expect(getListaAcreditacoes(store.getState())).not.toEqual([]));
  await screen.unmount();
  await drawTabs(services);
  services.set('kxHub/rede/planos', 'errorPage', 2);
  services.set('kxHub/rede/acreditacoes', { body: { status: false, message: 'Sistema em manutenção.' } });
  await openFunctionality('4');
  await tap('Plano Selecionar', 'TENTAR NOVAMENTE', /Sorriso/);
  await button('Plano Zelumar Sorriso');
  expect(getListaAcreditacoes(store.getState())).not.toEqual([]);
});

test('a single state is chosen without asking; the filter needs three letters, but no accents', async () => {
  await open('dalva');
  await tap(/^Onde/);
  await screen.findByText('Indicar cidade e bairro');
  for (const [text, shown] of [
    ['zz', true],
    ['zzz', false],
    ['florianopolis ', true],
  ] as const) {
    await fireEvent.changeText(screen.getByLabelText('Pesquisar...'), text);
    expect(screen.queryByText('Florianópolis') !== null).toBe(shown);
  }
  await tap('Limpar', 'Voltar');
  expect(getCurrentRoute()?.name).toBe('BuscaRede');

  await tap(/^Onde/, 'Blumenau');
  await screen.findByText('Centro');
  await tap('Todos');
  expect(region()).toEqual({
    estadoUnico: true,
    idEstado: 'SC',
    idCidade: '4202404',
    descricao: 'SC - Blumenau - Todos',
  });
});

test('the position can be read again after a failure; one that arrives after the member left is ignored', async () => {
  const readings: { arrive: () => void; fail: () => void }[] = [];
  const coords = { latitude: -27.6, longitude: -48.55 };
  Object.assign(navigator, {
    permissions: { query: async () => ({ state: 'granted' }) },
    geolocation: {
      getCurrentPosition: (done: (position: object) => void, fail: () => void) =>
        readings.push({ arrive: () => done({ coords }), fail }),
    },
  });
  await open('teo');
  await tap(/^Onde/);
  await screen.findByText('Carregando localização...');
  await act(async () => readings[0].fail());
  await tap(/Toque para permitir/, 'Paraná');
  await act(async () => readings[1].arrive());
  expect([getCurrentRoute()?.name, region()?.descricao]).toEqual(['SelecaoCidade', 'PR']);

  await tap('Voltar', /Próximos da posição atual/);
  expect(region()).toEqual({ descricao: 'Próximos da posição atual', lat: '-27.6', lon: '-48.55' });
  expect([getCurrentRoute()?.name, readings.length]).toEqual(['BuscaRede', 2]);
});
