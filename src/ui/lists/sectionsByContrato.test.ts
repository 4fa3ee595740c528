import { isEmptySectionList, mapSectionListByContrato, showLimitedSectionList } from './sectionsByContrato';

const contratos = [
  { numeroContrato: 'A', descricaoContrato: 'Mar Aberto', tipoRelacionamento: { descricao: 'Titular' } },
  { numeroContrato: '123', descricaoContrato: 'Enseada' },
];
const vazio = { plano: 'Enseada', tipoRelacionamento: undefined, contrato: '123', data: [] };
const daMarAberto = { plano: 'Mar Aberto', tipoRelacionamento: 'Titular', contrato: 'A', data: ['r1'] };
const semContrato = {
  plano: 'Sem contrato',
  tipoRelacionamento: '',
  contrato: null,
  semContrato: 'Solicitações sem nenhum contrato vinculado',
  data: ['r2'],
};
const respostas = [
  { numeroContrato: null, ocorrencias: ['r2'] },
  { numeroContrato: 'A', ocorrencias: ['r1'] },
  { numeroContrato: 'C', ocorrencias: ['de outra pessoa'] },
  { numeroContrato: 123, ocorrencias: ['número em vez de texto'] },
];

test.each([
  ['every contract of the member, then what has none', undefined, [daMarAberto, vazio, semContrato]],
  ['without empty ones', false, [daMarAberto, semContrato]],
  ['a null of the configuration hides them too', null, [daMarAberto, semContrato]],
])('sections: %s', (_, exibeVazios, expected) => {
  expect(mapSectionListByContrato(contratos, respostas, 'ocorrencias', exibeVazios)).toEqual(expected);
  const [{ ocorrencias }, ...others] = respostas;
  expect(mapSectionListByContrato(contratos, [...others, { ocorrencias }], 'ocorrencias', exibeVazios)).toEqual(
    expected,
  );
});

test('without an answer the sections are empty; long sections are cut to two records or the given number', () => {
  const empty = mapSectionListByContrato(contratos, undefined, 'ocorrencias');
  expect(empty.map(({ data }) => data)).toEqual([[], []]);
  expect(mapSectionListByContrato(contratos, JSON.parse('""'), 'ocorrencias')).toEqual(empty);
  expect(isEmptySectionList(empty)).toBe(true);
  const long = [{ contrato: 'A', data: [1, 2, 3, 4] }];
  expect(isEmptySectionList(long)).toBe(false);
  expect(showLimitedSectionList(long)).toEqual([{ contrato: 'A', data: [1, 2] }]);
  expect(showLimitedSectionList(long, 9)).toEqual(long);
});
