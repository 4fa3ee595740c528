import type { Ocorrencia } from '../../requests/types';
import type { FiltroComponent } from '../../ui/filters/records';
import { updateFiltroComponent } from '../../ui/filters/selection';
import type { RegistroReembolso } from '../refunds/types';
import { applyFiltros, createFiltros, toLinhas } from './historyFilters';
import { isOcorrencia, mergeByContrato, ordenaPorData } from './model';

type Item = RegistroReembolso | Ocorrencia;

const dateOf = ({ dataSolicitacao }: RegistroReembolso) => dataSolicitacao;
const refund = (idReembolso: string, dataSolicitacao?: string, more?: object): Item => ({
  idReembolso,
  dataSolicitacao,
  ...more,
});
const request = (id_ocorrencia: string, hour: number, minute: number, more?: object): Item => ({
  id_ocorrencia,
  data_registro: new Date(2024, 2, 10, hour, minute).getTime(),
  ...more,
});
const ids = (items: Item[]) => items.map((item) => (isOcorrencia(item) ? item.id_ocorrencia : item.idReembolso)).join();

test('requests join the other records of their contract; a contract that has only requests comes last', () => {
  const section = (contrato: string | null, ...data: number[]) => ({ contrato, data });
  expect(
    mergeByContrato([section('A', 1), section(null, 2)], [section('B', 3), section('A', 4), section(null, 5)]),
  ).toEqual([section('A', 1, 4), section(null, 2, 5), section('B', 3)]);
});

test('both kinds are ordered by local time; ties keep their order, and records without a date go last', () => {
  const items = [
    refund('none'),
    refund('midnight', '2024-03-10'),
    refund('damaged', '10/2024'),
    refund('morning', '2024-03-10 09:30:15'),
    refund('next day', '2024-03-11'),
    request('undated', 0, 0, { data_registro: null }),
    request('first', 9, 30),
    request('second', 9, 30),
    request('late', 23, 30),
  ];
  expect(ids(ordenaPorData(items, dateOf))).toBe('next day,late,morning,first,second,midnight,none,damaged,undated');
});

describe('the filters of a history', () => {
  const pago = { situacao: { descricao: 'Pago' }, chaveUnica: 'ana' };
  const linhas = toLinhas<RegistroReembolso>(
    [
      {
        contrato: 'X',
        data: [
          request('a', 12, 0, { assunto: 'exame', status_label: 'Pago', identificador_beneficiario: 'ana' }),
          refund('b', '2024-03-01 08:00:00', { ...pago, descricaoTipoServico: 'Vacina' }),
          refund('c'),
        ],
      },
      {
        contrato: 'Y',
        data: [refund('d', '2024-04-01', pago), request('e', 8, 0, { numero_contrato_solicitacao: 'X' })],
      },
      { contrato: null, data: [refund('f')] },
    ],
    { dateOf, subjectOf: ({ descricaoTipoServico }) => descricaoTipoServico },
  );

  test.each<[string, FiltroComponent['selecionado'], string]>([
    ['1', { valor: 3 }, 'd,a,e,b,c,f'],
    ['1', { valor: 6 }, 'b,e,a,d,c,f'],
    ['1', { valor: 5 }, 'b,a,c,d,e,f'],
    ['3', [{ valor: 'Pago' }], 'a,b,d'],
    ['4', [{ valor: 'Vacina' }], 'b'],
    ['6', [{ contrato: 'X' }], 'a,b,c,e'],
    ['6', [{ contrato: null }], 'f'],
    ['6', [{ contrato: 'X' }, { id: 'ana-X', chaveUnica: 'ana' }], 'a,b'],
  ])('%s with %j leaves %s', (id, selecionado, expected) => {
    const filtros = updateFiltroComponent(id, selecionado, createFiltros(linhas, {}));
    expect(ids(applyFiltros(linhas, filtros).map(({ registro }) => registro))).toBe(expected);
  });
});
