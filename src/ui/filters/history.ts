import type { Talvez } from '../../core/types';
import { getOptionsFromLista } from './options';
import { orderFiltros, orderFiltrosDesc } from './ordering';
import { EnumOrdenacaoFiltroComponent, type FiltroComponent, type OpcaoFiltro } from './records';
import { filterBeneficiario, filterCheckbox } from './selection';

/** A choice under "Ordenar por", with how it sorts. */
export interface Ordem {
  opcao: OpcaoFiltro;
  sort: typeof orderFiltros;
  campo: string;
  tipo: string;
}

/** How a history's filters sort and narrow its records. */
interface Regras {
  ordens: readonly Ordem[];
  /** What each list of choices compares, by its id. */
  campos: Record<string, string>;
  /** The fields with a record's person and contract, if they differ from those of a request. */
  familia?: { beneficiario: string; contrato: string };
}

const { maisNovos, assunto, maisAntigas } = EnumOrdenacaoFiltroComponent;

/** For requests, and for records in the same list. */
export const regrasSolicitacao: Regras = {
  ordens: [
    { opcao: maisNovos, sort: orderFiltros, campo: 'data_registro', tipo: 'Data' },
    { opcao: assunto, sort: orderFiltros, campo: 'assunto', tipo: 'String' },
    { opcao: maisAntigas, sort: orderFiltrosDesc, campo: 'data_registro', tipo: 'Data' },
  ],
  campos: { 3: 'status_label', 4: 'assunto' },
};

export const filtroOrdem = (ordens: readonly Ordem[]): FiltroComponent => ({
  id: '1',
  titulo: 'Ordenar por',
  tipo: 'radio',
  acessoRapido: true,
  padrao: null,
  opcoes: ordens.map(({ opcao }) => opcao),
  selecionado: null,
});

export const filtroOpcoes = (id: string, titulo: string, opcoes: OpcaoFiltro[]): FiltroComponent => ({
  id,
  titulo,
  tipo: 'checkbox',
  acessoRapido: true,
  padrao: [],
  // A record without the field gives an option without a name.
  opcoes: opcoes.filter(({ valor }) => valor),
  selecionado: [],
});

/** The lists of choices that `regrasSolicitacao` compares. */
export const filtrosSolicitacao = (registros: readonly unknown[]) => [
  filtroOpcoes('3', 'Situação', getOptionsFromLista(registros, 'status_label', 'status_label', 'status_cor')),
  filtroOpcoes('4', 'Assunto', getOptionsFromLista(registros, 'assunto', 'assunto')),
];

/** Without `contrato` nothing is chosen. Null stands for the records that have no contract. */
export const filtroGrupoFamiliar = (id: string, contrato: Talvez<string>): FiltroComponent => ({
  id,
  titulo: 'Grupo familiar',
  tipo: 'beneficiario',
  acessoRapido: false,
  selecionado: contrato === undefined ? [] : [{ contrato }],
});

function applyFiltro<Item extends object>(lista: Item[], filtro: FiltroComponent, { ordens, campos, familia }: Regras) {
  if (filtro.tipo === 'radio') {
    const ordem = ordens.find(({ opcao }) => opcao.valor === filtro.selecionado?.valor);
    return ordem ? ordem.sort(lista, ordem.campo, ordem.tipo) : lista;
  }
  if (filtro.tipo === 'periodo' || !filtro.selecionado?.length) return lista;
  return filtro.tipo === 'beneficiario'
    ? filterBeneficiario(lista, filtro.selecionado, familia?.beneficiario, familia?.contrato)
    : filterCheckbox(lista, filtro.selecionado, campos[filtro.id]);
}

/** Makes the function that sorts and narrows a history's records. Periods are up to the server. */
export const applyFiltrosBy =
  (regras: Regras) =>
  <Item extends object>(lista: Item[], filtros: readonly FiltroComponent[]) =>
    filtros.reduce((restantes, filtro) => applyFiltro(restantes, filtro, regras), lista);
