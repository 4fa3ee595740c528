import { updateFiltroComponent } from '../../../ui/filters/selection';
import { applyFiltros, createFiltros, toRegistros } from './filters';

const bill = (idTitulo: string, descricao: string, id: string, dataVencimento: string, valor: number | string) => ({
  idTitulo,
  codigoTitulo: idTitulo,
  descricao,
  situacao: { id, descricao: `${id} de ${idTitulo}` },
  dataVencimento,
  valor,
  numeroContrato: 'do servidor',
});

const registros = toRegistros([
  { contrato: '10', data: [bill('a', 'Taxa', 'P', '2024-01-10', 9), bill('b', 'ajuste', 'B', '2024-03-01', '80.5')] },
  { contrato: '11', data: [bill('c', 'Taxa', 'A', '2023-12-31', 100)] },
  { contrato: null, data: [bill('d', 'Curso', 'P', '2024-02-29', 10), { idTitulo: 'e', codigoTitulo: 'e' }] },
]);

const any = (...valores: string[]) => valores.map((valor) => ({ valor }));

test.each([
  ['nothing', undefined, {}, 'abcde'],
  ['the section without a contract', null, {}, 'de'],
  ['the contract of the opening', '10', {}, 'ab'],
  ['every contract', undefined, { 5: any('10', '11') }, 'abc'],
  ['the due date', undefined, { 1: { valor: 1 } }, 'bdace'],
  ['the amount', undefined, { 1: { valor: 2 } }, 'cbdae'],
  ['the subject', undefined, { 1: { valor: 3 } }, 'dacbe'],
  ['the situation', undefined, { 1: { valor: 4 } }, 'ecbad'],
  ['two situations, a subject and an order', undefined, { 1: { valor: 2 }, 3: any('A', 'P'), 4: any('Taxa') }, 'ca'],
])('the history by %s', (_, contrato, choices, expected) => {
  const filtros = Object.entries(choices).reduce(
    (all, [id, choice]) => updateFiltroComponent(id, choice, all),
    createFiltros(registros, 'Plano', contrato),
  );
  expect(
    applyFiltros(registros, filtros)
      .map(({ idTitulo }) => idTitulo)
      .join(''),
  ).toBe(expected);
});

test('each situation and subject is offered once, spelled as in the first bill that has it', () => {
  const [, situacoes, assuntos] = createFiltros(registros, 'Plano').map(({ opcoes }) =>
    opcoes?.map(({ descricao }) => descricao),
  );
  expect([situacoes, assuntos]).toEqual([
    ['P de a', 'B de b', 'A de c'],
    ['Taxa', 'ajuste', 'Curso'],
  ]);
});
