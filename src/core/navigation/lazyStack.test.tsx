/*
 * Opens functionalities in the drawn tabs through direct openings, links and notifications, then
 * checks which screen is in front. Each row of the table is a sequence of steps, run in order, so
 * that a later opening meets the state that the earlier ones left. The operator's services start
 * once for all rows, while the tabs are drawn anew for each.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { startOperator } from '../../app/testing';
import { renderizadorFuncionalidade } from '../functionalities/open';
import { openList } from '../functionalities/openStack';
import { getCurrentRoute, navigateByName } from './service';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

const list = () => openFunctionality('14');
const bill = () => openFunctionality('14', 7001);
const linkToList = () => act(() => openList('Boleto'));
/**
 * The field `idr` is present but empty, so this must not count as an opening on a record.
 */
const notice = () => act(() => void renderizadorFuncionalidade('14', { idr: undefined }));
const history = async () => fireEvent.press((await screen.findAllByText('Ver histórico'))[0]);
const withoutDetail = () => openFunctionality('20', 5);
const document = () => act(() => navigateByName('DeclaracaoPdf', {}));

test.each([
  ['began on a record shows its list when opened plainly', [bill, list], 'ListaBoleto', '14'],
  ['got a record over its list shows the list when opened plainly', [list, bill, list], 'ListaBoleto', '14'],
  ['the member went into stays where it is', [list, history, list], 'HistoricoBoleto', undefined],
  ['the member went into shows the list that a link promises', [list, history, linkToList], 'ListaBoleto', '14'],
  ['was opened by such a link stays where it is, too', [linkToList, history, list], 'HistoricoBoleto', undefined],
  ['began on a record shows the list that a link promises', [bill, linkToList], 'ListaBoleto', undefined],
  ['is named by a notification without a record stays too', [list, history, notice], 'HistoricoBoleto', undefined],
  ['has no detail opens a record on its first screen', [withoutDetail], 'ListaDeclaracoes', '20'],
  ['has no detail returns to its first screen', [withoutDetail, document, withoutDetail], 'ListaDeclaracoes', '20'],
])('a stack that %s', async (_, steps, name, idFuncionalidade) => {
  await drawTabs(services);
  // React Navigation reports an action that no navigator handled through `console.error`, so a
  // reset or pop sent to the wrong stack shows up here even if the right screen is in front.
  const errors = jest.spyOn(console, 'error');
  for (const step of steps) await step();
  // An empty object compares no parameters, so rows without an id check the screen by its name
  // alone.
  expect(getCurrentRoute()).toMatchObject({ name, params: idFuncionalidade ? { idFuncionalidade } : {} });
  expect(errors.mock.calls.join()).not.toMatch(/navigator/);
  errors.mockRestore();
});
