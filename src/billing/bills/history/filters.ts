import type { Talvez } from '../../../core/types';
import { applyFiltrosBy, filtroOpcoes, filtroOrdem, type Ordem } from '../../../ui/filters/history';
import { orderFiltros, orderFiltrosDesc } from '../../../ui/filters/ordering';
import type { FiltroComponent } from '../../../ui/filters/records';
import type { SectionByContrato } from '../../../ui/lists';
import type { Debito } from '../types';

type Registro = Debito & { numeroContrato: string | null };

/** Orders for bills. The kit uses the same numbers for other orders. */
const ordens: Ordem[] = [
  {
    opcao: { valor: 1, descricao: 'Proximos vencimentos primeiro' },
    sort: orderFiltros,
    campo: 'dataVencimento',
    tipo: 'Data',
  },
  { opcao: { valor: 2, descricao: 'Maior valor primeiro' }, sort: orderFiltrosDesc, campo: 'valor', tipo: 'Number' },
  { opcao: { valor: 3, descricao: 'Assunto' }, sort: orderFiltros, campo: 'descricao', tipo: 'String' },
  { opcao: { valor: 4, descricao: 'Situação' }, sort: orderFiltros, campo: 'situacao.id', tipo: 'String' },
];

export const toRegistros = (lista: readonly SectionByContrato<Debito>[]): Registro[] =>
  lista.flatMap(({ contrato, data }) => data.map((debito) => ({ ...debito, numeroContrato: contrato })));

export const createFiltros = (
  registros: readonly Registro[],
  textoVinculo: string,
  contrato?: Talvez<string>,
): FiltroComponent[] => [
  filtroOrdem(ordens),
  filtroOpcoes('3', 'Situação', registros, {
    campo: 'situacao.id',
    descricao: 'situacao.descricao',
    cor: 'situacao.cor',
  }),
  filtroOpcoes('4', 'Assunto', registros, { campo: 'descricao' }),
  {
    id: '5',
    titulo: textoVinculo,
    tipo: 'contrato',
    campo: 'numeroContrato',
    acessoRapido: false,
    selecionado: contrato === undefined ? [] : [{ valor: contrato, id: contrato }],
  },
];

export const applyFiltros = applyFiltrosBy({ ordens });
