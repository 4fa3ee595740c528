import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { inDays } from '../../../services/helpers/dates';
import type { Services } from '../../../services/index';
import { without } from '../../../services/testing/without';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { goBack, leaveFor, press, startOperator, tapText } from '../../app/testing';
import { clearConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import { parseDate } from '../../core/helpers/dates';
import { getUser, setLoginSuccess } from '../../core/member/slice';
import { mensagensPadrao } from '../../core/messages';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import { pressOption } from '../../platform/browser/pressOption';
import { playedCalendars } from '../../platform/calendars/played';
import { draw } from '../../ui/testing';
import { AgendaAPSComponent, toAgendaParams, useAtividadeDaChamada } from '..';
import { openActivity, openHome } from '../testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterEach(() => void jest.useRealTimers());
afterAll(() => services.close());

const sent = (route: string) => payloads(services, `programas/${route}`);

async function openAppointment(idAtividade: number) {
  await openHome();
  await openActivity(idAtividade);
  await press('VER CONSULTA');
}

test("an educational activity without an explanation is completed, and going back leads to its group's list", async () => {
  services.set('kxHub/programas/atividade', { rewrite: without(/^idConteudoOrientacao$/) });
  await openHome();
  const posts = services.received('cms/posts/detalhe').length;
  await tapText('Pressão em dia');
  await screen.findByText('Atividades da linha de cuidado');
  expect(sent('atividades').at(-1)).toMatchObject({ idPrograma: 7, idGrupo: 71 });
  await tapText('Leitura: sal na medida certa');
  await press('CONCLUIR ATIVIDADE');
  expect(services.received('cms/posts/detalhe')).toHaveLength(posts);
  await screen.findByText('ENVIAR');
  expect(getCurrentRoute()?.params).toMatchObject({ idAtendimento: 5106, idTipoAtendimento: 29, idQuestionario: 406 });
  await goBack();
  expect(getCurrentRoute()?.name).toBe('ListaAtividadesProgramas');
});

test.each([
  ['its appointment', 3, 'Nenhum item disponível'],
  ['its next attendance', 5, mensagensPadrao.mensagemErroApi],
])('an activity without %s says so', async (_, codigo, text) => {
  await openHome();
  const data = { codigoAtividade: 1, tipoAtendimento: { classificacaoTipoAtendimento: { codigo } } };
  services.set('kxHub/programas/atividade', { body: { data } }, 1);
  await openActivity(1);
  await tapText(/^(VER CONSULTA|AGENDAR)$/);
  await screen.findByText(text);
  expect(store.getState().APS.agendamento.idAtividade).toBe('');
});

test('an activity without its code opens, and shows the empty view', async () => {
  await openHome();
  await openActivity('');
  await screen.findByText(mensagensPadrao.tituloResultadovazio);
});

test('without a choice of type an in-person booking uses the next attendance and asks for permissions', async () => {
  await openHome();
  await openActivity(103);
  await press('AGENDAR');
  await screen.findByText('Permitir câmera e microfone');
  const held = { idAtividade: 103, idAtendimento: 5103, idTipoAtendimento: 41, tipoAgenda: 1 };
  expect(store.getState().APS.agendamento).toMatchObject(held);
});

test('a second quick tap opens no second contact form if all permissions are already granted', async () => {
  const permissions = ['permission:camera', 'permission:microphone', 'permission:fullScreen'];
  for (const name of permissions) localStorage.setItem(name, 'granted');
  await openHome();
  await openActivity(103);
  const { onClick } = (await screen.findByRole('button', { name: 'AGENDAR' })).props;
  await act(() => onClick({}));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ValidarDados'));
  await act(() => onClick({}));
  await screen.findByText('CONTINUAR');
  await goBack();
  expect(getCurrentRoute()?.name).toBe('DetalheAtividade');
  for (const name of permissions) localStorage.removeItem(name);
});

test('an appointment opens without a second request, and is saved in a calendar at its start', async () => {
  await openAppointment(105);
  await press('SALVAR NA AGENDA');
  await pressOption('Permitir');
  await press('Pessoal');
  await screen.findByText('Consunta salva');
  expect(playedCalendars.events).toMatchObject([{ start: parseDate(inDays(4, '09:00')).toISOString() }]);
  expect(sent('atividade')).toHaveLength(1);
});

test('a cancellation is sent once, and going back from its success screen shows the activity changed', async () => {
  await openAppointment(105);
  await screen.findByText(/^Faltam \d dia/);
  await goBack();
  await press('VER CONSULTA');
  await press('CANCELAR CONSULTA', 2);
  await screen.findByText('Consulta cancelada');
  await goBack();
  await screen.findByText('AGENDAR');
  expect(sent('agenda/cancelar')).toMatchObject([{ idAtividade: 105, idAtendimento: 5105, idAgenda: 6105 }]);
});

test('while the line is slow after a cancellation, the activity and its appointment say that they are being renewed', async () => {
  await openAppointment(105);
  await press('CANCELAR CONSULTA');
  await screen.findByText('Consulta cancelada');
  const seen = Promise.withResolvers<void>();
  services.set('kxHub/programas/atividade', { delay: seen.promise });
  await goBack();
  await screen.findByText('Atualizando...');
  await press('VER CONSULTA');
  await screen.findByText('CANCELAR CONSULTA');
  await screen.findByText('Atualizando...');
  seen.resolve();
  await screen.findByText('Cancelada por você no aplicativo.');
  expect(screen.queryByText('CANCELAR CONSULTA')).toBeNull();
});

test("shortly before a programme's call its screen offers the way in after any absence, even offline", async () => {
  const agenda = {
    idAgenda: 1,
    tipoAgenda: 0,
    dataHora: new Date(Date.now() + 39.5 * 60_000).toISOString(),
    meeting: { idMeeting: 'meeting-1' },
  };
  const tipoAtendimento = { classificacaoTipoAtendimento: { codigo: 3 } };
  const data = { codigoAtividade: 1, tipoAtendimento, agenda };
  services.set('kxHub/programas/atividade', { body: { data } });
  await openAppointment(1);
  await screen.findByText('Situação');
  services.set('kxHub/programas/atividade', 'down');
  await leaveFor(36);
  await screen.findByText('Faltam 3 minuto(s)');
  await screen.findByText('IR PARA A SALA DE ESPERA');
});

test('the answer to a cancellation shows even on another screen, and the activity changes', async () => {
  await openAppointment(105);
  const answer = Promise.withResolvers<void>();
  services.set('kxHub/programas/agenda/cancelar', { delay: answer.promise }, 1);
  await press('CANCELAR CONSULTA');
  await openFunctionality('14');
  answer.resolve();
  await screen.findByText(/^O horário foi liberado/);
  await press('Entendi');
  expect(getCurrentRoute()?.name).toBe('ListaBoleto');
  await openFunctionality('61');
  await goBack();
  await screen.findByText('AGENDAR');
});

test.each([
  ['an answer', 'lost'],
  ['a record in the answer', { rewrite: () => ({}) }],
] as const)('a cancellation without %s stays on the appointment, which then shows its state', async (_, answer) => {
  await openAppointment(105);
  services.set('kxHub/programas/agenda/cancelar', answer, 1);
  await press('CANCELAR CONSULTA');
  await screen.findByText(/^Não recebemos a resposta. O cancelamento pode ter sido registrado/);
  await press('Entendi');
  await screen.findByText('Cancelada por você no aplicativo.');
});

test('a live teleconsultation offers its room, and its cancellation is refused', async () => {
  await openAppointment(102);
  await screen.findByText('AGORA');
  expect(screen.getByText('ENTRAR NA CONSULTA')).toBeTruthy();
  expect(screen.queryByText('SALVAR NA AGENDA')).toBeNull();
  await press('CANCELAR CONSULTA');
  const before = sent('atividade').length;
  await screen.findByText(/já começou/);
  await waitFor(() => expect(sent('atividade')).toHaveLength(before + 1));
  expect(getCurrentRoute()?.name).toBe('DetalheAgenda');
});

const Stack = createNativeStackNavigator();

function Panel() {
  const { data } = useAtividadeDaChamada(102);
  return data?.agenda ? <AgendaAPSComponent {...toAgendaParams(data)} agenda={data.agenda} isMeeting /> : null;
}

test.each([
  ["the member's own", ['4101-0001']],
  ["a relative's", ['4101-0002', '4101-0001']],
])('during a call %s appointment shows, without actions, even if no programme is open', async (_, asked) => {
  const { usuarioLogado, ...login } = getUser(store.getState());
  store.dispatch(setLoginSuccess({ ...login, usuarioLogado: { ...usuarioLogado, chaveUnica: asked[0] } }));
  store.dispatch(clearConfigFuncionalidade('61'));
  await draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="CallScreen" component={Panel} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('Consulta Agendada');
  expect(sent('atividade')).toMatchObject(asked.map((chaveUnica) => ({ beneficiario: { chaveUnica } })));
  expect(screen.getByText(/^Matricula: \d/)).toBeTruthy();
  expect(screen.queryByText(/CANCELAR CONSULTA|^Teleconsulta$/)).toBeNull();
});
