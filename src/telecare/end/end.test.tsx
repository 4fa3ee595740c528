import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { press, startOperator } from '../../app/testing';
import { fetchAgenda, getActivePA, getAgendaData, getPositionPA, setPAData } from '../../calls/slice';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import { until } from '../../core/http/testing';
import { getCurrentRoute, getRootState, navigateByName } from '../../core/navigation/service';
import { store } from '../../core/store';
import { drawOverTabs, startOver } from '../waitingRoom/testing';

const SEND = 'registraPesquisaOcorrencia';

let services: Services;

const open = (more?: object) =>
  drawOverTabs('FinalizaAtendimentoTelecare', {
    tipoMeeting: 1,
    origem: 2,
    appAberto: true,
    idMeeting: 'meeting-7301',
    ...more,
  });
const arrivesAt = (name: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(name));

beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  await startOver(services);
  store.dispatch(fetchAgenda(7301));
  await until(() => Boolean(getAgendaData(store.getState())));
});
afterAll(() => services.close());

test('a consultation is rated once, even after a failure, and no way back leads to the survey', async () => {
  const meeting = { idMeeting: 'meeting-pa-001', configuracao: {} };
  store.dispatch(setPAData({ meeting, posicaoFila: 3, idSenha: 'PA001', paciente: null }));
  await open();
  await screen.findByText('Dra. Iolanda Pervanche');
  await press('CONCLUÍDO');
  expect([getAgendaData(store.getState()), getPositionPA(store.getState())]).toEqual([null, 3]);
  await fireEvent.press(await screen.findByRole('radio', { name: '4 estrelas' }));
  await press('PRÓXIMO');
  services.set(SEND, 'errorPage', 1);
  await press('CONCLUIR');
  await press('Entendi');
  await press('CONCLUIR', 2);
  await screen.findByText('Obrigado pela avaliação!');

  const evaluation = { protocolo: '41010020260007301', avaliacao: 4 };
  expect(services.received(SEND).map(({ body }) => body)).toEqual([evaluation, evaluation]);
  expect(getRootState()?.routes.at(-1)?.state?.routes).toHaveLength(1);
  await press('CONCLUIDO');
  await arrivesAt('TabInicial');
});

test('a rating that fails after the member has left its screen can be sent again', async () => {
  await open();
  await screen.findByText('Dra. Iolanda Pervanche');
  await press('CONCLUÍDO');
  await fireEvent.press(await screen.findByRole('radio', { name: '2 estrelas' }));
  await press('PRÓXIMO');
  const refusal = Promise.withResolvers<void>();
  services.set(SEND, { status: 503, delay: refusal.promise }, 1);
  await press('CONCLUIR');
  await act(() => navigateByName('TabInicial'));
  refusal.resolve();
  await press('Tentar novamente');
  await screen.findByText('Obrigado pela avaliação!');
  const again = { body: { avaliacao: 2 } };
  expect(services.received(SEND).slice(-2)).toMatchObject([again, again]);
});

test('the appointment of an earlier call is neither shown nor rated', async () => {
  await open({ idMeeting: 'meeting-7305' });
  await screen.findByText(/concluido com sucesso/);
  await press('CONCLUÍDO', 2);
  await arrivesAt('Opener');
});

test('without a survey for consultations there is nothing to rate, though urgent care is rated', async () => {
  const { aplicacao, ...configuration } = getConfigurador(store.getState());
  const telecare = { ...aplicacao?.telecare, idQuestionarioAvaliacaoTeleconsulta: undefined };
  store.dispatch(updateConfigSuccess({ ...configuration, aplicacao: { ...aplicacao, telecare } }));
  await open();
  await screen.findByText('Dra. Iolanda Pervanche');
  await press('CONCLUÍDO');
  await arrivesAt('Opener');
  store.dispatch(updateConfigSuccess({ ...configuration, aplicacao }));
});

test("if the call couldn't load the appointment, the last screen does", async () => {
  await open({ idMeeting: 'meeting-7302', idAgenda: 7302 });
  await screen.findByText(/^Téo/);
  await press('CONCLUÍDO');
  await arrivesAt('AvaliacaoChamada');
});

test("urgent care is rated with the call's protocol, and the member can decline", async () => {
  const idMeeting = await services.press('queue', 'enter');
  const ocorrencia = { protocolo: 'da-chamada' };
  await open({ tipoMeeting: 2, idMeeting, ocorrencia });
  await screen.findByText(/^20539/);
  await press('CONCLUÍDO');
  await screen.findByText(/Que nota você dá ao pronto atendimento/);
  expect(getCurrentRoute()?.params).toMatchObject({ ocorrencia });
  await press('Voltar');
  await press('SAIR');
  await arrivesAt('TabInicial');
});

test('after a dropped urgent call the place in the queue stays until the server says that it is gone', async () => {
  const idMeeting = String(await services.press('queue', 'enter'));
  store.dispatch(getActivePA({ idMeeting }));
  await waitFor(() => expect(getPositionPA(store.getState())).toBe(120));
  await open({ tipoMeeting: 2, idMeeting, connectionFailed: true });
  await press('CONCLUÍDO');
  await arrivesAt('TabInicial');
  expect(getPositionPA(store.getState())).toBe(120);
  await services.press('queue', 'finish');
  await waitFor(() => expect(getPositionPA(store.getState())).toBe(0));
});

test.each([
  ['meeting-7301', 7301],
  ['meeting-7305', undefined],
])('the interrupted %s leads back to its waiting room', async (idMeeting, idAgenda) => {
  await open({ idMeeting, connectionFailed: true });
  await screen.findByText('A consulta foi interrompida');
  expect(screen.queryByText(/concluido com sucesso/)).toBeNull();
  await press('VOLTAR PARA SALA DE ESPERA');
  await arrivesAt('SalaEsperaTelecare');
  expect(getCurrentRoute()?.params).toEqual({ idMeeting, idAgenda });
});
