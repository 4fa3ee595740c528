/*
 * Renders whole forms against a test service and checks the selects that load their options from
 * it: failure messages, retries, search headers and answers that arrive late. All tests share one
 * service, started before the first and closed after the last. Each sets the answer for its path
 * before it calls `openList`, because opening the list already sends a request. Every form has an
 * id of its own.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { untilQuiet } from '../../../services/testing/quiet';
import { FormRenderizador } from '../../index';
import { startFormService } from '../../testing/formService';
import type { Field } from '../../types';

let service: Awaited<ReturnType<typeof startFormService>>;
beforeAll(async () => {
  // With this flag off, React doesn't expect each update to be wrapped in `act`; here the
  // service's answers update the form in their own time.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  service = await startFormService();
});
afterAll(() => service.close());

/**
 * Serves and renders a form with two fields, then presses the select to open its list. The text
 * field `uf`, filled with 'SP', is there for filters to refer to.
 */
async function openList(idForm: string, field: Omit<Field, 'key'>) {
  const uf = { key: 'uf', type: 'text', data: { defaultValue: 'SP' } };
  const params = service.serve(idForm, [uf, { key: 'cidade', label: 'Cidade', ...field }]);
  await render(<FormRenderizador params={params} />);
  await fireEvent.press(await screen.findByRole('button', { name: 'Cidade' }));
}

const GENERAL = 'Não foi possível carregar os dados. Por favor, tente novamente.';
const refusal = { status: false, mensagem: 'Serviço em manutenção.' };

// Each row holds a name, whether several options can be chosen, the reply and the expected
// message. The service's own reason shows only in a list with a single choice; the other cases get
// the general text.
test.each([
  ['a refusal', false, refusal, refusal.mensagem],
  ['a refusal without a reason', false, { status: false }, GENERAL],
  ['a broken connection', false, undefined, GENERAL],
  ['an answer that the service is down', false, { status: 500 }, GENERAL],
  ['a refusal, in a list of several choices', true, refusal, GENERAL],
  ['a broken connection, in a list of several choices', true, undefined, GENERAL],
])('what the operator’s options say after %s', async (name, isMultiselect, reply, message) => {
  service.answer('/request', () => reply);
  // The name without its spaces and punctuation becomes the form's id: 'a refusal' gives
  // 'arefusal'.
  await openList(name.replace(/\W/g, ''), { type: 'select-api', isMultiselect, data: { url: '/cidades' } });
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Tentar novamente' })).toBeOnTheScreen();
});

/**
 * The value is the key of the other field, so the filter headers below carry what that field
 * holds, 'SP'.
 */
const condition = { typeCondition: 'component', typeValue: 'string', operator: '==', value: 'uf' } as const;

test("a search within a resource still applies the field's filters", async () => {
  // Only a request with a search header gets a record, so the row on screen must come from the
  // server's search and not from the first load.
  service.answer('/resource/cidades/data', ({ headers }) => ({
    status: true,
    data: headers.search ? [{ code: 1, description: "Mirante d'Oeste" }] : [],
  }));
  const data = { resourceId: 'cidades', filterGroup: [[condition]], filterSubGroup: [[condition]] };
  await openList('busca', { type: 'select-resource', autocomplete: true, data });
  // The curly apostrophe and the space at the end are deliberate: the header must hold a straight
  // apostrophe and no space.
  await fireEvent.changeText(screen.getByLabelText('Pesquisar'), 'd’oeste ');
  await screen.findByText("Mirante d'Oeste");
  expect(service.calls.find(({ headers }) => headers.search)?.headers).toMatchObject({
    search: '{"description":"d\'oeste"}',
    filter_group: '{"grouper":[{"value":"SP","operator":"=="}]}',
    filter_subgroup: '{"subGrouper":[{"value":"SP","operator":"=="}]}',
  });
});

