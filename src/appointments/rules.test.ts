import { getOffers } from './card/offers';
import { usePermissaoAgendamento } from './choice/usePermissaoAgendamento';
import { applyFiltros } from './history/filters';
import { labelOf } from './label';
import { toMapaParams } from './place';
import {
  isLive,
  showBoxTeleconsultaEfetuada,
  showButtonConfirmarConsulta,
  tempoRestante,
  tempoRestanteArredondado,
} from './rules';

import { ordenaConsultas, ordenaConsultasRiruViv } from './sections';
import type { Agenda } from './types';

const setClock = (time: string) => jest.useFakeTimers({ now: new Date(`2025-03-10T${time}`) });
afterEach(() => jest.useRealTimers());

const dataHora = '2025-03-10 10:00';
const asked = { solicitaConfirmacao: true, permiteCancelar: true };

test.each([
  ['08:59:59.999', 60, 30, false],
  ['09:00:00.000', 60, 30, true],
  ['10:30:00.000', 60, '30', true],
  ['10:30:00.001', 60, '30', false],
  ['01:00:00.000', null, 30, true],
  ['23:00:00.000', 60, null, true],
  ['10:00:00.001', 60, 0, false],
])('at %s, from %s minutes before to %s after, confirmation is due: %s', (time, before, after, due) => {
  setClock(time);
  expect(
    showButtonConfirmarConsulta({
      agenda: { dataHora, configuracoes: asked },
      tempoPermitirConfirmarPresencaMinutos: before,
      tempoToleranciaConfirmarPresencaMinutos: after,
    }),
  ).toBe(due);
});

test.each([
  ['09:59:59.999', null, 60, false, false],
  ['10:40:00.000', '2025-03-10T10:40', 5, true, false],
  ['10:40:00.001', '2025-03-10T10:40', 60, false, true],
  ['11:00:00.000', null, 60, true, false],
  ['10:00:00.000', null, null, false, false],
  ['23:00:00.000', null, null, false, false],
])('at %s, ending %s or after %s minutes: live %s, over %s', (time, dataTermino, length, live, over) => {
  setClock(time);
  const agenda = { dataHora, dataTermino };
  expect([isLive(agenda, length), showBoxTeleconsultaEfetuada(agenda, length)]).toEqual([live, over]);
});

test.each([
  ['2025-03-12T09:00', 'Faltam 1 dia(s)', '2 dia(s)'],
  ['2025-03-10T22:00', 'Faltam 12 hora(s)', '1 dia(s)'],
  ['2025-03-10T10:40', 'Faltam 40 minuto(s)', '1 hora(s)'],
  ['2025-03-10T10:00:59', undefined, '1 minuto(s)'],
  ['2025-03-10T09:00', undefined, undefined],
  ['em breve', undefined, undefined],
])('the time left until %s', (start, whole, rounded) => {
  setClock('10:00:00');
  expect([tempoRestante(start), tempoRestanteArredondado(start)]).toEqual([whole, rounded]);
});

const meeting = { idMeeting: 'm', responsavelAtendimento: { chaveUnica: 'me' } };
const anothers = { ...meeting, responsavelAtendimento: { chaveUnica: 'other' } };
const unready = { ...meeting, responsavelAtendimento: { chaveUnica: 'me', pendencias: [{}] } };
const parametros = { tempoPermitirExibicaoBotaoTeleconsulta: 30, tempoExibicaoEntrarTeleconsulta: 60 };

test.each<[string, string, Partial<Parameters<typeof getOffers>[0]>, string]>([
  ['too early', '09:29', {}, 'countdown'],
  ['soon', '09:30', {}, 'countdown waitingRoom'],
  ["by the caller's time", '09:00', { tempoPermitirExibicaoBotaoTeleconsulta: 90 }, 'countdown waitingRoom'],
  ['live, where a 0 counts as missing', '10:10', { tempoExibicaoBotaoTeleconsulta: 0 }, 'now waitingRoom'],
  ['over', '11:01', {}, ''],
  ['to be confirmed', '09:15', { configuracoes: asked }, 'countdown confirm cancel'],
  ['on and still to be confirmed', '10:10', { configuracoes: asked }, 'now confirm cancel waitingRoom'],
  ['with its type as a number', '10:10', { tipoAgenda: 2 }, 'now waitingRoom'],
  ['confirmed', '09:45', { configuracoes: { permiteCancelar: true } }, 'countdown waitingRoom'],
  ['closed', '10:10', { configuracoes: asked, status: { encerrado: true } }, ''],
  ['in person', '10:10', { tipoAgenda: '1' }, ''],
  ['without a meeting id', '10:10', { meeting: { ...meeting, idMeeting: null } }, 'now'],
  ["another's", '10:10', { meeting: anothers }, 'now'],
  ['open to all', '10:10', { meeting: anothers, exibeSalaEsperaApenasResponsavel: false }, 'now waitingRoom'],
  ['with pending items', '09:45', { meeting: unready }, 'countdown pendencias'],
  ['begun with pending items', '10:10', { meeting: unready }, 'now'],
])('the card of a teleconsultation: %s', (_, time, more, shown) => {
  setClock(time);
  const agenda = { idAgenda: 1, dataHora, tipoAgenda: '2', meeting, ...more };
  const offers = getOffers(agenda, { parametros, utilizaTelecare: true, chaveUnica: 'me' });
  expect(
    Object.entries(offers)
      .flatMap(([name, on]) => (on ? [name] : []))
      .join(' '),
  ).toBe(shown);
});

