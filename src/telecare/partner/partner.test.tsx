import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { leaveFor, startOperator } from '../../app/testing';
import { setConfigFuncionalidadeSuccess } from '../../core/functionalityConfig/slice';
import { pause } from '../../core/helpers/pause';
import { mensagensPadrao } from '../../core/messages';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import { getConfigDataPAConexa } from './config';

const LINK = 'pronto-atendimento/link';
const opened: string[] = [];

let services: Services;
beforeAll(async () => {
  services = await startOperator();
  Object.assign(globalThis, { open: (address: string) => opened.push(address) });
});
afterAll(() => services.close());

afterEach(() => jest.useRealTimers());
beforeEach(async () => {
  opened.length = 0;
  await drawTabs(services);
  await openFunctionality('60');
  await screen.findByText(/^Nina/);
});

const pickNina = () => fireEvent.press(screen.getByText(/^Nina/));

async function backAtPicker(requests: number) {
  await waitFor(() => expect(payloads(services, LINK)).toHaveLength(requests));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SelecaoBeneficiario'));
}

test("each choice of a person opens a new link and returns; a link that can't be opened is reported", async () => {
  await pickNina();
  await backAtPicker(1);
  await pickNina();
  await backAtPicker(2);
  services.set(`kxHub/${LINK}`, { status: 200, body: { data: { linkMagico: { app: 'ausente://entrar' } } } }, 1);
  await pickNina();
  await backAtPicker(3);
  await screen.findByText(mensagensPadrao.mensagemErroApi);
  expect(opened).toHaveLength(2);
  expect(opened[0]).not.toBe(opened[1]);
});

test.each([
  [{ data: { linkMagico: {} } }, mensagensPadrao.mensagemErroApi],
  [{ data: {}, message: 'Atendemos das 8h às 18h.' }, 'Atendemos das 8h às 18h.'],
])('the answer %j is an error with a retry, and always with a back button', async (body, text) => {
  const config = { ...getConfigDataPAConexa(store.getState()), parametros: { exibeBotaoVoltar: false } };
  await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('60', config)));
  services.set(`kxHub/${LINK}`, { body }, 1);
  await pickNina();
  await screen.findByText(text);
  expect(screen.getByRole('button', { name: 'Voltar' })).toBeVisible();
  await leaveFor(2);
  await act(() => pause(300));
  expect(opened).toEqual([]);

  await fireEvent.press(screen.getByText(/tentar/i));
  await backAtPicker(2);
  const [retry, first] = payloads(services, LINK);
  expect(first).toMatchObject({ nome: 'Nina Corvalhes Tourivo' });
  expect(retry).toEqual(first);
  expect(opened).toHaveLength(1);
});
