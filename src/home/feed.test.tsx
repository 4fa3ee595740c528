import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inMinutes } from '../../services/helpers/dates';
import type { Services } from '../../services/index';
import { writeSettingsByHand } from '../../services/testing/handwritten';
import { untilQuiet } from '../../services/testing/quiet';
import { drawTabs, payloads } from '../app/tabs/testing';
import { leaveFor, press, startAtTen, startOperator } from '../app/testing';
import { getConfigurador, setConfigSuccess } from '../core/config';
import { formatToApiDateFromDate } from '../core/helpers/dates';
import { BaseApi } from '../core/http';
import { setLogoutSuccess } from '../core/member/slice';
import { mensagensPadrao } from '../core/messages';
import { getCurrentRoute, getRootState, navigateByName } from '../core/navigation/service';
import { store } from '../core/store';
import type { ConfiguracaoGeral } from '../core/types';
import { moveFrom, tapQuickly } from '../platform/touch/testing';

let services: Services;
let sample: ConfiguracaoGeral;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
  sample = getConfigurador(store.getState());
});
beforeEach(() => configure({}));
afterEach(startAtTen);
afterAll(() => services.close());

const BILLS = 'kxHub/boletos/lista';
const APPOINTMENTS = 'kxHub/consultas/lista';
const TASKS = 'listaTarefasPendentesChatbot';
const COPAYMENT = 'kxHub/coparticipacao/resumo';
const ROUTES = [BILLS, APPOINTMENTS, TASKS, COPAYMENT, 'kxHub/solicitacoes/lista'];
const { tituloErroApi: ERROR, mensagemResultadoVazio: EMPTY } = mensagensPadrao;

const configure = (change: ConfiguracaoGeral) => void store.dispatch(setConfigSuccess({ ...sample, ...change }));
const sampleSlot = (tipo: string) => ({
  tipo,
  ...sample.home?.slots?.find(({ padrao }) => padrao?.tipo === tipo)?.padrao,
});
const onlySlots = (...slots: ReturnType<typeof sampleSlot>[]) => ({
  home: { slots: slots.map((padrao) => ({ padrao })) },
});
const counts = () => ROUTES.map((route) => services.received(route).length);
const spinners = () => screen.queryAllByRole('progressbar');
const settled = () => waitFor(() => expect(spinners()).toHaveLength(0));

async function openFeed(login?: string) {
  await drawTabs(services, login, { slots: true });
  await settled();
}

async function leaveAndReturn() {
  // Goes to the profile, because the services tab would fetch the sample configuration again.
  await act(() => navigateByName('MeuPerfil'));
  await act(() => navigateByName('RiruViv'));
}

test('each return to the feed calls each service once, and only a slot that is refused shows an error', async () => {
  await openFeed();
  await screen.findByText('Você possui 4 tarefas pendentes');
  expect(screen.getByText('Expirou há 2 dias')).toBeOnTheScreen();
  const before = counts();
  services.set(BILLS, { status: 409 });
  services.set(TASKS, 'down');
  const amounts = { valorTotalServico: 18000, valorTotalCoparticipacao: 3600 };
  const use = { idTipoServico: 1, descricaoTipoServico: 'Consultas', ...amounts };
  services.set(COPAYMENT, { body: { data: { extrato: [use], versaoConfiguracaoIntegracao: 2 } } });
  await leaveAndReturn();
  expect(spinners()).toHaveLength(0);
  // The amount of the service, and the total.
  await waitFor(() => expect(screen.getAllByText('R$ 36,00')).toHaveLength(2));
  await act(untilQuiet);
  expect(counts()).toEqual(before.map((count) => count + 1));
  expect(screen.getAllByText(ERROR)).toHaveLength(1);
  expect(screen.queryByText('VER FATURA')).toBeNull();
  expect(screen.getByText('Você possui 4 tarefas pendentes')).toBeOnTheScreen();

  services.set(BILLS, { delay: 300 });
  await press('Recarregar');
  expect(screen.getByText(ERROR, { includeHiddenElements: true })).toBeOnTheScreen();
  await screen.findByText('Contrato: Sem contrato');

  await fireEvent.press(screen.getByText(/^Envie o pedido médico/));
  expect(getCurrentRoute()?.params).toMatchObject({ idFuncionalidade: '9010', idRegistro: 'T-3101' });
});

