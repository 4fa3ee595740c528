import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { goBack, press, startOperator, tapButton } from '../../app/testing';
import { gravarNovaConsultaSuccess } from '../../appointments/booking/actions';
import { setPrimeiroAcessoTeleconsulta } from '../../appointments/booking/intro';
import { getCurrentRoute, navigateByName, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { cameraPermission, microphonePermission } from '../../platform/mediaPermissions';
import { NotificationPermission, notifications } from '../../platform/notifications';

const SAVE = 'consultas/marcar';
const { authorized, denied, notDetermined } = NotificationPermission;

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => void jest.spyOn(notifications, 'permission').mockResolvedValue(authorized));
afterEach(() => void jest.restoreAllMocks());
afterAll(() => services.close());

const route = () => getCurrentRoute()?.name;

async function open(name: string, params?: object) {
  await drawTabs(services);
  await openFunctionality('53');
  await screen.findByText('Consultas hoje');
  await act(() => navigateByName(name, params));
}

test('a visit is checked, refused at a taken time, then booked once, and a next booking can follow', async () => {
  const configuracoesAgenda = { permiteAgendarTeleconsulta: false };
  await open('SelecaoTipoConsulta', { iniciaAgendamentoPresencial: true, configuracoesAgenda });
  await tapButton('LI E ACEITO OS TERMOS');
  await tapButton(/Caio/);
  const email = await screen.findByDisplayValue('caio@correio.example');
  await fireEvent.changeText(email, 'caio@');
  await tapButton('Continuar');
  await screen.findByText('Este e-mail não é válido.');
  expect(route()).toBe('ValidarDados');
  await fireEvent.changeText(email, 'novo@correio.example');
  for (const name of ['Continuar', 'Dermatologia', /^Consultório Vila/, '10:30', 'Confirmar agendamento'])
    await tapButton(name);
  await screen.findByText(/acabou de ser ocupado/);
  await press('Entendi');
  await goBack();
  await waitFor(() => expect(screen.queryByRole('button', { name: '10:30' })).toBeNull());
  const atTimes = navigationRef.getRootState();
  await tapButton('15:00');

  const { onClick } = (await screen.findByRole('button', { name: 'Confirmar agendamento' })).props;
  await act(() => {
    onClick({});
    onClick({});
    navigationRef.goBack();
    // What the browser's back button does.
    navigationRef.resetRoot(atTimes);
    expect(route()).toBe('RevisarConsulta');
  });
  await screen.findByText('Consulta agendada');
  const [, sent, ...more] = payloads(services, SAVE);
  expect(more).toEqual([]);
  expect(sent).toMatchObject({
    paciente: { chaveUnica: '4101-0002' },
    responsavelAtendimento: { chaveUnica: '' },
    dadosContato: { email: 'novo@correio.example' },
    idServico: '',
    idLocal: 2,
  });
  expect(screen.getByText(/ - 15:00$/)).toBeTruthy();
  await press('Marcar outra consulta');
  await screen.findByRole('button', { name: 'Consulta presencial' });
  expect(screen.queryByRole('button', { name: 'Consulta por video' })).toBeNull();
  await press('Consulta presencial');
  expect(store.getState().minhasConsultas.novaConsulta).toMatchObject({
    paciente: { chaveUnica: '' },
    dadosContato: {},
  });
  await goBack();
  await goBack();
  expect(route()).toBe('ListaConsultas');
}, 60_000);

test('the introduction shows once, before the terms; refusing the terms closes the booking', async () => {
  await open('SelecaoTipoConsulta', { iniciaAgendamentoTeleconsulta: true });
  await screen.findByText('Sua consulta, onde você estiver');
  await press('Próximo');
  await press('Próximo');
  expect(screen.queryByText('Termos de uso')).toBeNull();
  await press('Próximo');
  await tapButton('NÃO ACEITO');
  await waitFor(() => expect(route()).toBe('ListaConsultas'));
  expect(store.getState().intro).toEqual({
    teleconsulta: { primeroAcesso: false },
    prontoAtendimento: { primeroAcesso: true },
  });
});

test('the member is responsible for the teleconsultation of a child until they name somebody else', async () => {
  jest.spyOn(cameraPermission, 'status').mockResolvedValue('granted');
  jest.spyOn(microphonePermission, 'status').mockResolvedValue('granted');
  localStorage.setItem('permission:fullScreen', 'granted');
  store.dispatch(setPrimeiroAcessoTeleconsulta({ primeiroAcesso: false }));
  await open('SelecaoTipoConsulta', { iniciaAgendamentoTeleconsulta: true });
  for (const name of ['LI E ACEITO OS TERMOS', /Nina/, 'Continuar', 'Dermatologia', '09:00', 'Confirmar agendamento'])
    await tapButton(name);
  await screen.findByText('Consulta marcada!');
  await press('Continuar');
  await press('Escolher responsável');
  expect(payloads(services, SAVE)).toMatchObject([
    { tipoAgenda: '2', paciente: { chaveUnica: '4101-0004' }, responsavelAtendimento: { chaveUnica: '4101-0001' } },
  ]);

  await fireEvent.press(await screen.findByText('Caio Bragante Tourivo'));
  await screen.findByDisplayValue('caio@correio.example');
  await tapButton('Continuar');
  await waitFor(() =>
    expect(payloads(services, 'consultas/responsavel')).toMatchObject([
      { chaveUnica: '4101-0002', idMeeting: expect.stringMatching(/^meeting-/) },
    ]),
  );
}, 60_000);

test.each([
  ['FinalizaAgendamentoPresencial', '10:00'],
  ['FinalizaAgendamentoTeleconsulta', '09:00'],
])('%s shows a time in a zone one hour farther east as %s', async (name, hour) => {
  await open(name);
  const agenda = { idAgenda: 7, dataHora: '2030-03-05T10:00:00-02:00' };
  await act(() => void store.dispatch(gravarNovaConsultaSuccess({ agenda })));
  await screen.findByText(`05/03/2030 - ${hour}`);
});

test.each([
  [authorized, authorized, 'Notificações ativadas'],
  [denied, denied, 'Notificações desativadas'],
  [notDetermined, authorized, 'Notificações ativadas'],
  [notDetermined, denied, 'Notificações desativadas'],
])('with permission %i and the answer %i the button says "%s"', async (before, answer, title) => {
  await open('FinalizaAgendamentoPresencial');
  await screen.findByText('Consulta agendada');
  const permission = jest.spyOn(notifications, 'permission').mockResolvedValue(before);
  jest.spyOn(notifications, 'requestPermission').mockImplementation(async () => {
    permission.mockResolvedValue(answer);
    return answer;
  });
  await press('Ativar notificacões');
  await screen.findByText(title);
});
