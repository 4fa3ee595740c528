import { findValueIntoObject } from '../../core/helpers/values';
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

/** How many filters are in use, as a text to show. */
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

/** Every filter in use goes back to its default. */
export const limparFiltros = (componentes: readonly FiltroComponent[]): FiltroComponent[] =>
  componentes.map((filtro) => (isSelectedFiltro(filtro) ? clearFiltro(filtro) : filtro));

/** The list with a new choice in one filter; the others stay the same objects. */
export const updateFiltroComponent = (
  id: string | number,
  selecionado: SelecaoFiltro,
  componentes: readonly FiltroComponent[],
): FiltroComponent[] =>
  componentes.map((filtro) => (filtro.id === id ? ({ ...filtro, selecionado } as FiltroComponent) : filtro));

/** The records whose value under the path is one of those chosen. */
export const filterCheckbox = <Item>(lista: readonly Item[], selecionados: readonly OpcaoFiltro[], caminho: string) =>
  lista.filter((item) => {
    const valorItem = findValueIntoObject<unknown>(item, caminho);
    return selecionados.some(({ valor }) => valor === valorItem);
  });

/** The records of the one contract chosen, which is null for those without any; else of the people chosen. */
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

type SelecaoFamiliar = readonly EntradaFamiliar[] | null | undefined;

export const isContrato = (entrada: EntradaFamiliar, contrato: EntradaFamiliar['contrato']) =>
  Boolean(entrada.contrato) && entrada.contrato === contrato;

export const isSelectedBeneficiarioFiltroComponent = (id: EntradaFamiliar['id'], selecionados: SelecaoFamiliar) =>
  isFilledList<EntradaFamiliar>(selecionados) && selecionados.some((entrada) => entrada.id === id);

export const isSelectedContratoFiltroComponent = (
  contrato: EntradaFamiliar['contrato'],
  selecionados: SelecaoFamiliar,
) => isFilledList<EntradaFamiliar>(selecionados) && selecionados.some((entrada) => isContrato(entrada, contrato));