test('while services are silent or in trouble, a return keeps the slots, and the feed says once that it is renewed', async () => {
  await openFeed();
  services.set(BILLS, 'lost');
  services.set(COPAYMENT, { status: 500 });
  await leaveAndReturn();
  await screen.findByText('Atualizando...');
  expect(screen.getByText('Contrato: Sem contrato')).toBeOnTheScreen();
  expect(screen.getByText('VER DETALHES')).toBeOnTheScreen();
  expect(screen.queryByText(ERROR)).toBeNull();
});

test('nothing is left of a slot if a service has nothing more to say', async () => {
  await openFeed();
  for (const route of ROUTES) services.set(route, { body: {} });
  await leaveAndReturn();
  await waitFor(() => expect(screen.getAllByText(EMPTY)).toHaveLength(3));
});

test('without an answer too, the feed follows the clock to the start of a call, and to the next day', async () => {
  // Without the button's text, which then has a default.
  configure({ ...onlySlots(sampleSlot('8004')), aplicacao: { ...sample.aplicacao, telecare: {} } });
  await openFeed();
  await screen.findByText(/^Faltam \d+ minuto/);
  await screen.findByText('ENTRAR NA CONSULTA');
  services.set(APPOINTMENTS, 'lost');
  await leaveFor(0.5);
  expect(screen.getByText(/^Faltam \d+ minuto/)).toBeOnTheScreen();
  await leaveFor(28);
  expect(screen.queryByText(/^Faltam \d+ minuto/)).toBeNull();
  await leaveFor(24 * 60);
  expect(screen.queryByText('ENTRAR NA CONSULTA')).toBeNull();
});

test("a task's last day is the calendar's, and without an hour it lasts until that is over", async () => {
  const expiring = (expirationAt: Date | string) => ({ taskId: String(expirationAt), expirationAt });
  const today = (hours: number, minutes = 0) => new Date(new Date().setHours(hours, minutes, 0, 0));
  const tasks = [today(23, 59), formatToApiDateFromDate(today(0)), today(9), today(24 + 8)].map(expiring);
  configure(onlySlots(sampleSlot('8005')));
  await openFeed();
  services.set(TASKS, { body: { data: tasks } });
  await leaveAndReturn();
  await screen.findByText('Expira em 1 dia');
  const texts = () => screen.getAllByText(/^Expir/).map(({ children }) => children[0]);
  expect(texts()).toEqual(['Expira hoje', 'Expira hoje', 'Expirou hoje', 'Expira em 1 dia']);
  services.set(TASKS, 'lost');
  await leaveFor(14 * 60 + 1);
  expect(texts()).toEqual(['Expirou há 1 dia', 'Expirou há 1 dia', 'Expirou há 1 dia', 'Expira hoje']);
});

test('appointments past their end, which nobody has closed yet, leave the places to the others', async () => {
  const agenda = (descricao: string, tipoAgenda: string, start: number, end?: number) => ({
    idAgenda: descricao,
    tipoAgenda,
    dataHora: inMinutes(start),
    dataTermino: end && inMinutes(end),
    profissional: { descricao },
  });
  const agendas = [
    agenda('Visita encerrada', '1', -100, -70),
    agenda('Visita sem término', '1', -95),
    agenda('Chamada de uma hora', '2', -90),
    agenda('Chamada em breve', '2', 10),
    agenda('Visita à tarde', '1', 300, 330),
  ];
  const slot = sampleSlot('8004');
  configure(onlySlots({ ...slot, parametros: { ...slot.parametros, quantidadeItensLista: 4 } }));
  await openFeed();
  services.set(APPOINTMENTS, { body: { data: { agendas } } });
  await leaveAndReturn();
  await screen.findByText('Chamada em breve');
  const names = screen.getAllByText(/^(Visita|Chamada) /).map(({ children }) => children[0]);
  expect(names).toEqual(['Chamada em breve', 'Visita à tarde', 'Visita encerrada', 'Visita sem término']);
});

