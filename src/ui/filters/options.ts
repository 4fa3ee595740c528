import { findValueIntoObject } from '../../core/helpers/values';
import {
  EnumRadioFiltroComponent,
  type FiltroComponent,
  type FiltroLista,
  type FiltroRadio,
  type OpcaoFiltro,
} from './records';

interface ComValor {
  id?: string | number | null;
  valor?: string | number | null;
}

/** Options are compared by id, so an option without an id gets its `valor` as id. */
export const withId = <Opcao extends ComValor>(opcao: Opcao): Opcao => ({ ...opcao, id: opcao.id ?? opcao.valor });

const vazio: OpcaoFiltro = { id: EnumRadioFiltroComponent.vazio, descricao: 'Padrão' };

export function mapValuesRadioSemFiltroPadrao({ id, titulo, opcoes = [], selecionado }: FiltroRadio) {
  return { id, selected: selecionado && withId(selecionado), options: opcoes.map(withId), title: titulo };
}

/** Adds "Padrão" as the first option. It means that nothing is chosen. */
export function mapValuesRadioFiltro(filtro: FiltroRadio) {
  const values = mapValuesRadioSemFiltroPadrao(filtro);
  return { ...values, selected: values.selected ?? vazio, options: [vazio, ...values.options] };
}

export function mapValuesCheckboxFiltro({ id, titulo, opcoes = [], selecionado = [] }: FiltroLista) {
  const selected = selecionado === null ? null : selecionado.map(withId);
  return { id, selected, options: opcoes.map(withId), title: titulo };
}

/** Servers send the same code as a number here and as a text there. */
// biome-ignore lint/suspicious/noDoubleEquals: that makes them equal.
export const isSameCode = (one: unknown, other: unknown) => one == other;

/** Keeps the first of all elements that have the same value in a field. */
export function removeDuplicatedObjecs<Item>(lista: readonly Item[], campo: keyof Item): Item[] {
  const kept: Item[] = [];
  for (const item of lista) {
    if (!kept.some((other) => isSameCode(other[campo], item[campo]))) kept.push(item);
  }
  return kept;
}

/** One option for each value that the records have in a field. The paths are dotted. */
export function getOptionsFromLista(
  lista: readonly unknown[],
  valor: string,
  descricao: string,
  cor?: string,
): OpcaoFiltro[] {
  const opcoes = lista.map((item) => ({
    descricao: findValueIntoObject(item, descricao),
    cor: findValueIntoObject(item, cor),
    valor: findValueIntoObject<string | number>(item, valor),
  }));
  return removeDuplicatedObjecs(opcoes, 'valor');
}

/** @public Marks the family filter as disabled, in the given list itself. */
export function mapComponentsToFilterBar(componentes: FiltroComponent[]): FiltroComponent[] {
  for (const filtro of componentes) {
    if (filtro.tipo === 'beneficiario') filtro.disabled = true;
  }
  return componentes;
}

/** @public Despite its name, it gives an object's values as an array. */
export const convertArrayToObject = <Valor>(objeto: Record<string, Valor>): Valor[] => Object.values(objeto);
