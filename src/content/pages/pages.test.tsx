import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { renderizadorFuncionalidade } from '../../core/functionalities/open';
import { store } from '../../core/store';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const list = 'cms/posts/lista';
const isConfigured = () => Boolean(store.getState().configFuncionalidade502?.data?.idFuncionalidade);

test('each level loads once, and the configuration is cleared only when the first level closes', async () => {
  await openFunctionality('502');
  await press('Clube de descontos', 2);
  await press('Academias e esportes');
  await fireEvent.press(await screen.findByText(/^Academia Onda Firme/));
  await screen.findByText('Como usar');
  for (let level = 0; level < 3; level++) await press('Voltar');

  expect(screen.getByText('Assistência em viagem')).toBeVisible();
  expect(services.received(list).map(({ body }) => body)).toMatchObject(
    [20, 21, 211].map((postTipoId) => ({ negocio: { postTipoId, numItens: 30, offset: 0 } })),
  );
  expect(isConfigured()).toBe(true);
  await press('Voltar');
  expect(isConfigured()).toBe(false);
});

const post_tipo = [{ id_cms_post_tipo: 1, nome: 'Um tipo', chave: 'um' }];

test.each([
  [{ body: { data: { post_tipo, publicacoes: [{ id: 1, titulo: 'Um texto' }] } } }, 'Um texto'],
  [{ body: { data: { post_tipo, publicacoes: [] } } }, 'Nenhum benefício por aqui'],
  [{ body: {} }, 'Nenhum benefício por aqui'],
  [{ status: 503, body: { message: 'Volte mais tarde.' } }, 'Os benefícios não carregaram'],
])('the answer %j shows "%s"', async (answer, text) => {
  services.set(list, answer);
  await openFunctionality('502');
  await screen.findByText(text);
});

test('information has its own content and texts, and can be opened at a given type', async () => {
  await openFunctionality('504');
  await press('Avisos legais');
  await screen.findByText('Nada publicado ainda');
  await act(() => void renderizadorFuncionalidade('504', { postTipoId: 42 }));
  await screen.findByText(/^Exames de sangue/);
  await openFunctionality('504', 401);
  await screen.findByText(/^É o tempo de espera/);
  await openFunctionality('504');
  await screen.findByText('Entenda o seu plano');
});