const ids = (agendas: Agenda[]) => agendas.map(({ idAgenda }) => idAgenda);

test('appointments are in the section of the day that their cards show, and an unreadable date goes last', () => {
  setClock('22:30');
  const agendas = [
    { idAgenda: 'unreadable', dataHora: 'a confirmar' },
    { idAgenda: 'later', dataHora: '2025-04-01T08:00' },
    { idAgenda: 'yesterday', dataHora: '2025-03-09T23:59' },
    { idAgenda: 'tonight', dataHora: '2025-03-10 23:00' },
    { idAgenda: 'cancelled', dataHora: '2025-03-11T09:00', status: { encerrado: true } },
    { idAgenda: 'tomorrow', dataHora: '2025-03-11T00:10' },
    { idAgenda: 'morning', dataHora: '10/03/2025 07:00' },
    // Half an hour before midnight on this phone.
    { idAgenda: 'call', dataHora: '2025-03-11T00:30:00-02:00', tipoAgenda: '2' },
    { idAgenda: 'visit', dataHora: '2025-03-11T00:30:00-02:00', tipoAgenda: '1' },
  ];
  expect(ordenaConsultas(agendas).map(({ data }) => ids(data))).toEqual([
    ['morning', 'tonight', 'call'],
    ['visit', 'tomorrow', 'later', 'unreadable'],
    ['cancelled', 'yesterday'],
  ]);
  expect(ids(ordenaConsultasRiruViv(agendas))).toEqual([
    'morning',
    'tonight',
    'call',
    'visit',
    'tomorrow',
    'later',
    'unreadable',
  ]);
  expect(ordenaConsultas([])).toEqual([]);
});

test('the history orders by the time of day, finds a kind however it is sent, and tells one person under two contracts apart', () => {
  const of = (idAgenda: string, time: string, numeroContrato: string, tipoAgenda: string | number = 2) => ({
    idAgenda,
    tipoAgenda,
    dataHora: `2025-03-10T${time}`,
    paciente: { chaveUnica: 'me', numeroContrato },
  });
  const shown = applyFiltros(
    [
      of('early', '08:00', 'A'),
      of('dental', '09:00', 'B'),
      of('late', '10:00', 'A', '2'),
      of('visit', '11:00', 'A', 1),
      { idAgenda: 'nobody' },
    ],
    [
      { id: 1, titulo: '', tipo: 'radio', selecionado: { valor: 1 } },
      { id: 3, titulo: '', tipo: 'checkbox', selecionado: [{ valor: '2' }] },
      {
        id: 4,
        titulo: '',
        tipo: 'beneficiario',
        selecionado: [{ contrato: 'B' }, { chaveUnica: 'me', numeroContrato: 'A' }],
      },
    ],
  );
  expect(ids(shown)).toEqual(['late', 'early']);
});

test('a place leaves missing parts out of its address, and has no map without both coordinates', () => {
  const endereco = { endereco: 'Rua A', cidade: 'Porto Manso', estado: 'SC', latitude: '-27.5', longitude: -48 };
  expect(toMapaParams({ endereco })).toMatchObject({
    endereco: 'Rua A, Porto Manso - SC',
    marker: { coords: { latitude: -27.5, longitude: -48 } },
  });
  expect(toMapaParams({ endereco: { ...endereco, longitude: null } })).toBeUndefined();
});

test.each([
  [undefined, true],
  [false, false],
])('with in-person booking refused and video %s, the booking box shows: %s', (ativaAgendamentoTeleconsulta, shows) => {
  const allowed = usePermissaoAgendamento({
    configFuncionalidade: { parametros: { ativaAgendamentoConsultaPresencial: true, ativaAgendamentoTeleconsulta } },
    configAgenda: { permiteAgendarPresencial: false },
  });
  expect(allowed).toMatchObject({ showBoxAgendamento: shows, permiteAlgum: false });
});

test.each([
  [
    { paciente: { nome: 'Caio' }, dataHora: '2031-03-04 14:30:00', tipoAgenda: '1' },
    'Paciente: Caio, 04/03/2031, 14:30',
  ],
  [{ paciente: null, dataHora: '2031-03-04T17:30:00Z', tipoAgenda: '2' }, '04/03/2031, 14:30'],
  [{ paciente: { nome: 'Caio' } }, 'Paciente: Caio'],
  [{}, ''],
])('a question names the appointment as its card does: %j', (agenda, label) => {
  expect(labelOf(agenda)).toBe(label);
});
