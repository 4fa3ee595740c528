import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { goBack, startOperator } from '../../app/testing';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import { type Periodo, setPeriodoSelecionado } from './slice';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const refunds = '10';
const authorisations = '31';
const march = { dataInicial: '2026-03-01', dataFinal: '2026-03-31' };
const april = { dataInicial: '2026-04-01', dataFinal: '2026-04-30' };

const asked = (route: string) => payloads(services, route).at(-1);
const openPicker = async (pill: string | RegExp = 'Outro') =>
  fireEvent.press((await screen.findAllByText(pill)).reverse()[0]);

/** What the picker's own button does. */
async function apply(periodo: Periodo) {
  await act(() => void store.dispatch(setPeriodoSelecionado(periodo)));
  await goBack();
}

test('a picked period belongs to the list that asked last, though a notification came while another one was asking', async () => {
  await openFunctionality(refunds);
  await openPicker();
  await apply(march);
  await waitFor(() => expect(asked('reembolsos/lista')).toEqual(march));
  await openPicker(/^01mar/);

  await openFunctionality(authorisations);
  await openPicker();
  await apply(april);
  await waitFor(() => expect(asked('autorizacoes/lista')).toEqual(april));
  expect(getCurrentRoute()?.name).toBe('ListaExtratoAutorizacao');

  await goBack();
  await screen.findByText(/^01mar/);
  await act(untilQuiet);
  expect(payloads(services, 'reembolsos/lista')).not.toContainEqual(april);
  expect(screen.getByText(/^01mar/)).toBeTruthy();
});
