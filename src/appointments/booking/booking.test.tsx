/*
 * Checks the booking state in two ways. The first group feeds actions straight into the reducer
 * and compares the resulting record. The second dispatches to the real store, lets the worker call
 * a local service, and looks at where the navigation ends and what the member is told. Its screens
 * are blank, since only the routes matter, and every test starts at the review step of a booking
 * above the appointment list.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { startOperator } from '../../app/testing';
import { getPositionPA } from '../../calls/slice';
import { closeAlert } from '../../core/alert';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { getCurrentRoute, getRootState, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { draw } from '../../ui/testing';
import * as actions from './actions';
import { minhasConsultasReducer } from './slice';

describe('the booking record', () => {
  const clinic = { id: 1, descricao: 'Clínica', endereco: { cidade: 'Porto Manso' } };
  // Its place differs from the clinic in id and name, so each result shows which of the two was
  // taken.
  const doctor = { id: 9, localAtendimento: { id: 2, descricao: 'Consultório' } };
  const choose = actions.setLocal({ local: clinic });
  const leaveOpen = actions.setLocalIndefinido({ locais: [clinic] });
  const service = actions.setTipoServico({ idServico: 5, descricao: 'Retorno' });

  // Each row has a name, the actions in order, and the part of the record to compare. Taking the
  // action type from the reducer's own parameters makes a wrong payload a type error.
  test.each<[string, Parameters<typeof minhasConsultasReducer>[1][], object]>([
    [
      'a chosen place stays',
      [leaveOpen, choose, actions.setProfissional(doctor)],
      { local: clinic, locais: [], localIndefinido: false },
    ],
    [
      "without a chosen place it is the professional's",
      [leaveOpen, actions.setProfissional(doctor)],
      { local: { id: 2, endereco: null } },
    ],
    [
      'a place that was offered is found',
      [leaveOpen, actions.searchLocal({ idLocal: 1 })],
      { local: clinic, localIndefinido: true },
    ],
    ['another place is not found', [leaveOpen, actions.searchLocal({ idLocal: '1' })], { local: { id: '' } }],
    [
      'a specialty keeps the service',
      [service, actions.setEspecialidade({ id: 3 })],
      { especialidade: { id: 3, servico: { idServico: 5 } } },
    ],
    [
      'clearing the specialty clears the service too',
      [service, actions.cleanEspecialidade()],
      { especialidade: { servico: { idServico: '' } } },
    ],
    ['a new booking starts blank', [choose, actions.limpaFluxo()], { local: { id: '' }, localIndefinido: true }],
  ])('%s', (_, steps, expected) => {
    // Folds the actions over the state, starting from a blank one. `reduce` also passes an index
    // and the array, which the reducer ignores.
    const state = steps.reduce(minhasConsultasReducer, minhasConsultasReducer(undefined, actions.limpaFluxo()));
    // Compares only the fields named in the row; the others may have any value.
    expect(state.novaConsulta).toMatchObject(expected);
  });
});

const Stack = createNativeStackNavigator();
const Blank = () => null;
/**
 * The screens come as an array, so each needs a key.
 */
const blanks = (...names: string[]) => names.map((name) => <Stack.Screen key={name} name={name} component={Blank} />);
const Steps = () => (
  <Stack.Navigator>{blanks('Paciente', 'Revisao', 'IntroSelecaoResponsavel', 'ListaProfissionais')}</Stack.Navigator>
);
/**
 * The final screens are siblings of the steps and not part of them, so the steps can be closed as
 * a whole while the result stays above the list.
 */
const Appointments = () => (
  <Stack.Navigator>
    {blanks('ListaConsultas', 'FinalizaAgendamentoPresencial', 'FinalizaAgendamentoTeleconsulta')}
    <Stack.Screen name="Steps" component={Steps} />
  </Stack.Navigator>
);

/**
 * The index 1 focuses the second route on both levels: the steps above the list, and the review
 * above the patient.
 */
const steps = { name: 'Steps', state: { index: 1, routes: [{ name: 'Paciente' }, { name: 'Revisao' }] } };
const atReview = { routes: [{ name: 'Consultas', state: { index: 1, routes: [{ name: 'ListaConsultas' }, steps] } }] };

interface Tree {
  routes: { name: string; state?: Tree }[];
}
/**
 * Lists the innermost routes from bottom to top, replacing a route with its children where it has
 * a state. The starting point gives ListaConsultas, Paciente, Revisao. A missing state gives an
 * empty list.
 */
const leaves = (state?: Tree): string[] =>
  state?.routes.flatMap((route) => (route.state ? leaves(route.state) : route.name)) ?? [];