test.each([
  ['select-api', '/request', { url: '/cidades' }],
  ['select-resource', '/resource/vilas/data', { resourceId: 'vilas' }],
])('a search in a %s that gets no answer can be repeated, and says so', async (type, path, data) => {
  const record = { code: 1, description: 'Mirante', value: 1, label: 'Mirante' };
  const properties = { propertyValue: 'value', propertyLabel: 'label' };
  service.answer(path, () => ({ status: true, data: [record] }));
  await openList(`silencio-${type}`, { type, autocomplete: true, data: { ...data, ...properties } });
  await screen.findByText('Mirante');
  // Set after the first load has succeeded, so that only the search fails.
  service.answer(path, () => undefined);
  await fireEvent.changeText(screen.getByLabelText('Pesquisar'), 'mir');
  await screen.findByText(GENERAL);
  // A search without an answer must not look like one without matches.
  expect(screen.queryByText(/Nenhum resultado/)).toBeNull();
  // Has to precede the press, which repeats the request at once.
  service.answer(path, () => ({ status: true, data: [record] }));
  await fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  // This title appears only for search results, so the button repeated the search and not the
  // first load.
  await screen.findByText('1 RESULTADO ENCONTRADO');
});

const found = (description: string) => ({ status: true, data: [{ code: description, description }] });

test('a late answer to an earlier search is dropped', async () => {
  // Stays open until the test resolves it, which fixes the order in which the answers arrive.
  const late = Promise.withResolvers<object>();
  service.answer('/resource/bairros/data', ({ headers }) =>
    headers.search === '{"description":"mir"}' ? late.promise : found('Miramar'),
  );
  await openList('atraso', { type: 'select-resource', autocomplete: true, data: { resourceId: 'bairros' } });
  // Not by `fireEvent`, which would wait for the late answer.
  const { onChangeText } = screen.getByLabelText('Pesquisar').props;
  // Both texts are long enough for the server. The second replaces the first as the last search,
  // so the answer to 'mir' no longer matches when it comes.
  for (const text of ['mir', 'mira']) onChangeText(text);
  await screen.findByText('Miramar');
  late.resolve(found('Mirante'));
  // Without this wait the last check could pass merely because the late answer hadn't been handled
  // yet.
  await untilQuiet();
  expect(screen.getByText('Miramar')).toBeOnTheScreen();
  expect(screen.queryByText('Mirante')).toBeNull();
});

test("after a change of the state, the earlier state's cities don't show, even if they arrive last", async () => {
  const late = Promise.withResolvers<object>();
  // Requests filtered by 'SP' stay unanswered, and those for another state get an answer at once.
  service.answer('/resource/municipios/data', ({ headers }) =>
    String(headers.filter_group).includes('SP') ? late.promise : found('Miramar'),
  );
  const data = { resourceId: 'municipios', filterGroup: [[condition]] };
  await openList('estados', { type: 'select-resource', data });
  // The closed box and the modal share this label. The second match is the modal, which is closed
  // here as by the system's back action.
  await fireEvent(screen.getAllByLabelText('Cidade')[1], 'requestClose');
  await fireEvent.changeText(screen.getByDisplayValue('SP'), 'RJ');
  // Opening the list again loads it with the new state, which makes the first load outdated.
  await fireEvent.press(screen.getByRole('button', { name: 'Cidade' }));
  await screen.findByText('Miramar');
  late.resolve(found('Mirante'));
  await untilQuiet();
  expect(screen.getByText('Miramar')).toBeOnTheScreen();
  expect(screen.queryByText('Mirante')).toBeNull();
});

test("options that don't arrive within five seconds show a message about the connection", async () => {
  // The reply comes after 5.2 seconds, just past the limit, so the message has to come from the
  // limit and not from the reply.
  service.answer('/request', () => new Promise((resolve) => setTimeout(() => resolve(undefined), 5200)));
  await openList('demora', { type: 'select-api', data: { url: '/cidades' } });
  const notice = await screen.findByText('Não foi possível se conectar a internet!');
  expect(notice).toBeOnTheScreen();
});
