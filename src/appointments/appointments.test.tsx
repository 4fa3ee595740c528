/*
 * Drives the appointment list, its history, the detail and the choice of a booking type through
 * the drawn tabs, while a local operator service answers and records the requests. Tests change
 * the answers with `services.set`, act as a member would, and then compare the screen, the current
 * route, the store and the recorded payloads. The service and the store are shared by the whole
 * run, so counts of configuration requests are taken relative to a number read beforehand.
 * `openList` and `decide` hold the steps that lead most tests to the point they check.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../services/index';
import { drawTabs, openFunctionality, payloads } from '../app/tabs/testing';
import { goBack, press, startOperator } from '../app/testing';
import { updatePositionPA } from '../calls/slice';
import { clearConfigFuncionalidade, setConfigFuncionalidadeSuccess } from '../core/functionalityConfig/slice';
import { addMonthsFromToday } from '../core/helpers/dates';
import { mensagensPadrao } from '../core/messages';
import { getCurrentRoute, navigate, navigationRef } from '../core/navigation/service';
import { store } from '../core/store';
import type { NovaConsultaParams } from './routes';

/**
 * Assigned once before the first test and closed after the last, so an answer set in one test can
 * reach another unless it has been used up or replaced.
 */
let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
// Without the stored configuration of functionality 53, the next opening has to ask for it, which
// the request counts below rely on. `void` keeps the hook from returning the result of the
// dispatch.
beforeEach(() => void store.dispatch(clearConfigFuncionalidade('53')));
afterAll(() => services.close());

/**
 * Reads the record anew on each call, so it can be polled inside `waitFor`.
 */
const lists = () => payloads(services, 'consultas/lista');
/**
 * The same endpoint serves other functionalities too, hence the filter. The query value is
 * compared as a string.
 */
const configurations = () => services.received('funcionalidade').filter(({ query }) => query.funcionalidade === '53');
const trail = () => store.getState().breadcrumbs.options.map(({ name }) => name);

/**
 * Returns once 'Próximas' is on the screen, so callers can query the list at once. An empty list
 * shows that text as well, as the test with 'ivo' needs.
 */
async function openList(login = 'marina') {
  await drawTabs(services, login);
  await openFunctionality('53');
  await screen.findByText('Próximas');
}

/** Names the appointment in a question and its outcome. */
const label = /^Paciente: .+, \d{2}\/\d{2}\/\d{4}, \d{2}:\d{2}$/;

/** Presses the button with this name on one card, and then the same button in the question. */
async function decide(name: string, position: number, taps = 1) {
  // `position` counts from 0 among all buttons of that name, in the order in which they are drawn.
  await fireEvent.press((await screen.findAllByRole('button', { name }))[position]);
  // This text belongs to the question, so waiting for it proves that the question is open before
  // its button is looked up.
  await screen.findByText('AINDA NÃO');
  expect(screen.getByText(label)).toBeVisible();
  // Cards and question have buttons of the same name. The last match is taken for the question's,
  // because it is drawn after the cards.
  const { onClick } = screen.getAllByRole('button', { name }).at(-1)?.props ?? {};
  // All taps run inside one `act` with the same handler, before the screen can be drawn again.
  // With `taps` at 2, the second one therefore meets the state that a fast double tap would meet.
  await act(() => {
    for (let tap = 0; tap < taps; tap++) onClick({});
  });
}

