import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inDays } from '../../../services/helpers/dates';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { goBack, leaveFor, press, startAtTen, startOperator } from '../../app/testing';
import { groupByPeriod, setLocal, setPaciente, setTipoAgenda } from '../../appointments';
import { initOptions } from '../../appointments/trail/slice';
import { EnumDateFormat, formatByFormato } from '../../core/helpers/dates';
import { getCurrentRoute, navigateByName } from '../../core/navigation/service';
import { store } from '../../core/store';
import { setDiaSelecionado } from './slice';

const TIMES = 'consultas/horarios';

let services: Services;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
});
afterEach(startAtTen);
afterAll(() => services.close());

const booking = () => store.getState().minhasConsultas.novaConsulta;
const asked = () => payloads(services, TIMES);
const dayMonth = (days: number) => formatByFormato(inDays(days), EnumDateFormat.dayMonth);
const tap = async (name: RegExp | string, position = 0) =>
  fireEvent.press((await screen.findAllByRole('button', { name }))[position]);
const tapDay = (days: number) => tap(new RegExp(`^${dayMonth(days)}`));
const storeDay = (days: number) => act(() => void store.dispatch(setDiaSelecionado({ dateString: inDays(days) })));

async function openSpecialties() {
  await drawTabs(services);
  await openFunctionality('53');
  await screen.findByText('Próximas');
  await act(() => {
    store.dispatch(setTipoAgenda({ id: '1', descricao: 'Consulta presencial' }));
    store.dispatch(setPaciente({ nome: 'Marina', numeroContrato: '1' }));
    navigateByName('ConsultaPresencial', { screen: 'ListaEspecialidades' });
  });
  await screen.findByText('Cardiologia');
}

async function openTimes() {
  await openSpecialties();
  await tap('Cardiologia');
  await tap('Retorno');
  await tap(/^Qualquer local/);
  await screen.findByText('Dr. Davi Montelume');
}

async function search(name: string) {
  await press('Profissional');
  await fireEvent.changeText(screen.getByPlaceholderText('Pesquisar...'), name);
  await press('BUSCAR', 2);
}

test('times fall into the periods of the day', () => {
  const times = ['05:59', '06:00', '11:30', '12:00', '17:59', '18:00', '23:30'];
  expect(groupByPeriod(times, (time) => `2024-05-10T${time}:00`)).toEqual([
    { title: 'Madrugada', data: ['05:59'] },
    { title: 'Manhã', data: ['06:00', '11:30'] },
    { title: 'Tarde', data: ['12:00', '17:59'] },
    { title: 'Noite', data: ['18:00', '23:30'] },
  ]);
});

test("a specialty's notice is shown before the next step, and closing a step clears its choices", async () => {
  await openSpecialties();
  await tap('Cardiologia');
  await tap('Retorno');
  await screen.findByText(/^Qualquer local/);
  await goBack();
  await goBack();
  await tap('Cirurgia Cardíaca');
  await screen.findByText(/encaminhamento/);
  expect(getCurrentRoute()?.name).toBe('ListaEspecialidades');
  await press('Entendi');
  await tap(/^Policlínica/);
  await screen.findByText(/Ulisses/);
  expect(asked()).toMatchObject([{ data: '', idLocal: 3, idEspecialidade: 'CIC', idServico: '' }]);
  await goBack();
  await goBack();
  expect(booking()).toMatchObject({ localIndefinido: true, local: { id: '' }, especialidade: { id: 'CIC' } });
  await goBack();
  expect(booking().especialidade.id).toBe('');
});

test('of two quick taps the first one chooses', async () => {
  await openSpecialties();
  for (const names of [
    ['Dermatologia', 'Psicologia'],
    [/^Consultório Vila/, /^Clínica Cais/],
  ]) {
    const buttons = await Promise.all(names.map((name) => screen.findByRole('button', { name })));
    await act(() => {
      for (const { props } of buttons) props.onClick({});
    });
  }
  expect(booking()).toMatchObject({ especialidade: { id: 'DER' }, local: { id: 2 } });
});

test('if no place was chosen, choosing a time also chooses the place of its professional', async () => {
  await openTimes();
  await tap('05:30');
  expect(booking().local).toMatchObject({ id: 1, endereco: { bairro: 'Centro' } });
  await goBack();
  await tap('09:00');
  expect(booking()).toMatchObject({
    local: { id: 3, endereco: { bairro: 'Ponta Clara' } },
    especialidade: { id: 'CAR', servico: { idServico: 12 } },
    agenda: { dataHora: inDays(1, '09:00') },
  });
});

