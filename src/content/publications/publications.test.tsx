import { screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { getCurrentRoute } from '../../core/navigation/service';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const area = (titulo: string, size: number) => ({
  titulo,
  manuais_revistas: Array.from({ length: size }, (_, id) => ({ id_area_manuais: id, descricao: `${titulo} ${id}` })),
});

test('a publication opens from its area, is registered when viewed, and leads back to the main list', async () => {
  await openFunctionality('18');
  await press('Ver mais 7 publicações');
  await press('Vacinas para toda a vida');
  expect(screen.getByText('4.2MB PDF')).toBeVisible();
  expect(screen.getByText('Revista Maré')).toBeVisible();

  await press('Visualizar', 2);
  await screen.findByText('Vacinas para toda a ...');
  expect(screen.queryByLabelText('Compartilhar')).toBeNull();
  const accesses = () =>
    services.received('registraAcesso').filter(({ body }) => JSON.stringify(body).includes('1809'));
  await waitFor(() =>
    expect(accesses()).toMatchObject([{ body: { negocio: { idRegistro: 1809, idContexto: '18' } } }]),
  );

  await press('Voltar');
  await press('Voltar');
  expect(getCurrentRoute()?.name).toBe('ListaManuaisRevistas');
});

test.each([
  ['the configured limit', undefined, 4],
  ['five without one', {}, 5],
])('a row shows %s, and the tile counts the rest', async (_, parametros, limit) => {
  const rotas = { lista: { urlBase: 'cmsPublicacao', path: '/lista' } };
  if (parametros) services.set('funcionalidade', { body: { idFuncionalidade: '18', rotas, parametros } });
  services.set('cmsPublicacao/lista', { body: { data: [area('A', limit), area('B', limit + 1), { titulo: 'C' }] } });
  await openFunctionality('18');
  await screen.findByText('C (0)');
  expect(screen.getAllByText(/^B \d$/)).toHaveLength(limit);
  expect(screen.getByText(/^Ver mais/)).toHaveTextContent('Ver mais 1 publicações');
});

test('a list that failed can be loaded again, and one without areas shows the empty view', async () => {
  services.set('cmsPublicacao/lista', 'lost');
  await openFunctionality('18');
  await screen.findByText('TENTAR NOVAMENTE');
  services.set('cmsPublicacao/lista', { body: { status: false } });
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Nada por aqui');
});

test('a publication opens after a retry, the next one replaces it, and going back reopens neither', async () => {
  services.set('funcionalidade', 'errorPage', 1);
  await openFunctionality('18', 1822);
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Guia da gestante');
  expect(screen.getByText('Manuais do plano')).toBeVisible();

  await openFunctionality('18', 1824);
  await screen.findByText('Glossário do plano');
  expect(screen.getByText('PDF')).toBeVisible();
  expect(screen.queryByText('-')).toBeNull();

  await press('Voltar');
  await screen.findByText('Revista Maré (11)');
  await press('Voltar');
  expect(screen.queryByText(/Revista Maré|Detalhes da publicação/)).toBeNull();
});

test.each([
  [{ body: { status: false, message: 'Saiu do ar.' } }, 'Saiu do ar.'],
  [{ body: { data: { id_area_manuais: 1821 } } }, 'Não foi possível obter o manual ou revista.'],
  ['errorPage' as const, 'Não foi possível obter o manual ou revista.'],
])('a detail that answers %j says "%s"', async (answer, message) => {
  services.set('cmsPublicacao/detalhe', answer, 1);
  await openFunctionality('18', 1821);
  await screen.findByText(message);
  await press('TENTAR NOVAMENTE');
  await screen.findByText('1,8MB PDF');
});
