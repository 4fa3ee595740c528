import type { Talvez } from '../../core/types';
import { getOptionsFromLista, removeDuplicatedObjecs } from './options';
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

/** The rules by which a history's filters sort and select its records. */
interface Regras {
  ordens: readonly Ordem[];
  /** The fields for a record's person and contract, if their names differ from those in requests. */
  familia?: { beneficiario: string; contrato: string };
}

const { maisNovos, assunto, maisAntigas } = EnumOrdenacaoFiltroComponent;

/** The rules for requests, and for other records with the same fields. */
export const regrasSolicitacao: Regras = {
  ordens: [
    { opcao: maisNovos, sort: orderFiltros, campo: 'data_registro', tipo: 'Data' },
    { opcao: assunto, sort: orderFiltros, campo: 'assunto', tipo: 'String' },
    { opcao: maisAntigas, sort: orderFiltrosDesc, campo: 'data_registro', tipo: 'Data' },
  ],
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

/** Paths to the values of a record: the one that is compared, and the name and colour under which it is on offer. */
interface Campos {
  campo: string;
  descricao?: string;
  cor?: string;
}

/** Offers the different values that the records have in a field. */
export const filtroOpcoes = (
  id: string,
  titulo: string,
  registros: readonly unknown[],
  { campo, descricao = campo, cor }: Campos,
): FiltroComponent => ({
  id,
  titulo,
  tipo: 'checkbox',
  campo,
  acessoRapido: true,
  padrao: [],
  // Leaves out the option without a name, which comes from records without this field.
  opcoes: getOptionsFromLista(registros, campo, descricao, cor).filter(({ valor }) => valor),
  selecionado: [],
});

/** The filters with options for requests, and for other records with the same fields. */
export const filtrosSolicitacao = (registros: readonly unknown[]) => [
  filtroOpcoes('3', 'Situação', registros, { campo: 'status_label', cor: 'status_cor' }),
  filtroOpcoes('4', 'Assunto', registros, { campo: 'assunto' }),
];

/** Takes the options anew from filters that were made of other records. What is chosen stays on offer. */
export const renewOpcoes = (filtros: readonly FiltroComponent[], novos: readonly FiltroComponent[]) =>
  filtros.map((filtro) => {
    if (filtro.tipo !== 'checkbox') return filtro;
    const opcoes = novos.find(({ id }) => id === filtro.id)?.opcoes ?? [];
    return { ...filtro, opcoes: removeDuplicatedObjecs([...opcoes, ...(filtro.selecionado ?? [])], 'valor') };
  });

/** Starts with `contrato` as its choice. Null chooses the records without a contract; undefined chooses nothing. */
export const filtroGrupoFamiliar = (id: string, contrato: Talvez<string>): FiltroComponent => ({
  id,
  titulo: 'Grupo familiar',
  tipo: 'beneficiario',
  acessoRapido: false,
  selecionado: contrato === undefined ? [] : [{ contrato }],
});

function applyFiltro<Item extends object>(lista: Item[], filtro: FiltroComponent, { ordens, familia }: Regras) {
  if (filtro.tipo === 'radio') {
    const ordem = ordens.find(({ opcao }) => opcao.valor === filtro.selecionado?.valor);
    return ordem ? ordem.sort(lista, ordem.campo, ordem.tipo) : lista;
  }
  if (filtro.tipo === 'periodo' || !filtro.selecionado?.length) return lista;
  if (filtro.tipo === 'beneficiario') {
    return filterBeneficiario(lista, filtro.selecionado, familia?.beneficiario, familia?.contrato);
  }
  return filtro.campo ? filterCheckbox(lista, filtro.selecionado, filtro.campo) : lista;
}

/**
 * Gives a function that sorts and selects a history's records. Periods are left out, because the server applies them.
 */
export const applyFiltrosBy =
  (regras: Regras) =>
  <Item extends object>(lista: Item[], filtros: readonly FiltroComponent[]) =>
    filtros.reduce((restantes, filtro) => applyFiltro(restantes, filtro, regras), lista);
