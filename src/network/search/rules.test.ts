import type { Beneficiario } from '../../core/member/types';
import { findOnlyPlan, handleLista } from '../medications/plans';
import { formatFiltroPlanos, formatPlanos } from '../plans';
import { formatRegiaoParams, formatRegiaoToBuscaRede } from '../region';
import { addToHistory } from '../state/history';
import { validaPayloadPesquisa } from './checks';

const holder = (nome: string, idPlano?: string | number): Beneficiario => ({
  chaveUnica: nome,
  dadosPessoais: { nome },
  dadosDoPlano: { idPlano },
});
const family = [holder('Maria da Silva Santos', 12), holder('Rui', '10'), holder('Ana  Luz ', 12), holder('Sem Plano')];

test.each([
  [2, { nome: ' ' }, {}, true],
  [2, { nome: '', idTipoPrestador: 'A' }, {}, false],
  [2, { idPlano: '', nome: 'Ana' }, {}, false],
  [1, { idTipoPrestador: 'A' }, {}, true],
  [1, { idTipoPrestador: 'A' }, { especialidadeObrigatorio: 'S' }, false],
  [1, { idEspecialidade: 7 }, {}, true],
  [1, { idEspecialidade: 7 }, { tipoPrestadorObrigatorio: 1 }, false],
  [1, { idTipoPrestador: '' }, { tipoPrestadorObrigatorio: 1 }, true],
  [1, { idTipoPrestador: 'A', idEspecialidade: '' }, { especialidadeObrigatorio: 'S' }, true],
  [1, { idEspecialidade: '', idTipoPrestador: '' }, {}, true],
  [1, { nome: 'Ana' }, {}, false],
  [3, { idEspecialidade: 7, nome: 'Ana' }, {}, false],
])('a search of kind %s with %j under %j may run: %s', (kind, fields, obligations, accepted) => {
  expect(validaPayloadPesquisa(kind, { idPlano: '1', ...fields }, obligations)).toBe(accepted);
});

test.each([
  [[2, 1], 2, [3, 2]],
  [[2, 1], undefined, [3, 2, 1]],
  [[2, 1, 0], 1, [3, 2, 1]],
  [[], 0, []],
])('the history %j with the limit %s becomes %j', (history, limit, after) => {
  expect(addToHistory(history, 3, limit)).toEqual(after);
});

test("the family's plans come first, in the family's order, whether their codes are texts or numbers", () => {
  const rows = [10, '11', '12'].map((codigo_legado, id) => ({ id, codigo_legado }));
  expect(formatPlanos(rows, family, 'Meus', 'Outros')).toEqual([
    {
      titulo: 'Meus',
      data: [
        { ...rows[2], beneficiarios: 'Maria Santos, Ana Luz' },
        { ...rows[0], beneficiarios: 'Rui' },
      ],
    },
    { titulo: 'Outros', data: [rows[1]] },
  ]);
  expect(formatPlanos([rows[1]], family, 'Meus', 'Outros')).toEqual([{ titulo: '', data: [rows[1]] }]);
  expect(formatPlanos(undefined, family)).toEqual([]);
});

test.each([
  [family, {}, { planos: [12, '10'] }],
  [family, { usuarioLogadoVisualizaTodosPlanos: true }, {}],
  [undefined, {}, {}],
  [[], {}, {}],
  [[holder('Sem Plano')], {}, {}],
])('requests are limited to the plans of the family only if the operator wants it (%#)', (people, parametros, sent) => {
  expect(formatFiltroPlanos(people, parametros)).toStrictEqual(sent);
});

test('a place is sent without a radius; only the search also sends the place’s position', () => {
  const position = { lat: '-1.5', lon: '-2.5' };
  const place = { idEstado: 'SC', idCidade: null, bairro: null };
  const both = { ...position, idEstado: 'SC', idCidade: '' };
  expect(formatRegiaoParams(both, 50)).toEqual(place);
  expect(formatRegiaoToBuscaRede(both, 50)).toEqual({ ...position, ...place });
  expect(formatRegiaoParams(position, 0)).toEqual({ ...position, dist: 200 });
});

test('a medication plan lists the people with exactly its id; a visitor sees the plans without people', () => {
  const groups = [{ planos: [{ idPlano: 10 }, { idPlano: '10' }] }];
  const holders = (people?: Beneficiario[]) => handleLista(groups, people)[0].data.map((plan) => plan.beneficiarios);
  expect(holders(family)).toEqual([null, ['Rui']]);
  expect(holders()).toEqual([null, null]);
});

test.each([
  ['a sole beneficiary', [family[0]], [1], 12],
  ['a sole beneficiary without a plan', [family[3]], [1], undefined],
  ['one plan on offer', family, [1], 1],
  ['two plans on offer', undefined, [1, 2], undefined],
])('the automatic medication plan with %s', (_, people, offered, chosen) => {
  expect(findOnlyPlan([{ planos: offered.map((idPlano) => ({ idPlano })) }], people)?.idPlano).toBe(chosen);
});