test.each([
  ['a visit', '00:30', '1', 2],
  ['a call', `${dayMonth(1)} 23:30`, '2', 1],
])('%s at half past midnight in a time zone farther east is offered and reviewed as "%s"', async (...given) => {
  const [, offered, tipo, day] = given;
  const dataHora = inDays(2, '00:30').replace('-03:00', '-02:00');
  const iara = { id: 101, nome: 'Dra. Iara', horarios: [{ idAgenda: 7, dataHora }] };
  await openSpecialties();
  await act(() => void store.dispatch(setTipoAgenda({ id: tipo, descricao: '' })));
  services.set(`kxHub/${TIMES}`, {
    body: { data: { profissionaisAgendas: [{ data: inDays(2), profissionais: [iara] }] } },
  });
  await tap('Dermatologia');
  if (tipo === '1') await tap(/^Qualquer local/);
  await tap(offered);
  await screen.findByText(formatByFormato(inDays(day), EnumDateFormat.date));
  expect(screen.getByText(offered.slice(-5))).toBeTruthy();
  expect(booking().agenda.dataHora).toBe(dataHora);
});

test('a professional who works at two places has a page with its own times for each place', async () => {
  await openTimes();
  await tap(/^Dra. Odete.*Farol/);
  await screen.findByText('11 horário(s) disponíveis');
  await tapDay(2);
  await waitFor(() => expect(asked()).toHaveLength(3));
  await tap('10:20');
  expect(asked().slice(1)).toMatchObject([{ idLocal: 3 }, { idLocal: 3, data: inDays(2) }]);
  expect(booking()).toMatchObject({ local: { id: 3 }, agenda: { dataHora: inDays(2, '10:20') } });
});

test("a professional who doesn't work on the first day has a page that opens on the card's day", async () => {
  const days = [1, 2, 4].map((day) => ({ data: `${inDays(day)}T00:00:00.000Z`, profissionais: [] }));
  await openTimes();
  await tapDay(2);
  await screen.findByText(new RegExp(`^${dayMonth(2)} - `));
  await screen.findByText('Dr. Davi Montelume');
  services.set(`kxHub/${TIMES}`, { body: { data: { profissionaisAgendas: days } } }, 1);
  await tap(/^Dr. Davi/);
  await screen.findByText(/horário\(s\) disponíveis/);
  expect(asked().at(-1)).toMatchObject({ data: inDays(2) });
  await tapDay(4);
  await screen.findByText('Nenhum horário livre');
  expect(screen.getByText('Dr. Davi Montelume')).toBeTruthy();
  await tapDay(2);
  await screen.findByText(/horário\(s\) disponíveis/);
});

test('in a booking by video too, each place of a professional has a page with its own times', async () => {
  const at = (id: number, horas: string[]) => ({
    id: 101,
    nome: 'Dra. Iara',
    localAtendimento: { id, descricao: `Clínica ${id}` },
    horarios: horas.map((hora) => ({ idAgenda: hora, dataHora: inDays(1, hora) })),
  });
  const profissionais = [at(1, ['09:00']), at(2, ['14:00', '15:00'])];
  await openSpecialties();
  await act(() => void store.dispatch(setTipoAgenda({ id: '2', descricao: '' })));
  services.set(`kxHub/${TIMES}`, { body: { data: { profissionaisAgendas: [{ data: inDays(1), profissionais }] } } });
  await tap('Dermatologia');
  await tap(/^Dra. Iara.*Clínica 2/);
  await screen.findByText('2 horário(s) disponíveis');
  expect(asked().at(-1)).not.toHaveProperty('idLocal', 2);
});

test('a professional whose place has no id can be booked at another place on another day', async () => {
  const work = (days: number, id: number | undefined, descricao: string) => {
    const horarios = [{ idAgenda: days, dataHora: inDays(days, '09:00') }];
    const iara = { id: 101, nome: 'Dra. Iara', localAtendimento: { id, descricao }, horarios };
    return { data: inDays(days), profissionais: [iara] };
  };
  const profissionaisAgendas = [work(1, undefined, 'Cais do Sol'), work(2, 3, 'Farol das Marés')];
  await openSpecialties();
  services.set(`kxHub/${TIMES}`, { body: { data: { profissionaisAgendas } } }, 3);
  await tap('Dermatologia');
  await tap(/^Qualquer local/);
  await tap(/^Dra. Iara/);
  await screen.findByText('1 horário(s) disponíveis');
  await tapDay(2);
  await screen.findByText('Farol das Marés');
  await tap('09:00');
  expect(booking()).toMatchObject({ local: { id: 3 }, agenda: { dataHora: inDays(2, '09:00') } });
});