describe('the list', () => {
  test('opens with one request of each kind, confirms once, and loads again on the way back', async () => {
    // Requests of earlier tests may already be recorded, so only the difference counts.
    const before = configurations().length;
    await openList();
    expect(configurations()).toHaveLength(before + 1);
    // Comparing the whole array checks two things at once: the window of six months to either
    // side, and that the list was asked for just once.
    expect(lists()).toEqual([{ dataInicial: addMonthsFromToday(-6), dataFinal: addMonthsFromToday(6) }]);
    // Counted, because the number depends on the time: shortly before midnight the list has one less.
    const awaiting = screen.getAllByText('CONFIRMAR').length;
    // Two taps on the question's button, yet the payloads below must hold a single confirmation.
    await decide('CONFIRMAR', 0, 2);
    await screen.findByText('Consulta confirmada');
    expect(payloads(services, 'consultas/confirmar')).toEqual([{ idAgenda: 5303 }]);
    await press('CONCLUIDO');
    // The confirmed card loses its button after the second load: with 3 awaiting before, 2 remain.
    await waitFor(() => expect(screen.getAllByText('CONFIRMAR')).toHaveLength(awaiting - 1));
    expect(lists()).toHaveLength(2);
    await press('Histórico');
    await screen.findAllByText('Realizada');
  });

  test('loads again if the operator asks for other months while it is open', async () => {
    await openList();
    // The stored fields are kept and only the number of months is changed, so nothing but the
    // range can cause the new load.
    const config = { idFuncionalidade: '53', ...store.getState().configFuncionalidade53?.data };
    const parametros = { ...config.parametros, rangeDataListaConsultas: 3 };
    // Puts the new configuration into the store as a successful answer would, without leaving the
    // list.
    await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('53', { ...config, parametros })));
    await waitFor(() => expect(lists()).toHaveLength(2));
    expect(lists()[1]).toEqual({ dataInicial: addMonthsFromToday(-3), dataFinal: addMonthsFromToday(3) });
  });

  test('offers no second cancellation of an appointment while no server answers, but still that of others', async () => {
    await openList();
    const before = screen.getAllByText('CANCELAR').length;
    await decide('CANCELAR', 0);
    await screen.findByText('Consulta cancelada');
    // Set before the return to the list, so that the reload fails and the outdated cards stay on
    // the screen. The cancelled one must still lose its button.
    services.set('kxHub/consultas/lista', 'down');
    await press('CONCLUIDO');
    await screen.findByText('Atualizando...');
    // With a single card the next line could not tell one withdrawn button from all of them, and
    // `getAllByText` throws if nothing matches.
    expect(before).toBeGreaterThan(1);
    expect(screen.getAllByText('CANCELAR')).toHaveLength(before - 1);
  });

  // Each row has a name, the service's answer to the cancellation, and the text the member must
  // see. An answer without a message of its own falls back to the standard one.
  test.each([
    ['a refusal', { body: { data: { cancelado: false, mensagem: 'Só por telefone.' } } }, 'Só por telefone.'],
    ['an answer without a record', { body: {} }, mensagensPadrao.mensagemErroApi],
    ['a failure', { status: 500, body: { message: 'Volte mais tarde.' } }, 'Volte mais tarde.'],
  ])('shows the message of %s to a cancellation, stays open and loads again', async (_, answer, message) => {
    await openList();
    services.set('kxHub/consultas/cancelar', answer, 1);
    await decide('CANCELAR', 0);
    await screen.findByText(message);
    // The question must still be there, so the member can read the message in place, while the
    // list behind it loads a second time.
    expect(screen.getByText(label)).toBeVisible();
    expect(getCurrentRoute()?.name).toBe('ListaConsultas');
    await waitFor(() => expect(lists()).toHaveLength(2));
  });

  // Each row is the record that is read after the unanswered confirmation, with the text that must
  // follow. In the third row the appointment is flagged as confirmed but also as closed, and
  // closed wins: no success is shown.
  test.each([
    ['that it is confirmed', { configuracoes: { agendaConfirmada: true } }, 'Consulta confirmada'],
    ['that it is still due', { configuracoes: { solicitaConfirmacao: true } }, mensagensPadrao.mensagemErroApi],
    [
      'that it was cancelled meanwhile',
      { status: { encerrado: true }, configuracoes: { agendaConfirmada: true } },
      mensagensPadrao.mensagemErroApi,
    ],
    ['nothing about it', {}, /^Não recebemos a resposta. Sua confirmação pode ter sido registrada/],
  ])('after a confirmation without an answer to it, the record says %s', async (_, record, told) => {
    await openList();
    // An empty body says neither yes nor no, so the outcome has to come from the detail, which the
    // next line prepares.
    services.set('kxHub/consultas/confirmar', { body: {} }, 1);
    services.set('kxHub/consultas/detalhe', { body: { data: { idAgenda: 5303, ...record } } }, 1);
    await decide('CONFIRMAR', 0);
    await screen.findByText(told);
  });

  test('leaves its history open after a refused confirmation, and still offers to cancel', async () => {
    await openList();
    await press('Próximas');
    await screen.findByText('Ordenar por');
    const answer = { confirmado: false, mensagem: 'Ainda é cedo.' };
    services.set('kxHub/consultas/confirmar', { body: { data: answer } }, 1);
    // Only now, with list and history already loaded, does the list service stop answering. The
    // later 'Atualizando...' depends on that.
    services.set('kxHub/consultas/lista', 'down');
    // The number of texts less one serves as the index of the last button: with 4 matches, index
    // 3.
    await decide('CONFIRMAR', screen.getAllByText('CONFIRMAR').length - 1);
    await screen.findByText('Ainda é cedo.');
    await press('Entendi');
    await screen.findByText('Atualizando...');
    // The refused confirmation stays visible but disabled. Its parent's joined text then shows
    // that the button to cancel still stands beside it.
    const refused = screen.getAllByRole('button', { name: 'CONFIRMAR', disabled: true }).at(-1);
    expect(refused?.parent).toHaveTextContent('CONFIRMARCANCELAR');

    // Going into the detail and back shows that the history is still in the stack after the
    // refusal.
    await fireEvent.press(await screen.findByRole('button', { name: /^Dermatologia/ }));
    await screen.findByText('Consulta Agendada');
    await goBack();
    expect(getCurrentRoute()?.name).toBe('HistoricoConsultas');
  });

  test('opens after a cancellation in the detail, instead of the outdated history', async () => {
    await openList();
    await press('Próximas');
    await screen.findByText('Ordenar por');
    await fireEvent.press(await screen.findByRole('button', { name: /^Dermatologia/ }));
    await screen.findByText('Consulta Agendada');
    // The pattern ignores case, because only the question's button is known here to be written in
    // capitals.
    await fireEvent.press(screen.getByRole('button', { name: /cancelar/i }));
    await screen.findByText('AINDA NÃO');
    await press('CANCELAR');
    await press('CONCLUIDO', 2);
    expect(getCurrentRoute()?.name).toBe('Detalhe_53');
    // The history was opened before the detail, yet going back skips it: `appointmentsChanged`
    // names it as outdated after a change.
    await goBack();
    expect(getCurrentRoute()?.name).toBe('ListaConsultas');
    await screen.findByText('Próximas');
  });

  // Each row is a way to ask again: the button of the error view, or leaving for functionality 14
  // and coming back.
  test.each([
    ['the retry', () => press('TENTAR NOVAMENTE')],
    [
      'the return to it',
      async () => {
        await openFunctionality('14');
        await goBack();
      },
    ],
  ])('without its route shows the error view and asks again only at %s', async (_, ask) => {
    await openList();
    const before = configurations().length;
    // An empty `rotas` takes away the route that the list needs, although the configuration itself
    // counts as loaded.
    await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('53', { idFuncionalidade: '53', rotas: {} })));
    await screen.findByText('TENTAR NOVAMENTE');
    // The error view alone must send nothing, or a lasting fault would cause request after
    // request.
    expect(configurations()).toHaveLength(before);
    await ask();
    await screen.findByText('Próximas');
    expect(configurations()).toHaveLength(before + 1);
  });

  test('offers no booking to a member who may book nothing', async () => {
    await openList('ivo');
    // `queryByText` below returns null for a missing text, where `getByText` would throw.
    expect(screen.getByText('Nenhuma consulta')).toBeTruthy();
    expect(screen.queryByText('Nova consulta')).toBeNull();
  });
});