test('of two overlapping loads the one started last counts', async () => {
  configure(onlySlots(sampleSlot('8001')));
  await openFeed();
  const [before] = counts();
  services.set(BILLS, { status: 500, delay: 600 }, 1);
  await leaveAndReturn();
  await waitFor(() => expect(counts()[0]).toBe(before + 1));
  await leaveAndReturn();
  await act(untilQuiet);
  await screen.findByText('Contrato: Sem contrato');
});

test('a member without records sees empty boxes, and slots of blocked functionalities are left out', async () => {
  await openFeed('ivo');
  expect(screen.getAllByText(EMPTY)).toHaveLength(3);
  expect(screen.getByText(mensagensPadrao.agendar)).toBeOnTheScreen();
  expect(screen.queryByText(/Você possui/)).toBeNull();

  await screen.unmount();
  await openFeed('dalva');
  expect(screen.getAllByText('VER TODAS')).toHaveLength(1);
  expect(screen.getByText('Últimas solicitações')).toBeOnTheScreen();
});

test('the slots of a blocked group are left out, however the operator has written the group', async () => {
  writeSettingsByHand(services);
  configure((await new BaseApi().getConfig()).data);
  await openFeed('teo');
  await screen.findByText('Últimas solicitações');
  expect(screen.queryByText('VER FATURA')).toBeNull();
});

test('a visitor sees only the shortcuts, and no service is called', async () => {
  await openFeed();
  await act(() => void store.dispatch(setLogoutSuccess()));
  const before = counts();
  await leaveAndReturn();
  const headings = () => screen.getAllByRole('header').map(({ children }) => children[0]);
  expect(headings()).toEqual(['Olá visitante', 'Acesso rápido']);
  expect(counts()).toEqual(before);
  await act(() => configure({ dashBoard: [] }));
  expect(headings()).toEqual(['Olá visitante']);
});

test('a request that names no functionality opens too', async () => {
  await openFeed();
  const changed: Record<string, unknown> = { id_funcionalidade: null, protocolo: 'novo' };
  const rewrite = (body: unknown) =>
    JSON.parse(JSON.stringify(body, (name, value) => (name in changed ? changed[name] : value)));
  services.set('kxHub/solicitacoes/lista', { rewrite });
  await leaveAndReturn();
  await fireEvent.press((await screen.findAllByText('Protocolo: novo'))[0]);
  await waitFor(() => expect(services.received('detalheSolicitacao').at(-1)?.status).toBe(200));
});

test('a slot may be listed twice, an unknown one is skipped, and bills fail without a configured order', async () => {
  configure(onlySlots(sampleSlot('8001'), { tipo: '8007' }, { ...sampleSlot('8001'), parametros: undefined }));
  await openFeed('heloisa');
  expect(screen.getAllByText('VER FATURA')).toHaveLength(1);
  expect(screen.queryByText(/^Contrato: /)).toBeNull();
  expect(screen.getAllByText(ERROR)).toHaveLength(1);
});

const onlyVideo = { permiteProntoAtendimento: false, permiteAgendarPresencial: false };

