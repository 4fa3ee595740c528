import { act, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { leaveFor, press, startAtTen, startOperator } from '../../app/testing';
import { store } from '../../core/store';
import { getConfigDataNoticias } from './selectors';
import './NoticiasStack';

const LIST = 'cms/noticias/lista';

let services: Services;
let earlier = 0;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
});
beforeEach(async () => {
  await drawTabs(services);
  earlier = services.received(LIST).length;
});
afterEach(startAtTen);
afterAll(() => services.close());

const asked = () => services.received(LIST).slice(earlier);
const titles = () => screen.getAllByText(/^Post|^Em destaque/).map(({ children }) => children[0]);
const post = (id: number, destaque?: unknown) => ({ id, titulo: `Post ${id}`, destaque });
const answer = (...data: object[]) => services.set(LIST, { body: { status: true, data } });
const settle = () => waitFor(() => expect(screen.queryByLabelText('Carregando mais notícias')).toBeNull());

/** Reports the end of the list twice in a row, before an answer can arrive. */
function reachEnd() {
  const [list] = screen.container.queryAll(({ props }) => props.onEndReached);
  return act(() => {
    list.props.onEndReached();
    list.props.onEndReached();
  });
}

test('pages load one at a time until there is none, and the first highlighted post goes to the top', async () => {
  answer(post(1), post(2, '1'));
  await openFunctionality('0');
  await screen.findByText('Post 1');
  expect(titles()).toEqual(['Post 1', 'Post 2']);

  for (const page of [[post(3), post(4, 1), post(5, 1)], [post(6, 1)]]) {
    answer(...page);
    await reachEnd();
    await settle();
  }
  services.set(LIST, { status: 404 });
  await reachEnd();
  await settle();
  await reachEnd();
  await settle();
  expect(titles()).toEqual(['Em destaque', ...[4, 1, 2, 3, 5, 6].map((id) => `Post ${id}`)]);
  expect(asked()).toMatchObject(
    [0, 10, 20, 30].map((offset) => ({ body: { negocio: { postTipoId: 1, numItens: 10, offset } } })),
  );
});

test('after a longer absence all pages that are shown load again in one call, and the list stays meanwhile', async () => {
  answer(post(1), post(2));
  await openFunctionality('0');
  await screen.findByText('Post 1');
  answer(post(3));
  await reachEnd();
  await screen.findByText('Post 3');
  answer(post(4, 1), post(1), post(3));
  await leaveFor(120);
  expect(titles()).toEqual(['Post 1', 'Post 2', 'Post 3']);
  await screen.findByText('Post 4');
  expect(titles()).toEqual(['Em destaque', 'Post 4', 'Post 1', 'Post 3']);
  expect(asked().at(-1)).toMatchObject({ body: { negocio: { numItens: 20, offset: 0 } } });

  // Fewer posts than were asked for are not the end.
  answer(post(3), post(5));
  await reachEnd();
  await screen.findByText('Post 5');
  expect(titles()).toEqual(['Em destaque', 'Post 4', 'Post 1', 'Post 3', 'Post 5']);
  expect(asked().at(-1)).toMatchObject({ body: { negocio: { numItens: 10, offset: 3 } } });
});

test('a server that sends one post at a time is asked for all that are shown', async () => {
  const answers = [post(3), post(1), post(2)];
  answer(post(1));
  await openFunctionality('0');
  await screen.findByText('Post 1');
  answer(post(2));
  await reachEnd();
  await screen.findByText('Post 2');

  const earlier = asked().length;
  services.set(LIST, { rewrite: () => ({ data: answers.splice(0, 1) }) });
  await leaveFor(120);
  await screen.findByText('Post 3');
  expect(titles()).toEqual(['Post 3', 'Post 1']);
  const offsets = asked().slice(earlier);
  expect(offsets).toMatchObject([0, 1].map((offset) => ({ body: { negocio: { offset } } })));
});

test('the list says that it is being renewed until a server has said something, if only a refusal', async () => {
  answer(post(1));
  await openFunctionality('0');
  await screen.findByText('Post 1');
  services.set(LIST, { body: { status: false } }, 1);
  await leaveFor(120);
  await screen.findByText('Atualizando...');
  services.set(LIST, { status: 403 });
  await waitFor(() => expect(screen.queryByText('Atualizando...')).toBeNull(), { timeout: 10_000 });
  expect(titles()).toEqual(['Post 1']);
  // An empty answer does say something.
  services.set(LIST, { body: {} });
  await leaveFor(120);
  await screen.findByText('Nenhuma notícia');
}, 20_000);

test.each([
  ['a lost call', 'lost'],
  ['a body that says no', { body: { status: false, data: [] } }],
] as const)('after %s the earlier posts stay, and a retry below them loads the next', async (_, failure) => {
  await openFunctionality('0');
  await screen.findByText(/^Vacinação/);
  services.set(LIST, failure, 1);
  await reachEnd();
  await screen.findByText('TENTAR NOVAMENTE');
  expect(screen.getByText(/^Vacinação/)).toBeOnTheScreen();
  await reachEnd();
  expect(asked()).toHaveLength(2);
  await press('TENTAR NOVAMENTE');
  await screen.findByText(/^Cinco trocas/);
  expect(screen.getByText(/^Vacinação/)).toBeOnTheScreen();
  expect(screen.getByText(/^Caminhada da Orla/)).toBeOnTheScreen();
});

test('without news the configured empty view shows, and closing the list drops its configuration', async () => {
  answer();
  await openFunctionality('0');
  await screen.findByText('Nenhuma notícia');
  await press('Voltar');
  expect(getConfigDataNoticias(store.getState())).toEqual({});
});

test('a card shows its format, day and categories', async () => {
  const card = { formato: 3, data_publicacao: '2024-03-05 00:30:00', categorias_nomes: ['Sono', 'Família'] };
  answer({ ...post(1), ...card }, { ...post(2), formato: 1, data_publicacao: null, categorias_nomes: null });
  await openFunctionality('0');
  expect(await screen.findByRole('button', { name: /Post 1/ })).toHaveTextContent('Post 1Audio05/03/2024Sono Família');
  expect(screen.getByRole('button', { name: /Post 2/ })).toHaveTextContent('Post 2');
});
