import { act, fireEvent, screen } from '@testing-library/react-native';
import { inMonths } from '../../services/helpers/dates';
import type { Services } from '../../services/index';
import { untilQuiet } from '../../services/testing/quiet';
import { drawTabs, openFunctionality, payloads } from '../app/tabs/testing';
import { leaveFor, press, startAtTen, startOperator } from '../app/testing';
import { openNews } from '../core/functionalities/open';
import { pause } from '../core/helpers/pause';
import { getNetInfo, updateNetInfo } from '../core/network/slice';
import { store } from '../core/store';
// Imported here, or compiling them would use up the time of the tests that open them first.
import '../billing/bills/BoletoStack';
import '../billing/copayment/CoparticipacaoStack';
import '../billing/declarations/DeclaracaoStack';
import '../requests/lists/stacks';
import './authorisations/ExtratoAutorizacaoStack';
import './payments/DemonstrativoPagamentoStack';
import './providerDocuments/stacks';
import './refunds/ReembolsoStack';
import './usage/ExtratoUtilizacaoStack';

let services: Services;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
});
afterEach(() => setOnline(true));
afterAll(() => services.close());

const TRANSITION = 300;
const SIGN = 'Atualizando...';

const setOnline = (isConnected: boolean) =>
  act(() => void store.dispatch(updateNetInfo({ type: 'wifi', ...getNetInfo(store.getState()), isConnected })));

async function settle() {
  await act(() => pause(TRANSITION));
  await act(untilQuiet);
}

async function returnAfter(minutes: number) {
  await leaveFor(minutes);
  startAtTen();
  await settle();
}

const isData = (route: string) => !/funcionalidade|grupoFamiliar/.test(route);

/** The routes that `run` calls for data. */
async function callsOf(run: () => Promise<unknown>) {
  const before = services.received().length;
  await run();
  return services
    .received()
    .slice(before)
    .map(({ route }) => route)
    .filter(isData);
}

const readTexts = () => screen.getAllByText(/./).map(({ children }) => children.join(''));

interface Opening {
  what: string;
  id: string;
  record?: number;
  /** Pressed at first: a person, a contract or a screen. */
  choice?: RegExp;
  login?: string;
  /** It is loaded again at every return. */
  always?: boolean;
}

const openings: Opening[] = [
  { what: 'refunds', id: '10' },
  { what: "the refunds' history", id: '10', choice: /^Histórico/ },
  { what: 'a refund', id: '10', record: 3103 },
  { what: 'authorisations', id: '31' },
  { what: 'an authorisation', id: '31', record: 4401 },
  { what: 'the use of the plan', id: '55' },
  { what: 'the co-payment', id: '11' },
  { what: 'bills', id: '14' },
  { what: "the bills' history", id: '14', choice: /^Histórico/ },
  { what: 'a bill', id: '14', record: 7001 },
  { what: 'declarations', id: '20' },
  { what: 'the income report', id: '500', choice: /Heloísa/, login: 'heloisa' },
  { what: 'the capital quota', id: '501', login: 'heloisa' },
  { what: 'payments', id: '503', choice: /Zelumar Cooperados/, login: 'heloisa' },
  { what: 'requests', id: '50' },
  { what: "the requests' history", id: '50', choice: /^Histórico/ },
  { what: "all functionalities' requests", id: '49', always: true },
  { what: 'a request', id: '16', record: 5004 },
];

test.each(openings)('after a long absence $what: loaded once more, and kept without internet', async (opening) => {
  const { id, record, choice, login, always } = opening;
  await drawTabs(services, login);
  const calls = await callsOf(async () => {
    await openFunctionality(id, record);
    if (choice) await fireEvent.press((await screen.findAllByRole('button', { name: choice }))[0]);
    await settle();
  });
  const shown = readTexts();
  expect(calls).not.toEqual([]);

  expect(await callsOf(() => returnAfter(0.5))).toEqual(always ? calls : []);
  expect(await callsOf(() => returnAfter(120))).toEqual(calls);
  expect(readTexts()).toEqual(shown);

  await setOnline(false);
  await returnAfter(120);
  await screen.findByText(SIGN);
  expect(readTexts().filter((text) => text !== SIGN)).toEqual(shown);
});

test.each([
  ['co-payment', '11', 'coparticipacao/extrato', -1],
  ['use of the plan', '55', 'utilizacao/extrato', 0],
])('the open %s goes on to the newest month, until the member has chosen one', async (_, id, route, newest) => {
  jest.setSystemTime(new Date().setDate(15));
  const asked = () => payloads(services, route).at(-1);
  const month = (months: number) => ({ dataInicial: inMonths(months), dataFinal: inMonths(months, 31) });
  await drawTabs(services);
  await openFunctionality(id);
  await settle();
  await leaveFor(31 * 24 * 60);
  await settle();
  expect(asked()).toEqual(month(newest));
  await press('Mês anterior');
  await settle();
  await leaveFor(31 * 24 * 60);
  await settle();
  expect(asked()).toEqual(month(newest - 2));
});

test.each([
  ['refund', '10', /^Fisioterapia/, 3101, 'kxHub/reembolsos/detalhe'],
  ['authorisation', '31', /^Exames de rotina/, 4401, 'kxHub/autorizacoes/detalhe'],
  ['bill', '14', /^Mensalidade em atraso/, 7001, 'kxHub/boletos/detalhe'],
  ['request', '50', /- Perda$/, 5004, 'detalheSolicitacao'],
  ["request of another functionality's list", '49', /- Perda$/, 5004, 'detalheSolicitacao'],
])('an open %s is loaded again if the member presses a notification about it', async (_, id, card, record, route) => {
  await drawTabs(services);
  await openFunctionality(id);
  await fireEvent.press((await screen.findAllByText(card))[0]);
  await settle();
  const calls = await callsOf(async () => {
    await act(() => openNews(id, { id_registro: record }));
    await settle();
  });
  expect(calls).toContain(route);
});
