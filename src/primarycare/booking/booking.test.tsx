import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inDays } from '../../../services/helpers/dates';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, payloads } from '../../app/tabs/testing';
import { goBack, press, startOperator, tapText } from '../../app/testing';
import { setConfigFuncionalidadeSuccess } from '../../core/functionalityConfig/slice';
import { getCurrentRoute, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import {
  setBeneficiario,
  setDadosContato,
  setIdAtividade,
  setIdLocal,
  setIdTipoAtendimento,
  setTipoAgenda,
} from '../slice';
import { openHome } from '../testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  await drawTabs(services);
  await openHome();
  await act(() => void store.dispatch(setIdAtividade({ idAtividade: 103, idAtendimento: 5103 })));
});
afterAll(() => services.close());

const TIMES = 'kxHub/programas/agenda/profissionais';
const SAVE = 'kxHub/programas/agenda/gravar';
const doctor = 'Dra. Iara Montelume';
const beneficiario = expect.objectContaining({ chaveUnica: '4101-0001' });
const sent = (route: string) => payloads(services, `programas/agenda/${route}`);
const open = (name: string, params?: object) => act(() => navigationRef.dispatch(StackActions.push(name, params)));
const dayMonth = (offset: number) => inDays(offset).slice(5).split('-').reverse().join('/');
const isMarked = (offset: number) => screen.getByRole('button', { name: new RegExp(dayMonth(offset)), selected: true });

async function hold(tipoAgenda: number | string, idLocal: number | string = '') {
  const actions = [setTipoAgenda(tipoAgenda), setIdTipoAtendimento(tipoAgenda ? 41 : 40), setIdLocal(idLocal)];
  for (const action of actions) await act(() => void store.dispatch(action));
}

test('an in-person booking is sent once, survives a failure, and can only be left for the home', async () => {
  await open('SelecaoTipoAtendimento', { idClassificacaoTipoAtendimento: 0 });
  await press('Consulta presencial');
  await fireEvent.changeText(await screen.findByLabelText(/^E-mail/), 'marina@casa.example');
  await press('CONTINUAR');
  // The city isn't shown, because its district is missing.
  await screen.findByText('Servidão dos Búzios, 48');
  await tapText('Clínica Cais do Sol');
  await tapText('08:00');
  await screen.findByText('marina@casa.example');

  services.set(SAVE, { status: 500, body: { message: 'Volte mais tarde.' } }, 1);
  await press('CONFIRMAR');
  await screen.findByText('Volte mais tarde.');
  await press('Entendi');
  const booked = Promise.withResolvers<void>();
  services.set(SAVE, { delay: booked.promise }, 1);
  await press('CONFIRMAR', 2);
  await goBack();
  booked.resolve();
  await screen.findByText('Consulta agendada');

  const body = {
    beneficiario,
    idAtividade: '103',
    idAtendimento: '5103',
    idLocal: '1',
    idProfissional: '101',
    idTipoAtendimento: '41',
    tipoAgenda: 1,
    dataHora: inDays(1, '08:00'),
    idAgenda: expect.any(String),
    dadosContato: { telefone: expect.any(String), email: 'marina@casa.example' },
  };
  expect(sent('gravar')).toEqual([body, body]);

  await goBack();
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ListaAtividades'));
  expect(screen.queryByText('Selecionar horário', { includeHiddenElements: true })).toBeNull();
});

// An hour later than in the phone's time zone.
const dataHora = '2030-03-05T10:00:00-02:00';

test.each([
  ['any place', 1, '', { idLocal: '' }, null, 'Consulta agendada'],
  ['a teleconsultation after a booking in person', 0, 3, {}, { agenda: { dataHora } }, '05/03/2030 - 09:00'],
])('%s sends no place, and ends with what the answer has', async (...given) => {
  const [, kind, stored, fromDetail, data, text] = given;
  await hold(kind, stored);
  await open('ListaProfissionais');
  await tapText(doctor);
  await screen.findByText(/disponíveis$/);
  await act(() => void store.dispatch(setDadosContato({ telefone: '48900000187' })));
  await tapText(/^\d\d:\d\d$/);
  services.set(SAVE, { body: { data } }, 1);
  await press('CONFIRMAR');
  await screen.findByText(text);

  const ids = { beneficiario, idAtividade: 103, idAtendimento: 5103, idTipoAtendimento: 40 + kind };
  expect(sent('profissionais')).toEqual([ids, { ...ids, idRegiao: '', idProfissional: 101, ...fromDetail }]);
  expect(sent('gravar')[0]).not.toHaveProperty('idLocal');

  const { data: config } = store.getState().configFuncionalidade61 ?? {};
  const parametros = { ...config?.parametros, textos: { tituloRecomendacaoTeleconsultaRuido: 'Silêncio' } };
  await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('61', { ...config, parametros })));
  expect(screen.queryAllByText(/Confira a sua conexão|Silêncio/)).toHaveLength(kind ? 1 : 2);
});