describe('the type choice', () => {
  // Opens the choice directly with parameters, without going through the list's button.
  const openChoice = (params: NovaConsultaParams) =>
    act(() => navigate('MinhasConsultas', { screen: 'SelecaoTipoConsulta', params }));

  test("offers what the member's permissions allow", async () => {
    await openList('teo');
    await press('Nova consulta');
    await screen.findByText('Consulta por video');
    expect(screen.queryByRole('button', { name: 'Consulta presencial' })).toBeNull();
    expect(screen.queryByText('Entrar na fila')).toBeNull();
  });

  test('starts a booking, has its own trail again when the member returns, and lets nobody queue twice', async () => {
    await openList();
    await press('Nova consulta');
    await press('Consulta presencial');
    await screen.findByText('LI E ACEITO OS TERMOS');
    // An in-person booking is recorded with the type id '1', as a string.
    expect(store.getState().minhasConsultas.novaConsulta.tipoAgenda.id).toBe('1');
    expect(trail()[0]).toBe('Consulta presencial');
    await goBack();
    expect(screen.getByText('Tipo de consulta')).toBeTruthy();
    // Any place in the queue, here the third, must disable the button that joins it.
    await act(() => void store.dispatch(updatePositionPA(3)));
    expect(screen.getByRole('button', { name: 'Entrar na fila' })).toBeDisabled();
  });

  // The same check runs with the list already in the stack and with only the tabs drawn, since
  // replacing the choice differs when nothing lies below it.
  test.each([
    ['with', () => openList()],
    ['without', () => drawTabs(services)],
  ])('is replaced if a booking starts at once, and keeps the booking’s trail, %s the list below', async (_, open) => {
    await open();
    await openChoice({ iniciaProntoAtendimento: true });
    await screen.findByText('Um médico agora, por vídeo');
    expect(trail()).toEqual(['Teleconsulta', 'Termo de Uso', 'Paciente', 'Especialidade', 'Questionário']);
    // Searching the serialised state covers every nested navigator at once, whatever the depth of
    // the route.
    expect(JSON.stringify(navigationRef.getRootState())).not.toContain('"name":"SelecaoTipoConsulta"');
  });

  test('stays open if the kind of booking to start is not allowed', async () => {
    await drawTabs(services);
    // The parameters ask for an in-person booking to start at once, while the permissions forbid
    // it. The choice must stay open and offer video, and the first parameter keeps the queue out
    // of it.
    await openChoice({
      exibeSomenteAgendamento: true,
      iniciaAgendamentoPresencial: true,
      configuracoesAgenda: { permiteAgendarPresencial: false },
    });
    await screen.findByText('Consulta por video');
    expect(screen.queryByText('Entrar na fila')).toBeNull();
  });

  // The second value tells whether the queue must be offered. With {} it must, and the notice must
  // be absent; with `exibeSomenteAgendamento` it is the other way round.
  test.each([
    [{}, true],
    [{ exibeSomenteAgendamento: true }, false],
  ])(
    'opened with %j, where only urgent care is allowed, offers it: %s, or says that nothing can be booked',
    async (params, urgent) => {
      const configuracoesAgenda = { permiteAgendarPresencial: false, permiteAgendarTeleconsulta: false };
      await drawTabs(services);
      await openChoice({ ...params, configuracoesAgenda });
      await screen.findByText(urgent ? 'Entrar na fila' : /não é possível marcar consultas/);
      expect(screen.queryByText(urgent ? /não é possível marcar consultas/ : 'Entrar na fila')).toBeNull();
    },
  );
});
