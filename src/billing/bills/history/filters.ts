import type { Talvez } from '../../../core/types';
import { getOptionsFromLista } from '../../../ui/filters/options';
import { orderFiltros, orderFiltrosDesc } from '../../../ui/filters/ordering';
import type { FiltroComponent, OpcaoFiltro } from '../../../ui/filters/records';
import { filterCheckbox } from '../../../ui/filters/selection';
import type { SectionByContrato } from '../../../ui/lists';
import type { Debito } from '../types';

type Registro = Debito & { numeroContrato: string | null };

/** The bills' own orders: the same numbers mean other ones in the kit. */
const ordens = [
  { valor: 1, descricao: 'Proximos vencimentos primeiro', sort: orderFiltros, campo: 'dataVencimento', tipo: 'Data' },
  { valor: 2, descricao: 'Maior valor primeiro', sort: orderFiltrosDesc, campo: 'valor', tipo: 'Number' },
  { valor: 3, descricao: 'Assunto', sort: orderFiltros, campo: 'descricao', tipo: 'String' },
  { valor: 4, descricao: 'Situação', sort: orderFiltros, campo: 'situacao.id', tipo: 'String' },
];

/** What each filter compares, by its id. */
const campos: Record<string, string> = { 3: 'situacao.id', 4: 'descricao', 5: 'numeroContrato' };

export const toRegistros = (lista: readonly SectionByContrato<Debito>[]): Registro[] =>
  lista.flatMap(({ contrato, data }) => data.map((debito) => ({ ...debito, numeroContrato: contrato })));

const checkbox = (id: string, titulo: string, opcoes: OpcaoFiltro[]): FiltroComponent => ({
  id,
  titulo,
  tipo: 'checkbox',
  acessoRapido: true,
  padrao: [],
  // A bill without the field would give a choice without a name.
  opcoes: opcoes.filter(({ valor }) => valor),
  selecionado: [],
});

export const createFiltros = (
  registros: readonly Registro[],
  textoVinculo: string,
  contrato?: Talvez<string>,
): FiltroComponent[] => [
  {
    id: '1',
    titulo: 'Ordenar por',
    tipo: 'radio',
    acessoRapido: true,
    opcoes: ordens.map(({ valor, descricao }) => ({ valor, descricao })),
  },
  checkbox('3', 'Situação', getOptionsFromLista(registros, 'situacao.id', 'situacao.descricao', 'situacao.cor')),
  checkbox('4', 'Assunto', getOptionsFromLista(registros, 'descricao', 'descricao')),
  {
    id: '5',
    titulo: textoVinculo,
    tipo: 'contrato',
    acessoRapido: false,
    selecionado: contrato ? [{ valor: contrato, id: contrato }] : [],
  },
];

function applyFiltro(registros: Registro[], filtro: FiltroComponent): Registro[] {
  if (filtro.tipo === 'radio') {
    const ordem = ordens.find(({ valor }) => valor === filtro.selecionado?.valor);
    return ordem ? ordem.sort(registros, ordem.campo, ordem.tipo) : registros;
  }
  if (filtro.tipo !== 'checkbox' && filtro.tipo !== 'contrato') return registros;
  return filtro.selecionado?.length ? filterCheckbox(registros, filtro.selecionado, campos[filtro.id]) : registros;
}

export const applyFiltros = (registros: Registro[], filtros: readonly FiltroComponent[]) =>
  filtros.reduce(applyFiltro, registros);
