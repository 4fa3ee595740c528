/*
 * Checks the filters of requests from their creation to the filtered result. Four small records go
 * through createFiltros, the choices of a case are put in one after another by
 * updateFiltroComponent, and applyFiltros must return the expected ids in order.
 */
import type { SelecaoFiltro } from '../../ui/filters/records';
import { updateFiltroComponent } from '../../ui/filters/selection';
import type { Ocorrencia } from '../types';
import { applyFiltros, createFiltros } from './filters';

const rows: [number, string | null, string, number | null, string, string | null][] = [
  [1, 'perda', 'Aberta', 200, 'ana', 'A'],
  [2, 'Roubo', 'Negada', 300, 'rui', 'A'],
  [3, 'perda', 'Negada', 100, 'ana', 'B'],
  [4, null, 'Concluída', null, 'ana', null],
];

/**
 * The colour ends in the record's id, so an expected colour tells which record it came from.
 */
const registros: Ocorrencia[] = rows.map(([id, assunto, status, data, pessoa, contrato]) => ({
  id_ocorrencia: id,
  assunto,
  status_label: status,
  status_cor: `#00000${id}`,
  data_registro: data,
  identificador_beneficiario: pessoa,
  numero_contrato_solicitacao: contrato,
}));

/**
 * The id joins person and contract: with rui-A and ana-B ticked, record 1 stays out although ana
 * is its person, because its contract is A.
 */
const person = (chaveUnica: string, contrato: string) => ({ chaveUnica, id: `${chaveUnica}-${contrato}` });

// The keys of the choices are filter ids: 1 order, 3 status, 4 subject, 5 people. Record 4 has
// neither date nor subject and comes last in every order.
test.each<[string, string | null | undefined, Record<string, SelecaoFiltro>, number[]]>([
  ['every contract', undefined, {}, [1, 2, 3, 4]],
  ['the section without a contract', null, {}, [4]],
  ['one contract', 'A', {}, [1, 2]],
  ['newest first', undefined, { 1: { valor: 3 } }, [2, 1, 3, 4]],
  ['oldest first', undefined, { 1: { valor: 6 } }, [3, 1, 2, 4]],
  ['by subject, capitals first', undefined, { 1: { valor: 5 } }, [2, 1, 3, 4]],
  ['either status', undefined, { 3: [{ valor: 'Aberta' }, { valor: 'Concluída' }] }, [1, 4]],
  ['status and subject', undefined, { 3: [{ valor: 'Negada' }], 4: [{ valor: 'perda' }] }, [3]],
  ['people of two contracts', undefined, { 5: [person('rui', 'A'), person('ana', 'B')] }, [2, 3]],
])('%s', (_name, contrato, choices, expected) => {
  const filtros = Object.entries(choices).reduce(
    (list, [id, choice]) => updateFiltroComponent(id, choice, list),
    createFiltros(registros, contrato),
  );
  expect(applyFiltros(registros, filtros).map(({ id_ocorrencia }) => id_ocorrencia)).toEqual(expected);
});

test('each status is offered once, in the colour of its first request; subjects without a name are left out', () => {
  const [, situacao, assunto] = createFiltros(registros);
  // Records 2 and 3 are both 'Negada', so #000003 is missing.
  expect(situacao.opcoes?.map(({ cor }) => cor)).toEqual(['#000001', '#000002', '#000004']);
  expect(assunto.opcoes?.map(({ descricao }) => descricao)).toEqual(['perda', 'Roubo']);
});