test.each([
  ['no place', undefined],
  ['another place', { id: 2, descricao: 'Consultório', endereco: { cidade: 'Porto Manso' } }],
])(
  'after a search by name with %s chosen, a time brings its own place and specialty, and going back drops them',
  async (_, local) => {
    await openSpecialties();
    if (local) await act(() => void store.dispatch(setLocal({ local })));
    const trail = ['', '', '', '', local?.descricao ?? 'Local'].map((name, step) => ({ step, name }));
    await act(() => void store.dispatch(initOptions(trail)));
    await search('montelume ');
    await screen.findByRole('button', { name: '05:30' });
    expect(store.getState().breadcrumbs.options[4].name).toBe('Local');
    await tap('05:30');
    expect(store.getState().breadcrumbs.options[4]).toEqual(trail[4]);
    expect(asked()).toHaveLength(1);
    expect(booking()).toMatchObject({ local: { id: 1, endereco: null }, especialidade: { id: 'CLG' } });
    await goBack();
    await tapDay(2);
    await tap(/^Dr. Davi/);
    await screen.findByText('3 horário(s) disponíveis');
    const chosen = { idLocal: null, idEspecialidade: '' };
    const there = { ...chosen, idLocal: 3 };
    expect(asked().slice(1)).toMatchObject([{ ...chosen, nomeProfissional: 'montelume' }, there, there]);
    await tap('09:00');
    expect(booking()).toMatchObject({
      local: { id: 3, endereco: null },
      especialidade: { id: 'CAR' },
      agenda: { dataHora: inDays(2, '09:00') },
    });
  },
);

test('a failed search keeps the typed name and can be sent again', async () => {
  await openSpecialties();
  services.set(`kxHub/${TIMES}`, { status: 503, body: { message: 'Volte mais tarde.' } }, 1);
  await search('Iara');
  await screen.findByText('Volte mais tarde.');
  await press('Entendi');
  await press('BUSCAR');
  await screen.findByText('Dra. Iara Montelume');
  expect(booking().nomeProfissional).toBe('Iara');
});

test('if a search ends while the member is in another tab, its times show when they come back', async () => {
  await openSpecialties();
  services.set(`kxHub/${TIMES}`, { delay: 300 }, 1);
  await search('Iara');
  await fireEvent.press(screen.getByText('Perfil'));
  await waitFor(() => expect(store.getState().minhasConsultas.profissionaisAgendas).not.toEqual([]));
  expect(getCurrentRoute()?.name).toBe('MeuPerfil');
  await fireEvent.press(screen.getByText('Serviços'));
  await screen.findByText('Dra. Iara Montelume');
});

test('an empty or failed day never shows the times of another day', async () => {
  await openTimes();
  await tapDay(4);
  await screen.findByText('Nenhum horário livre');
  services.set(`kxHub/${TIMES}`, { status: 503, body: { message: 'Volte mais tarde.' } }, 1);
  await tapDay(2);
  await screen.findByText('Volte mais tarde.');
  await tap(/tentar novamente/i);
  await screen.findByText('Dr. Davi Montelume');
  expect(asked()).toMatchObject(['', inDays(4), inDays(2), inDays(2)].map((data) => ({ data })));
});

test.each([
  ['the list', () => openTimes()],
  [
    'what a search by name has found',
    async () => {
      await openSpecialties();
      await search('montelume');
      await screen.findByText('Dr. Davi Montelume');
    },
  ],
  [
    "a professional's page",
    async () => {
      await openTimes();
      await tap(/^Dr. Davi/);
      await screen.findByText(/disponíveis$/);
    },
  ],
])('after two days %s offers no day that is over, even offline, and marks the one that it shows', async (_, open) => {
  await open();
  const [over, next] = [dayMonth(1), dayMonth(3)];
  const isMarked = (day: string) => screen.queryByRole('button', { name: new RegExp(`^${day}`), selected: true });
  expect(isMarked(over)).toBeTruthy();
  const chosen = booking();
  services.set(`kxHub/${TIMES}`, 'down');
  await leaveFor(48 * 60);
  await screen.findByText(/tentar novamente/i);
  expect(screen.queryByRole('button', { name: new RegExp(`^${over}`) })).toBeNull();
  services.reset();
  await tap(/tentar novamente/i);
  await waitFor(() => expect(isMarked(next)).toBeTruthy());
  expect(screen.queryByRole('button', { name: new RegExp(`^${over}`) })).toBeNull();
  expect(booking()).toEqual(chosen);
});

test('a day from the calendar is used only by the strip in front, and only if that strip offers it', async () => {
  await openTimes();
  await storeDay(8);
  expect(store.getState().calendarioDia.diaSelecionado).toBeNull();
  await tap('+ 8');
  await screen.findByText('17 horário(s) disponíveis');
  await storeDay(21);
  await screen.findByRole('button', { name: new RegExp(`^${dayMonth(21)}`), selected: true });
  await waitFor(() => expect(asked()).toHaveLength(3));
  await goBack();
  await screen.findByText(new RegExp(`^${dayMonth(1)} - `));
  expect(asked()).toMatchObject([{ data: '' }, { idProfissional: 102 }, { idProfissional: 102, data: inDays(21) }]);
});
