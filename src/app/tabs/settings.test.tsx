/*
 * Spoils the settings of single functionalities at the local service, then opens them as a member
 * does and looks for a text that proves the screen still works. Each test changes the settings
 * first, because `drawTabs` and the screens come after and should meet only the changed ones.
 */
import { screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { startOperator } from '../testing';
import { drawTabs, openFunctionality } from './testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

/** Changes the settings of one of the operator's functionalities. */
const set = (id: string, change: (parametros?: object) => object | null) => {
  // `change` receives the present settings, or undefined if the operator has none for this id. The
  // result is written into the service's own object, without a copy.
  const settings = services.operators.find(({ key }) => key === 'zelumar')?.funcionalidades[id];
  Object.assign(settings ?? {}, { parametros: change(settings?.parametros) });
};

test.each([
  ['14', 'quantidadeItensLista', 'Mensalidade em atraso'],
  ['53', 'quantidadeItensLista', 'Dr. Anselmo Varjão Tiburtes'],
  ['53', 'rangeDataListaConsultas', 'Dr. Anselmo Varjão Tiburtes'],
  ['10', 'rangeDataListaReembolso', 'Consulta de pediatria'],
  ['31', 'periodoBuscaMeses', 'Ressonância do joelho'],
  ['18', 'quantidadeItensLista', 'Coração em dia'],
])('functionality %s shows its list even if the operator leaves %s empty', async (id, name, text) => {
  // Only the named setting becomes an empty text; the others stay. Spreading undefined is allowed
  // and gives an object with this one setting.
  set(id, (parametros) => ({ ...parametros, [name]: '' }));
  await drawTabs(services);
  await openFunctionality(id);
  await screen.findByText(text);
});

test.each([
  ['11', 'R$ 626,94'],
  ['9013', 'Funcionalidade indisponível'],
])('without any settings, functionality %s shows "%s"', async (id, text) => {
  set(id, () => null);
  await drawTabs(services);
  await openFunctionality(id);
  await screen.findByText(text);
  // Even a functionality that is unavailable keeps its header, so the member can leave it.
  expect(screen.getByLabelText('Voltar')).toBeOnTheScreen();
});