test.each([
  [undefined, undefined, 1],
  [{ rangeDataListaConsultas: 6 }, undefined, 1],
  [undefined, { ...onlyVideo, permiteAgendarTeleconsulta: false }, 0],
  [{ ativaAgendamentoTeleconsulta: true }, onlyVideo, 1],
  [{ ativaAgendamentoConsultaPresencial: true, ativaFaleComMedico: true }, onlyVideo, 0],
])('with the switches %j, and %j allowed, a member without appointments has %i booking buttons', async (...given) => {
  const [switches, configuracoes, buttons] = given;
  const linked = switches && { parametros: switches };
  const slot = { parametros: { exibeBotaoListarConsultas: false }, funcionalidadeVinculadaConfig: linked };
  configure(onlySlots({ ...sampleSlot('8004'), ...slot }));
  await openFeed();
  services.set(APPOINTMENTS, { body: { data: { configuracoes } } });
  await leaveAndReturn();
  await screen.findByText(mensagensPadrao.agendar);
  expect(screen.queryAllByText('Agendar')).toHaveLength(buttons);
  expect(screen.queryByText('VER TODAS')).toBeNull();
});

test('a slot without its own routes cancels through those of the functionality, also after a refusal', async () => {
  const slot = sampleSlot('8004');
  configure(onlySlots({ ...slot, rotas: { listaConsultas: slot.rotas?.listaConsultas } }));
  await openFeed();
  async function cancel() {
    await fireEvent.press((await screen.findAllByText('CANCELAR'))[0]);
    await screen.findByText('AINDA NÃO');
    await fireEvent.press(screen.getAllByText('CANCELAR').slice(-1)[0]);
  }
  services.set('kxHub/consultas/cancelar', { body: { data: { cancelado: false, mensagem: 'Só por telefone.' } } }, 1);
  await cancel();
  await screen.findByText('Só por telefone.');
  await press('Entendi');
  await waitFor(() => expect(screen.queryByText('Só por telefone.')).toBeNull());
  await cancel();
  await screen.findByText('Consulta cancelada');
  expect(payloads(services, 'consultas/cancelar')).toEqual([{ idAgenda: 5303 }, { idAgenda: 5303 }]);
});

test('a tap at an appointment that the logo or another slot has just moved there asks nothing', async () => {
  configure(onlySlots(sampleSlot('8003'), sampleSlot('8004')));
  await openFeed();
  const [cancel] = await screen.findAllByText('CANCELAR');
  for (const above of [screen.getByText(/^Olá/), screen.getByText('Últimas solicitações')]) {
    await tapQuickly(async () => {
      await moveFrom(above, cancel);
      await fireEvent.press(cancel);
    });
    expect(screen.queryByText('AINDA NÃO')).toBeNull();
  }
  await tapQuickly(() => fireEvent.press(cancel));
  await screen.findByText('AINDA NÃO');
});

test.each([
  ['Servicos', {}],
  ['MeuPerfil', { dashBoard: [] }],
])('the requests open in the tab %s', async (tab, change) => {
  configure({ ...onlySlots(sampleSlot('8003')), ...change });
  await openFeed();
  await fireEvent.press(screen.getByText(/Despesas em viagem/));
  await screen.findByText('Detalhe da solicitação');
  await screen.findByText('Histórico');
  await act(() => navigateByName('RiruViv'));
  await press('VER TODAS: Últimas solicitações');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ListaProtocolos'));
  const tabs = getRootState();
  expect(tabs?.routes[tabs.index].name).toBe(tab);
});

test.each([
  ['VER DETALHES', '8002'],
  ['Ver no mapa', '8004'],
])('%s tells the member when no tab has its screen', async (button, tipo) => {
  configure({ ...onlySlots(sampleSlot(tipo)), dashBoard: [] });
  await openFeed();
  await press(button);
  await screen.findByText('Funcionalidade indisponível');
});

test('without a list of all requests the feed has no link to it, and its requests still open', async () => {
  configure({
    ...onlySlots(sampleSlot('8003')),
    configuracaoAcesso: { ...sample.configuracaoAcesso, meusProtocolos: undefined },
  });
  await openFeed();
  expect(screen.queryByText('VER TODAS')).toBeNull();
  await fireEvent.press((await screen.findAllByText(/^Protocolo: /))[0]);
  await screen.findByText('Detalhe da solicitação');
  await settled();
  expect(screen.queryByText(ERROR)).toBeNull();
});
