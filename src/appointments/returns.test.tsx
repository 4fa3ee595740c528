import { act, screen, waitFor } from '@testing-library/react-native';
import { inDays } from '../../services/helpers/dates';
import type { Services } from '../../services/index';
import { untilQuiet } from '../../services/testing/quiet';
import { drawTabs, openFunctionality, payloads } from '../app/tabs/testing';
import { goBack, leaveFor, press, startAtTen, startOperator } from '../app/testing';
import { openNews } from '../core/functionalities/open';
import { navigate } from '../core/navigation/service';
import type { Agenda } from './types';

let services: Services;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterEach(startAtTen);
afterAll(() => services.close());

const LIST = 'kxHub/consultas/lista';
const DETAIL = 'kxHub/consultas/detalhe';
const asked = () => [payloads(services, 'consultas/lista').length, payloads(services, 'consultas/detalhe').length];

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

/** A call in 39 minutes for which the member is responsible. */
const call = (): Agenda => ({
  idAgenda: 7,
  tipoAgenda: '2',
  dataHora: inMinutes(39.5),
  paciente: { nome: 'Marina', chaveUnica: '4101-0001' },
  especialidade: { descricao: 'Cardiologia' },
  meeting: { idMeeting: 'meeting-7', responsavelAtendimento: { chaveUnica: '4101-0001' } },
});

test.each([
  ['the list', () => openFunctionality('53')],
  ['the detail', () => openFunctionality('53', 7)],
])('%s offers the way into a call after any absence, if it is time, even without an answer', async (_, open) => {
  services.set(LIST, { body: { data: { agendas: [call()] } } });
  services.set(DETAIL, { body: { data: call() } });
  await open();
  await screen.findByText('Faltam 39 minuto(s)');
  const before = asked();
  await leaveFor(0.9);
  await screen.findByText('Faltam 38 minuto(s)');
  await act(untilQuiet);
  expect(asked()).toEqual(before);
  for (const name of [LIST, DETAIL]) services.set(name, 'down');
  await leaveFor(35);
  await screen.findByText('Faltam 3 minuto(s)');
  await screen.findByText('IR PARA A SALA DE ESPERA');
  await leaveFor(5);
  await screen.findByText('AGORA');
  await screen.findByText('Atualizando...');
});

test("visits of the morning, which nobody has closed yet, don't hide the call that begins soon", async () => {
  const visit = (minutes: number) => ({ ...call(), idAgenda: minutes, tipoAgenda: '1', dataHora: inMinutes(minutes) });
  services.set(LIST, { body: { data: { agendas: [visit(-90), visit(-80), visit(-70), call()] } } });
  await openFunctionality('53');
  await screen.findByText('Faltam 39 minuto(s)');
});

test("after midnight yesterday's appointments are no longer today's, even offline", async () => {
  const visit = { ...call(), dataHora: inDays(0, '23:59'), tipoAgenda: '1' };
  services.set(LIST, { body: { data: { agendas: [visit] } } });
  await openFunctionality('53');
  await screen.findAllByText('Nenhuma consulta marcada.');
  services.set(LIST, 'down');
  await leaveFor(24 * 60);
  await screen.findByText('Nada marcado para hoje.');
});

test('a history that is open while its appointments change shows them as they are', async () => {
  const describe = (descricao: string) => ({ body: { data: { agendas: [{ ...call(), status: { descricao } }] } } });
  services.set(LIST, describe('Agendada'));
  await openFunctionality('53');
  await press('Próximas');
  await screen.findByText('Ordenar por');
  await screen.findByText(/^Faltam/);
  const before = asked();
  services.set(LIST, describe('Em andamento'));
  await leaveFor(45);
  await screen.findByText('Em andamento');
  expect(asked()).toEqual([before[0] + 1, before[1]]);
});

test("after midnight an open history of today's appointments no longer has yesterday's, even offline", async () => {
  const visit = { ...call(), dataHora: inDays(0, '23:59'), tipoAgenda: '1' };
  services.set(LIST, { body: { data: { agendas: [visit] } } });
  await openFunctionality('53');
  await press('Ver todas');
  await screen.findByText('Ordenar por');
  await screen.findByText('Cardiologia');
  services.set(LIST, 'down');
  await leaveFor(24 * 60);
  await waitFor(() => expect(screen.queryByText('Cardiologia')).toBeNull());
});

test('a history that opens right after a return has its appointments renewed too', async () => {
  const describe = (descricao: string) => ({ body: { data: { agendas: [{ ...call(), status: { descricao } }] } } });
  services.set(LIST, describe('Agendada'));
  await openFunctionality('53');
  await screen.findByText('Próximas');
  services.set(LIST, { ...describe('Em andamento'), delay: 300 });
  await leaveFor(45);
  await press('Próximas');
  await screen.findByText('Ordenar por');
  await screen.findByText('Em andamento');
});

test('of two histories that are pressed at once, the one that opens has its own appointments', async () => {
  const visit = { ...call(), idAgenda: 8, dataHora: inDays(-3, '10:00'), status: { descricao: 'Realizada' } };
  services.set(LIST, { body: { data: { agendas: [call(), visit] } } });
  await openFunctionality('53');
  await press('Próximas');
  await act(() => navigate('MinhasConsultas', { screen: 'HistoricoConsultas', params: { lista: [visit] } }));
  await screen.findByText('Ordenar por');
  await screen.findByText('Realizada');
});

test('the detail loads once at each return to it, and keeps what it shows meanwhile', async () => {
  await openFunctionality('53', 5303);
  await press('CANCELAR CONSULTA');
  await press('AINDA NÃO');
  const [, before] = asked();
  await openFunctionality('14');
  services.set(DETAIL, { delay: 800 }, 1);
  await goBack();
  expect(screen.getByText('CANCELAR CONSULTA')).toBeTruthy();
  await screen.findByText('Atualizando...');
  await waitFor(() => expect(screen.queryByText('Atualizando...')).toBeNull());
  expect(asked()[1]).toBe(before + 1);
});

test('news of an appointment lead to it as it is now, even if it was open already', async () => {
  await openFunctionality('53', 5303);
  await screen.findByText('CONFIRMAR PRESENÇA');
  services.set(DETAIL, { body: { data: { ...call(), status: { descricao: 'Cancelada', encerrado: true } } } });
  await act(() => openNews('53', { id_registro: 5303 }));
  await screen.findByText('Consulta Cancelada');
  expect(screen.queryByText('CONFIRMAR PRESENÇA')).toBeNull();
});

test('an appointment that is gone at the return no longer says how it stands', async () => {
  await openFunctionality('53', 5303);
  await screen.findByText('Consulta Agendada');
  services.set(DETAIL, { status: 404, body: { message: 'Consulta não encontrada' } });
  await leaveFor(120);
  await screen.findByText('Consulta não encontrada');
  expect(screen.queryByText('Consulta Agendada')).toBeNull();
});

test.each([
  ['refused', 'normal', /só pode ser cancelada por telefone/],
  ['lost', 'lost', /^Não recebemos a resposta/],
] as const)('a cancellation that was %s makes the detail load again, and it says so', async (_, answer, told) => {
  await openFunctionality('53', 5305);
  services.set('kxHub/consultas/cancelar', answer, 1);
  await press('CANCELAR CONSULTA');
  services.set(DETAIL, { delay: 800 }, 1);
  await press('CANCELAR');
  await screen.findByText(told);
  await screen.findByText('Atualizando...');
  await waitFor(() => expect(asked()[1]).toBe(2));
});
