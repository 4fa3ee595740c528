import { addDays, formatToApiDateFromDate } from '../core/helpers/dates';
import { groupAtividades } from './activities/sections';
import { formatPayloadFormulario } from './form/payload';
import { convertToNumber, formatGrupos, getMaxValue, getMinValue, isFisishedActivity } from './rules';

test.each([
  ['1,5', 1.5],
  [' 12 ', 12],
  ['', 0],
  [null, 0],
  ['1,5,3', '1,5,3'],
  ['12 kg', '12 kg'],
  [undefined, undefined],
])('%p reads as %p', (value, read) => expect(convertToNumber(value)).toBe(read));

test('a situation that comes as text never counts as finished', () => {
  expect([3, 4, 5, 6, '6', undefined].map(isFisishedActivity)).toEqual([false, true, true, true, false, false]);
});

test('finds the lowest and the highest value of a series', () => {
  const series = [{ y: 3 }, { y: -1 }, { y: 10 }, { y: 9 }];
  expect([getMinValue(series, 'y'), getMaxValue(series, 'y')]).toEqual([-1, 10]);
});

test('each group gets the code of its programme', () => {
  expect(
    formatGrupos([
      { codigo: 8, grupos: null },
      { codigo: 7, grupos: [{ codigo: 1 }, { codigo: 2 }] },
    ]),
  ).toEqual([
    { codigoPrograma: 7, codigo: 1 },
    { codigoPrograma: 7, codigo: 2 },
  ]);
});

const plain = (valor: unknown) => [{ chave: null, valor }];

test.each([
  [
    'numeric keys first, as numbers',
    { obs: 'a', 30: 'b', 12: { value: 4, label: 'Sim' } },
    [
      [12, [{ chave: 4, valor: 'Sim' }]],
      [30, plain('b')],
      ['obs', plain('a')],
    ],
  ],
  ['without empty answers', { a: '', b: null, c: undefined, d: false, e: { value: '' }, f: { value: null } }, []],
  [
    'with a 0 and a tick',
    { dor: 0, aceito: true },
    [
      ['dor', plain(0)],
      ['aceito', plain(true)],
    ],
  ],
  [
    'with a file',
    { 23: [{ nameKey: 'a1', awsFileKey: 'anexos/a1.pdf', url: 'https://arquivos/a1', name: 'Exame.pdf', size: 3 }] },
    [[23, [{ chave: 'anexos/a1.pdf', valor: 'Exame.pdf' }]]],
  ],
  [
    'with lists, even empty ones',
    { a: [{ value: 1, label: 'A' }, { value: 3 }], b: [] },
    [
      ['a', [{ chave: 1, valor: 'A' }, { chave: 3 }]],
      ['b', []],
    ],
  ],
])('answers travel %s', (_, answers, entries) => {
  expect(formatPayloadFormulario(answers).map(({ indicador, respostas }) => [indicador, respostas])).toEqual(entries);
});

test.each([
  [undefined, [[1, 5], [2], [3, 4]]],
  [false, [[1, 5], [2], [3]]],
])('with exibeAtividadesCanceladas %p the sections hold %j', (exibe, ids) => {
  const activity = (codigoAtividade: number, codigo: number, days: number) => ({
    codigoAtividade,
    situacao: { codigo },
    dataSugerida: formatToApiDateFromDate(addDays(Date.now(), days)),
  });
  const list = [activity(1, 0, 0), activity(2, 3, -1), activity(3, 5, -1), activity(4, 6, 2), { codigoAtividade: 5 }];
  expect(groupAtividades(list, exibe).map(({ data }) => data.map((each) => each.codigoAtividade))).toEqual(ids);
});
