import { findValueIntoObject } from '../../core/helpers/values';
import type { FamiliarLinha, SecaoFamiliar } from '../../core/member';
import { isSameCode } from './options';
import {
  type EntradaFamiliar,
  type FiltroComponent,
  isFilledList,
  type OpcaoFiltro,
  type SelecaoFiltro,
} from './records';

/** Whether something is chosen in a filter. */
export function isSelectedFiltro(filtro: FiltroComponent): boolean {
  switch (filtro.tipo) {
    case 'radio':
      return Boolean(filtro.selecionado?.valor);
    case 'periodo':
      return Boolean(filtro.selecionado?.dataInicial);
    case 'checkbox':
    case 'contrato':
    case 'beneficiario':
      return isFilledList(filtro.selecionado);
    default:
      return false;
  }
}

/** How many filters are in use, as text. */
export const getFiltrosAtivos = (componentes?: readonly FiltroComponent[] | null) =>
  String(isFilledList<FiltroComponent>(componentes) ? componentes.filter(isSelectedFiltro).length : 0);

function clearFiltro(filtro: FiltroComponent): FiltroComponent {
  switch (filtro.tipo) {
    case 'radio':
      return { ...filtro, selecionado: filtro.padrao?.valor ? filtro.padrao : null };
    case 'checkbox':
      return { ...filtro, selecionado: isFilledList(filtro.padrao) ? filtro.padrao : null };
    default:
      return { ...filtro, selecionado: null };
  }
}

/** Sets every filter that is in use to its default. */
export const limparFiltros = (componentes: readonly FiltroComponent[]): FiltroComponent[] =>
  componentes.map((filtro) => (isSelectedFiltro(filtro) ? clearFiltro(filtro) : filtro));

/** Changes the choice in one filter. The other filters stay the same objects. */
export const updateFiltroComponent = (
  id: string | number,
  selecionado: SelecaoFiltro,
  componentes: readonly FiltroComponent[],
): FiltroComponent[] =>
  componentes.map((filtro) => (filtro.id === id ? ({ ...filtro, selecionado } as FiltroComponent) : filtro));

/** The records whose value at the path is one of the chosen values. */
export const filterCheckbox = <Item>(lista: readonly Item[], selecionados: readonly OpcaoFiltro[], caminho: string) =>
  lista.filter((item) => {
    const valorItem = findValueIntoObject<unknown>(item, caminho);
    return selecionados.some(({ valor }) => isSameCode(valor, valorItem));
  });

/** The records of the chosen contract (null: records without a contract) or, if there is none, of the chosen people. */
export function filterBeneficiario<Item extends object>(
  lista: readonly Item[],
  selecionados: readonly EntradaFamiliar[],
  campoBeneficiario = 'identificador_beneficiario',
  campoContrato = 'numero_contrato_solicitacao',
): Item[] {
  const read = (item: Item, campo: string) => (item as Record<string, unknown>)[campo];
  const contrato = selecionados.length === 1 ? selecionados[0].contrato : undefined;
  if (contrato !== undefined) return lista.filter((item) => (read(item, campoContrato) || null) === contrato);
  const ids = new Set(selecionados.filter(({ chaveUnica }) => chaveUnica).map(({ id }) => id));
  return lista.filter((item) => ids.has(`${read(item, campoBeneficiario)}-${read(item, campoContrato)}`));
}

/** The chosen people and whole contracts, in one list. */
type SelecaoFamiliar = readonly EntradaFamiliar[] | null | undefined;

export const isWholeContrato = (entrada: EntradaFamiliar, contrato: EntradaFamiliar['contrato']) =>
  Boolean(entrada.contrato) && entrada.contrato === contrato;

export const isSelectedBeneficiarioFiltroComponent = (id: EntradaFamiliar['id'], selecionados: SelecaoFamiliar) =>
  isFilledList<EntradaFamiliar>(selecionados) && selecionados.some((entrada) => entrada.id === id);

export const isSelectedContratoFiltroComponent = (
  contrato: EntradaFamiliar['contrato'],
  selecionados: SelecaoFamiliar,
) => isFilledList<EntradaFamiliar>(selecionados) && selecionados.some((entrada) => isWholeContrato(entrada, contrato));

const asList = (selecionado: SelecaoFamiliar) => (isFilledList<EntradaFamiliar>(selecionado) ? selecionado : []);

/**
 * Adds the people of each chosen contract. A screen may choose a contract alone, but its entry selects nothing once
 * anybody else is chosen.
 */
export function withPeople(selecionado: SelecaoFamiliar, secoes: readonly SecaoFamiliar[]): EntradaFamiliar[] {
  const lista = asList(selecionado);
  const pessoas = secoes.filter(({ contrato }) => isSelectedContratoFiltroComponent(contrato, lista));
  const ausentes = pessoas.flatMap(({ data }) => data).filter(({ id }) => !lista.some((entrada) => entrada.id === id));
  return [...lista, ...ausentes];
}

/** Adds or removes a person. Removing one also removes the entry of their whole contract, but not its other people. */
export function toggleBeneficiario(selecionado: SelecaoFamiliar, pessoa: FamiliarLinha): EntradaFamiliar[] {
  const lista = asList(selecionado);
  if (!lista.some(({ id }) => id === pessoa.id)) return [...lista, pessoa];
  return lista.filter((entrada) => entrada.id !== pessoa.id && !isWholeContrato(entrada, pessoa.numeroContrato));
}

/** Adds or removes a contract with all its people. */
export function toggleContrato(selecionado: SelecaoFamiliar, secao: SecaoFamiliar): EntradaFamiliar[] {
  const lista = asList(selecionado);
  const { contrato, data } = secao;
  if (lista.some((entrada) => isWholeContrato(entrada, contrato))) {
    return lista.filter((entrada) => !isWholeContrato(entrada, contrato) && entrada.numeroContrato !== contrato);
  }
  const outros = data.filter((pessoa) => !lista.some(({ id }) => id === pessoa.id));
  return [...lista, { ...secao, data: null }, ...outros];
}
