/*
 * Runs the lists of requests with their histories and details against a local set of services. The
 * services start once and are shared, while the tabs are drawn anew before each test. Most tests
 * open a functionality by its id, press what a member would press, and then check the texts, the
 * current route or the number of calls received. Answers set for a test are limited to a number of
 * calls, after which the usual ones return.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { getCurrentRoute, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { Alert } from '../../ui/overlays';
import { draw } from '../../ui/testing';
import { finalizarSolicitacao, getFinalizadoTemplateSolicitacao } from '../wizard/slice';
import { SolicitacoesStack } from './stacks';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

/**
 * Counts since the services started, across tests, so compare it with an earlier count and not
 * with a fixed number.
 */
const calls = () => services.received('solicitacaoLista').length;

test('a list shows the first requests of each contract, and its history all requests of one contract', async () => {
  await openFunctionality('50');
  await screen.findByText(/Nome incorreto/);
  expect(screen.getAllByText(/- Perda$/)).toHaveLength(1);
  expect(screen.queryByText(/Novo endereço/)).toBeNull();

  // The first link opens the history of the first contract. 'Nome incorreto' belongs to another
  // contract and is hidden until the filters are cleared.
  await fireEvent.press(screen.getAllByText('Ver histórico')[0]);
  await screen.findByText('Cancelada');
  expect(screen.queryByText(/Nome incorreto/)).toBeNull();
  await fireEvent.press(screen.getByText(/^limpar/i));
  await screen.findByText(/Nome incorreto/);
  expect(screen.queryByText(/Plano anterior/)).toBeNull();
});

test('a history of one contract still shows the others after one person is unticked', async () => {
  await openFunctionality('50');
  await screen.findByText(/Nome incorreto/);
  await fireEvent.press(screen.getAllByText('Ver histórico')[0]);
  await screen.findByText('Cancelada');
  await fireEvent.press(screen.getByText('Filtros'));
  // The people start ticked, so this press takes Nina out and leaves the others in.
  await fireEvent.press(await screen.findByText(/^Nina /));
  await fireEvent.press(screen.getByText(/^APLICAR/));
  // Téo has no box, because he may not use this functionality.
  const people = screen.getAllByText(/^Beneficiario: /).map(({ children }) => String(children[0]).split(' ')[1]);
  // The second word of 'Beneficiario: Caio ...' is the first name.
  expect(people).toEqual(['Caio', 'Marina']);
});

// The type of idFuncionalidade shows where it came from: the numbers 50 and 51 are the record's
// own, while '16' is the id of the list, which replaces that of the record.
test.each([
  ['49', /- Perda$/, 'Detalhe_49', { idOcorrencia: 5004, idFuncionalidade: 50, titulo: 'Detalhe da solicitação' }],
  [
    '16',
    /Novo endereço/,
    'Detalhe_16',
    { idOcorrencia: 5009, idFuncionalidade: '16', titulo: 'Atualização cadastral' },
  ],
  ['51', /Mudança de/, 'Detalhe_51', { idOcorrencia: 5011, idFuncionalidade: 51, titulo: 'Pedido de cancelamento' }],
])(
  'list %s opens its own detail, also from a notification, and loads again when the member returns',
  async (id, card, name, params) => {
    await openFunctionality(id);
    await fireEvent.press(await screen.findByText(card));
    await screen.findByText('PROTOCOLO');
    expect(getCurrentRoute()).toMatchObject({ name, params });

    // List 49 loads through a configured route and the others through the requests service, so
    // both names are added up.
    const count = () => calls() + services.received('solicitacao/lista').length;
    const before = count();
    await press('Voltar');
    await screen.findAllByText('Ver histórico');
    // Exactly one more call: a second load on the same return would fail here.
    await waitFor(() => expect(count()).toBe(before + 1));
    // A notification opens the detail in this way.
    await openFunctionality(id, params.idOcorrencia);
    expect(getCurrentRoute()?.name).toBe(name);
  },
);

test('an empty list still offers a new request; after a failed pull to refresh there is a retry', async () => {
  // A 404 is shown as an empty list and not as an error.
  services.set('solicitacaoLista', { status: 404 }, 1);
  await openFunctionality('51');
  await screen.findByText('Nenhum pedido de cancelamento');
  expect(screen.getByText('Nova solicitação')).toBeTruthy();

  services.set('solicitacaoLista', 'errorPage', 1);
  // The failing answer holds for one call. The pull uses it up, so the retry gets the usual list.
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await press('TENTAR NOVAMENTE');
  await screen.findByText(/Mudança de cidade/);

  // Neither the pull nor the retry takes this for an empty list.
  services.set('solicitacaoLista', { body: { status: false, message: 'Em manutenção' } }, 2);
  // Two refusals are set: this pull takes the first and the first retry the second. Only the
  // second retry reaches the usual answer.
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await screen.findByText('Em manutenção');
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Em manutenção');
  await press('TENTAR NOVAMENTE');
  await screen.findByText(/Mudança de cidade/);
});

test('after a request is finished, the wizard is emptied and the list shows again', async () => {
  await openFunctionality('16');
  await screen.findByText('Nova solicitacao');
  // The void keeps the result of dispatch from being returned to act.
  await act(() => void store.dispatch(finalizarSolicitacao()));
  // The list on the screen has to clear this mark itself, since the test dispatches nothing else.
  expect(getFinalizadoTemplateSolicitacao(store.getState())).toBeFalsy();
  await screen.findByText('Nova solicitacao');
});

test("in an operator's own functionality a request is cancelled once, and the list loads again", async () => {
  // The tabs drawn before the test have to go first, because navigationRef can serve only one
  // container at a time.
  await screen.unmount();
  await draw(
    <NavigationContainer ref={navigationRef}>
      <SolicitacoesStack config={{ idFuncionalidade: '16', nome: 'Programa' }} />
      <Alert />
    </NavigationContainer>,
  );
  await press('Histórico');
  await screen.findByText(/e-mail e telefone/);
  await fireEvent.press(screen.getByText(/Novo endereço/));
  await press('Cancelar solicitação');
  // Pressed twice on purpose: the service must still receive a single cancellation.
  await press('SIM, CANCELAR', 2);
  await screen.findByText('Solicitação cancelada');
  expect(services.received('ocorrencia/:id/status/:status').map(({ path }) => path)).toEqual([
    '/hub/ocorrencia/5009/status/9',
  ]);

  // A second press must not go back one screen too far, past the detail.
  await press('CONCLUIDO', 2);
  await screen.findByText('Cancelada');
  expect(getCurrentRoute()?.name).toBe('DetalheSolicitacao');
  expect(screen.queryByLabelText('Cancelar solicitação')).toBeNull();
  await press('Voltar');
  expect(getCurrentRoute()?.name).toBe('HistoricoSolicitacoesEspecifica');
  // The history was opened before the cancellation, so its sections must have been renewed for the
  // new status to show.
  await screen.findByText('Cancelada');
});