test.each([
  ['0410-990345', '9903450001'],
  ['an unknown one', '7788120001'],
])('under the contract %s, the booking is confirmed with the registration %s', async (numeroContrato, matricula) => {
  await act(() => void store.dispatch(setBeneficiario({ chaveUnica: '4101-0001', numeroContrato })));
  await open('ConfirmaConsulta');
  await screen.findByText(`${matricula} · Titular`);
});

test('an empty kind of appointment is not taken for 0, which means remote', async () => {
  await hold('');
  await open('ValidarDados');
  await press('CONTINUAR');
  await waitFor(() => expect(store.getState().APS.agendamento.dadosContato).not.toBeNull());
  expect(getCurrentRoute()?.name).toBe('ValidarDados');
});

test('the chosen day stays marked over a retry, and a late answer for another day changes nothing', async () => {
  await hold(1);
  await open('ListaProfissionais');
  await screen.findByText(doctor);
  services.set(TIMES, 'errorPage', 1);
  await tapText(dayMonth(3));
  await press('TENTAR NOVAMENTE');
  await screen.findByText(doctor);
  expect(isMarked(3)).toBeTruthy();

  services.set(TIMES, { delay: 300 }, 1);
  await tapText(dayMonth(2));
  await waitFor(() => expect(sent('profissionais')).toHaveLength(4));
  await tapText(dayMonth(4));
  await act(untilQuiet);
  expect(screen.getByText('Nenhum horário livre')).toBeTruthy();
  expect(isMarked(4)).toBeTruthy();
});

test("a professional who doesn't work on the first day has a page that opens on the chosen day", async () => {
  await hold(1);
  const days = [1, 3].map((day) => ({ data: `${inDays(day)}T00:00:00.000Z`, profissionais: [] }));
  services.set(TIMES, { body: { data: { profissionaisAgendas: days } } }, 1);
  await open('DetalheProfissional', { idProfissional: 101, dataSelecionada: inDays(3) });
  await screen.findByText('17 horário(s) disponíveis');
  expect(isMarked(3)).toBeTruthy();
});

test.each([
  ['Consultório Vila das Conchas', 7],
  ['Policlínica Farol das Marés', 11],
])('a professional of two places opens at %s with its %i times', async (local, times) => {
  await hold(1);
  await open('DetalheProfissional', { idProfissional: 104, dataSelecionada: inDays(1), local });
  await screen.findByText(`${times} horário(s) disponíveis`);
  expect(screen.getByText(local)).toBeTruthy();
});

test('a professional’s page opens on the chosen day, and can return to it after another day has failed', async () => {
  await hold(0);
  await open('DetalheProfissional', { idProfissional: 101, dataSelecionada: inDays(10) });
  await screen.findByText('17 horário(s) disponíveis');
  services.set(TIMES, 'errorPage', 1);
  await tapText(dayMonth(2));
  await screen.findByText('TENTAR NOVAMENTE');
  expect(screen.getByText(doctor)).toBeTruthy();
  await press('TENTAR NOVAMENTE');
  await screen.findByText('17 horário(s) disponíveis');
  expect(isMarked(10)).toBeTruthy();

  const far = { data: inDays(10) };
  const all = expect.not.objectContaining({ data: expect.anything() });
  expect(sent('profissionais')).toMatchObject([all, far, { data: inDays(2) }, all, far]);
  await tapText('05:30');
  expect(store.getState().APS.agendamento.dataHora).toBe(inDays(10, '05:30'));
});
