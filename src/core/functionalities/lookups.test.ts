import { acessoScreens, EnumAcessoScreens } from './accessScreens';
import { findFunctionalityById, findNavigationData, getConfigNavegacao, isValidFunc } from './lookups';
import { getConfigFuncionalidade } from './routeParams';
import { funcionalidadesNavegacao } from './table';

test.each([
  ['14', 'Boleto', '14'],
  [' 14', 'Boleto', '14'],
  [14, 'Boleto', '14'],
  [9500, 'FuncionalidadeEspecifica-9500', '9000'],
  ['9999', 'FuncionalidadeEspecifica-9999', '9000'],
  ['10000', undefined, undefined],
  ['56', undefined, undefined],
  [undefined, undefined, undefined],
])('id %p opens %s', (asked, name, id) => {
  expect(getConfigNavegacao(asked)).toEqual(name ? expect.objectContaining({ name, id }) : {});
});

test("changing an entry that was found doesn't change the table", () => {
  const entry = findNavigationData(acessoScreens, EnumAcessoScreens.login);
  entry.name = 'Outra';
  expect(findNavigationData(acessoScreens, 1).name).toBe('Login');
});

test.each(['id', 'name'] as const)('no two entries of the table share their %s', (field) => {
  const values = funcionalidadesNavegacao.map((entry) => entry[field]);
  expect(values).toEqual([...new Set(values)]);
});

test('only known ids have a route', () => {
  expect(['2', '9001', '48', 'abc'].map(isValidFunc)).toEqual([true, true, false, false]);
});

test('an entry of the configuration is also found in groups, and after an entry whose id is no number', () => {
  const boletos = { id: '14', nome: 'Boletos' };
  const grupo = { id: '200', tipo: 'grupo', funcionalidades: [{ id: 'x' }, boletos] };
  const lista = [grupo, { id: '10' }, { id: 'abc' }, { id: '11' }];
  const asked = [14, '200', '10', '11', 'abc'];
  expect(asked.map((id) => findFunctionalityById(lista, id))).toEqual([boletos, grupo, lista[1], lista[3], undefined]);
});

test('a placeholder page finds its functionality in its properties and in its parameters', () => {
  const alarme = { id: '7', nome: 'Alarme' };
  const places = [alarme, { route: { params: alarme } }, { route: { params: { route: { params: alarme } } } }];
  expect(places.map((props) => getConfigFuncionalidade(props).nome)).toEqual(Array(3).fill('Alarme'));
  expect(getConfigFuncionalidade({ route: { params: { idFuncionalidade: '7' } } })).toEqual({});
});