describe('the worker', () => {
  let services: Services;
  beforeAll(async () => {
    services = await startOperator();
  });
  beforeEach(async () => {
    // The store outlives a test, so an open alert and the last member's session have to go before
    // a new tree is drawn.
    for (const action of [closeAlert(), setLogoutSuccess(), setLoginSuccess(services.signIn('marina'))])
      store.dispatch(action);
    await draw(
      <NavigationContainer ref={navigationRef} initialState={atReview}>
        <Stack.Navigator>
          <Stack.Screen name="Consultas" component={Appointments} />
          {blanks('FilaEspera')}
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
  afterAll(() => services.close());

  // The worker calls the route that it is given. This one accepts any body.
  const rota = { urlBase: 'acesso', path: '/primeiroAcesso', metodo: 'POST' };
  // A function, since the state object is replaced with each change and a stored reference would
  // become outdated.
  const booking = () => store.getState().minhasConsultas;
  const agenda = { idAgenda: 7, dataHora: '2025-03-10T10:00' };
  const paciente = { chaveUnica: 'nina' };

  // Must be read before the action is dispatched, while the screen that sends is still the focused
  // one.
  const remetente = () => getCurrentRoute()?.key ?? '';

  // Sets the answer first, then dispatches and waits for the end. `refusal` goes beside `data` in
  // the body, not into it.
  async function send(action: { type: string }, data?: object, refusal?: object) {
    services.set('acesso/primeiroAcesso', { body: { data, ...refusal } }, 1);
    await act(() => void store.dispatch(action));
    // The reducer raises a flag during the dispatch itself, so this wait cannot pass before the
    // request has begun. Testing both flags lets one helper serve bookings and searches.
    await waitFor(() => expect(booking().loading || booking().loadingProfissionaisAgendas).toBe(false));
  }

  // The last row asks for a change of the responsible person but gets no appointment back. There
  // is nothing to change then, so it ends like an ordinary booking.
  test.each([
    ['1', false, { agenda }, 'FinalizaAgendamentoPresencial'],
    ['2', false, { agenda }, 'FinalizaAgendamentoTeleconsulta'],
    ['2', true, { agenda }, 'IntroSelecaoResponsavel'],
    ['2', true, undefined, 'FinalizaAgendamentoTeleconsulta'],
  ])('a booking of type %s, change %s, answered %j, leaves only %s', async (tipoAgenda, change, data, end) => {
    await send(
      actions.gravarNovaConsulta({
        remetente: remetente(),
        rota,
        body: { tipoAgenda, paciente },
        fluxoAlteracaoResponsavel: change,
      }),
      data,
    );
    // None of the steps may be left: going back from the end must lead to the list and not into a
    // finished booking.
    expect(leaves(getRootState())).toEqual(['ListaConsultas', end]);
    // An answer without data is stored as an empty object, so readers need not expect undefined.
    expect(booking()).toMatchObject({ error: false, data: data ?? {} });
    // Compares by identity: the change of the responsible person must have received the very
    // patient that was sent, and only in the row that opens it.
    expect(booking().fluxoAlterarReponsavelAtendimento.paciente === paciente).toBe(end === 'IntroSelecaoResponsavel');
  });

  test('a booking that is refused with status 200 stays open, with the reason', async () => {
    // The transport succeeds and only `status: false` in the body tells of the refusal, so the
    // worker has to look inside.
    const book = actions.gravarNovaConsulta({ remetente: remetente(), rota, body: { paciente } });
    await send(book, undefined, { status: false, message: 'Este horário foi ocupado.' });
    expect(store.getState().alert.message).toBe('Este horário foi ocupado.');
    expect(getCurrentRoute()?.name).toBe('Revisao');
  });

  test('the next member is told nothing of a booking that the last one sent', async () => {
    // The delay leaves time to change the member while the request is still open.
    services.set('acesso/primeiroAcesso', { delay: 300 }, 1);
    const earlier = services.received('acesso/primeiroAcesso').length;
    store.dispatch(actions.gravarNovaConsulta({ remetente: remetente(), rota, body: { paciente } }));
    // The request must have reached the service before the logout. Otherwise the test would pass
    // merely because nothing was sent.
    await waitFor(() => expect(services.received('acesso/primeiroAcesso')).toHaveLength(earlier + 1));
    for (const action of [setLogoutSuccess(), setLoginSuccess(services.signIn('teo'))]) store.dispatch(action);
    // Waits until the late answer has been dealt with, so that a missing alert means something.
    await act(untilQuiet);
    expect(store.getState().alert.visible).toBe(false);
  });

  test('a queue entry without a position may be recorded, and stays on its screen; otherwise the queue opens', async () => {
    // One action serves both attempts, because the first leaves the member on the screen whose key
    // it carries.
    const enter = actions.gravarNovaConsultaProntoAtendimento({ remetente: remetente(), rota, body: { paciente } });
    await send(enter);
    // Without a position nobody can say whether the entry was recorded, so the text must not claim
    // a failure.
    expect(store.getState().alert.message).toMatch('Seu pedido pode ter sido registrado');
    expect(getCurrentRoute()?.name).toBe('Revisao');
    // The position goes into the state of the calls, not of the booking, and from there to the
    // queue's screen.
    await send(enter, { meeting: { idMeeting: 'm-1' }, posicaoFila: 4, idSenha: 's', paciente: null });
    expect(getPositionPA(store.getState())).toBe(4);
    // The queue lies outside the appointments' own stack, and the steps are gone from below it.
    expect(leaves(getRootState())).toEqual(['ListaConsultas', 'FilaEspera']);
  });

  test('a search by name opens the times that it found, and not what it says under maintenance', async () => {
    const search = actions.fetchProfissionaisAgendas({ remetente: remetente(), rota, body: {} });
    await send(search, undefined, { status: false, message: 'Sistema em manutenção.' });
    // A refused search leaves its reason in the booking state, for the screen to show.
    expect(booking().errorProfissionaisAgendas).toBe('Sistema em manutenção.');
    await send(search, {
      profissionaisAgendas: [{ data: '2030-03-05T00:00:00Z' }, { data: 'x' }],
    });
    // A time stamp is cut to its day, '2030-03-05T00:00:00Z' to '2030-03-05', without moving to
    // the day before in a western time zone. A value that is no date passes unchanged.
    expect(booking().profissionaisAgendas).toEqual([{ data: '2030-03-05' }, { data: 'x' }]);
    expect(getCurrentRoute()).toMatchObject({
      name: 'ListaProfissionais',
      params: { profissionaisAgendasPrecarregados: true },
    });
  });
});
