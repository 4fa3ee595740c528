import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { openNews } from '../../core/functionalities/open';
import { clearConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import { addMinutes } from '../../core/helpers/dates';
import { getCurrentRoute, navigate, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { openDialogs } from '../../platform/browser/dialog';
import { pressOption } from '../../platform/browser/pressOption';
import { playedCalendars } from '../../platform/calendars/played';
import { Alert } from '../../ui/overlays';
import { draw } from '../../ui/testing';
import { pickTextoTeleconsulta } from '../views';
import { DetalheAgenda } from './DetalheAgenda';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => void store.dispatch(clearConfigFuncionalidade('53')));
afterAll(() => services.close());

const go = (idAgenda: number) => act(() => navigate('MinhasConsultas', { screen: 'Detalhe_53', params: { idAgenda } }));
const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
const isVeiled = () => store.getState().loadingOpacity.isLoading;

async function openDetail(idAgenda: number) {
  await drawTabs(services);
  await go(idAgenda);
  await screen.findByText(`2053${idAgenda}`);
}

const waitingRoom = /^(entrar|sala de espera)/i;

test.each([
  ['that is on', 5301, ['AGORA', waitingRoom, /^Está na hora/, 'PRESENÇA CONFIRMADA'], ['SALVAR NA AGENDA']],
  ['that is over', 5302, ['Situação', 'CANCELAR CONSULTA'], [waitingRoom, 'ALTERAR RESPONSÁVEL']],
  [
    'without coordinates',
    5305,
    ['Porto Manso', 'Servidão dos Búzios, 48', 'CONFIRMAR PRESENÇA'],
    ['VER NO MAPA', 'CONTATOS'],
  ],
  ['with another responsible person', 5306, ['3 PENDÊNCIAS', /^Outra pessoa/, 'ALTERAR RESPONSÁVEL'], [waitingRoom]],
  ['without a meeting id', 5307, [/começa em breve/], [waitingRoom, 'ALTERAR RESPONSÁVEL']],
  ['that is cancelled', 5308, ['Consulta Cancelada', /precisou se ausentar/], ['SALVAR NA AGENDA']],
  ['outside the family', 5310, ['Paciente - anos', 'Matricula:'], ['Histórico']],
  ['of urgent care', 5313, ['Profissional'], ['Situação', 'Consulta presencial']],
])('an appointment %s offers only the actions that fit it', async (_, id, shown, hidden) => {
  await openDetail(id);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test("a record without its patient shows a failure; another id loads afresh, with its contract's number", async () => {
  await drawTabs(services);
  services.set('kxHub/consultas/detalhe', { body: { data: { idAgenda: 5303 } } }, 1);
  await openFunctionality('53', 5303);
  await press('TENTAR NOVAMENTE');
  const medical = (await screen.findByText(/^Matricula: \d/)).props.children;
  await go(5309);
  await screen.findByText('20535309');
  expect(screen.getByText(/^Matricula: \d/)).not.toHaveTextContent(medical);
  expect(payloads(services, 'consultas/detalhe')).toEqual([5303, 5303, 5309].map((idAgenda) => ({ idAgenda })));
});

test('a confirmation opens its success screen, removes the overlay, and shows when the member goes back', async () => {
  await openDetail(5303);
  services.set('kxHub/consultas/confirmar', { delay: 300 }, 1);
  await press('CONFIRMAR PRESENÇA');
  await press('CONFIRMAR');
  expect(isVeiled()).toBe(true);
  await press('CONCLUIDO');
  await screen.findByText('PRESENÇA CONFIRMADA');
  expect(isVeiled()).toBe(false);
});

test('a screen that opens during a cancellation has no overlay, and shows how the cancellation ended', async () => {
  await openDetail(5303);
  services.set('kxHub/consultas/cancelar', { delay: 300, status: 500, body: { message: 'Fora do ar.' } }, 1);
  await press('CANCELAR CONSULTA');
  await press('CANCELAR');
  expect(isVeiled()).toBe(true);
  await openFunctionality('14', 7001);
  expect(isVeiled()).toBe(false);
  await screen.findByText('Fora do ar.');
});

test('the place can be called and written to, and the appointment saved in a calendar', async () => {
  await openDetail(5303);
  await fireEvent.press(screen.getAllByText('CONTATOS')[0]);
  const [phone, , mail] = store.getState().simpleListActionModal.list;
  for (const [row, address] of [
    [phone, 'tel://4830000120'],
    [mail, 'mailto:recepcao@caisdosol.example'],
  ] as const) {
    row.action(row.value);
    await waitFor(() => expect(openDialogs[0]?.message).toContain(address));
    await pressOption('OK');
  }

  await press('SALVAR NA AGENDA');
  await act(() => pressOption('Permitir'));
  await press('Pessoal');
  await screen.findByText('Consunta salva');
  const description = 'Consulta médica com: Dr. Anselmo Varjão Tiburtes - Cardiologia';
  expect(playedCalendars.events).toMatchObject([{ title: 'Consulta médica', description, notes: description }]);
});

test.each([
  ['CONTATOS', 'iara@caisdosol.example'],
  ['CANCELAR CONSULTA', 'AINDA NÃO'],
])('what "%s" opens over an appointment stays while that is shown, and goes with it', async (button, shown) => {
  await openDetail(5301);
  await fireEvent.press(screen.getByText(button));
  await act(() => openNews('53', { idr: '5301' }));
  await act(untilQuiet);
  await openTab('Histórico');
  expect(screen.getByText(shown)).toBeVisible();
  await act(() => openNews('53', { idr: '5303' }));
  expect(screen.queryByText(shown)).toBeNull();
});

test('a change of the responsible person starts with the appointment that is open', async () => {
  await openDetail(5306);
  await press('ALTERAR RESPONSÁVEL');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('InfoSelecaoResponsavel'));
  expect(JSON.stringify(store.getState().minhasConsultas)).toContain('"idMeeting":"meeting-5306"');
});

test('each tab loads whenever it is chosen, also after a failure', async () => {
  await openDetail(5301);
  services.set('anotacoes', { body: { status: false, message: 'Fora do ar.' } }, 1);
  await openTab('Histórico');
  await screen.findByText('Fora do ar.');
  await openTab('Anexos');
  await screen.findByText(/^Receita/);
  await openTab('Histórico');
  await screen.findByText('Prescrição:');

  await go(5302);
  await screen.findByText('20535302');
  await openTab('Histórico');
  await screen.findByText('Nenhum registro');
  await openTab('Anexos');
  await screen.findByText('Nenhum anexo');
});

test('a pull brings what has come into the open tab, in one load, and ends only with that', async () => {
  const answer = (arquivos: object[], more = {}) =>
    services.set('anotacoes', { body: { status: true, data: [{ arquivos }] }, ...more });
  await openDetail(5301);
  answer([]);
  await openTab('Anexos');
  await screen.findByText('Nenhum anexo');

  const loads = () => ['kxHub/consultas/detalhe', 'anotacoes'].map((route) => services.received(route).length);
  const [details, tabs] = loads();
  answer([{ nome: 'Receita.pdf' }], { delay: 300 });
  // Waits until the pull is over, and then draws.
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await act(async () => {});
  expect(screen.getByText('Receita.pdf')).toBeVisible();
  expect(screen.queryByLabelText('Atualizando')).toBeNull();
  expect(loads()).toEqual([details + 1, tabs + 1]);

  services.set('anotacoes', { status: 500, body: { message: 'Fora do ar.' } }, 1);
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await screen.findByText('Fora do ar.');
});

const Stack = createNativeStackNavigator();

test('during a call it loads the configuration, offers no confirmation, and reports a cancellation', async () => {
  await drawTabs(services);
  const configuracoes = { solicitaConfirmacao: true, permiteCancelar: true };
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="CallScreen">
          {() => (
            <DetalheAgenda agenda={{ idAgenda: 5304, tipoAgenda: '2', configuracoes }} isMeeting showHeader={false} />
          )}
        </Stack.Screen>
      </Stack.Navigator>
      <Alert />
    </NavigationContainer>,
  );
  await waitFor(() => expect(store.getState().configFuncionalidade53?.data?.rotas).toBeDefined());
  expect(screen.getByText('Situação')).toBeTruthy();
  expect(screen.queryByText('CONFIRMAR PRESENÇA')).toBeNull();
  await press('CANCELAR CONSULTA');
  await press('CANCELAR');
  await screen.findByText('Consulta cancelada');
  expect(screen.getByText(/^O horário foi liberado/)).toBeTruthy();
});

test.each([
  [0.3, 30, 'Futuro'],
  [0.6, 30, 'Breve'],
  [30.4, 30, 'Breve'],
  [30.6, 30, 'Futuro'],
  [5, undefined, 'Futuro'],
])('%s minutes before the start, if %s count as near, the text is "%s"', (minutes, near, name) => {
  const moment = { dataHora: addMinutes(Date.now(), minutes).toISOString(), live: false };
  expect(pickTextoTeleconsulta(moment, near)).toBe(`textoDetalheTeleconsulta${name}`);
});
