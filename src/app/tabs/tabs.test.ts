/*
 * Checks, without drawing anything, how the operator's configuration turns into tabs and into the
 * routes of the services tab.
 */
import type { Funcionalidade } from '../../core/types';
import { setFuncFromConfig } from './ServicoStackScreen';
import { getTabRecords } from './tabRecords';

const tabBar: Funcionalidade[] = [
  { id: '1', nome: 'Avisos', loginObrigatorio: true },
  { id: '47777', nome: 'Serviços' },
  { id: '14', nome: 'Boletos', escondeParaVisitante: true },
  { id: '9005', nome: 'Clube' },
  { id: '9005', nome: 'Clube outra vez' },
  { id: '48', nome: 'Sem tela' },
];

// For a visitor, 1 becomes a login tab named from `Avisos`, and 14 is hidden. The second 9005 is
// dropped because its route name is taken, and 48 because it has no screen.
test.each([
  ['a visitor', {}, ['AvisosLoginObrigatorio', 'Servicos', 'FuncionalidadeEspecifica-9005']],
  ['a member', { token: 't' }, ['InBox', 'Servicos', 'Boleto', 'FuncionalidadeEspecifica-9005']],
])('the tabs of %s', (_, user, names) => {
  expect(getTabRecords(tabBar, user).map(({ name }) => name)).toEqual(names);
});

test('a tab whose name is missing has its label, and never the name of its route', () => {
  const unnamed = JSON.parse('[{"id":"47777","nome":null,"label":"Serviços"},{"id":"47888","nome":null}]');
  expect(getTabRecords(unnamed, { token: 't' }).map(({ tabName }) => tabName)).toEqual(['Serviços', '']);
});

test('a visitor has each tab that needs a login, also if several have no name', () => {
  const unnamed = [
    { id: '1', loginObrigatorio: true },
    { id: '14', loginObrigatorio: true },
  ];
  // Without a name the id takes its place, giving `1LoginObrigatorio` and `14LoginObrigatorio`.
  // With equal names the second tab would be dropped as a repetition.
  expect(getTabRecords(unnamed, {}).map(({ id }) => id)).toEqual(['1', '14']);
});

test('the services tab has a route for everything on the dashboard, including what is in groups', () => {
  const funcionalidades = [{ id: '14', label: 'Seus boletos' }, { id: '20' }, { id: '48' }];
  const routes = setFuncFromConfig([{ id: '200', tipo: 'grupo', funcionalidades }, { id: '11' }]);
  // The group gives no route of its own, only its contents in their order; 48 has no screen and is
  // left out.
  expect(routes.map(({ name }) => name)).toEqual(['Boleto', 'Declaracoes', 'Coparticipacao']);
  expect(routes[0]?.options).toEqual({ title: 'Seus boletos', headerShown: false });
  expect(setFuncFromConfig(null)).toEqual([]);
});
