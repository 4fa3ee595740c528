import { toNumber } from '../../core/helpers/values';
import type { Contrato } from '../../core/member/types';
import type { Numerico, Talvez } from '../../core/types';

/** One contract of the member with its records. */
export interface SectionByContrato<Item> {
  plano?: string;
  tipoRelacionamento?: string;
  /** Null in the section of the records that belong to no contract. */
  contrato: string | null;
  semContrato?: string;
  data: Item[];
}

/** A server's answer for one contract. The name of the field with the records depends on the route. */
type EntradaContrato<Field extends string, Item> = { numeroContrato?: Talvez<string | number> } & {
  [field in Field]?: Item[] | null;
};

export const removeContratosVazios = <Section extends { data?: unknown }>(sections: readonly Section[]) =>
  sections.filter(({ data }) => Array.isArray(data) && data.length > 0);

/**
 * One section for each contract of the member, in the member's order, then one for the records without a contract.
 * Empty sections are included by default, but not if the configuration gives null.
 */
export function mapSectionListByContrato<Field extends string, Item>(
  contratos: Talvez<readonly Contrato[]>,
  entradas: Talvez<EntradaContrato<Field, Item>[]>,
  campo: Field,
  exibeVazios: boolean | null = true,
): SectionByContrato<Item>[] {
  // Some operators' systems send an empty text instead of an empty list. Anything else that isn't a list is an error.
  const findEntrada = (numero: string | null) =>
    (entradas || []).find(({ numeroContrato }) => (numeroContrato ?? null) === numero);

  const sections: SectionByContrato<Item>[] = (contratos ?? []).map((contrato) => ({
    plano: contrato.descricaoContrato,
    tipoRelacionamento: contrato.tipoRelacionamento?.descricao,
    contrato: contrato.numeroContrato,
    data: findEntrada(contrato.numeroContrato)?.[campo] || [],
  }));

  const semContrato = findEntrada(null);
  if (semContrato) {
    sections.push({
      plano: 'Sem contrato',
      tipoRelacionamento: '',
      contrato: null,
      semContrato: 'Solicitações sem nenhum contrato vinculado',
      data: semContrato[campo] || [],
    });
  }
  return exibeVazios ? sections : removeContratosVazios(sections);
}

export const isEmptySectionList = (sections: readonly { data: readonly unknown[] }[]) =>
  sections.every(({ data }) => data.length === 0);

/** The first records of each section: two if the operator sets no number. */
export const showLimitedSectionList = <Item, Section extends { data: readonly Item[] }>(
  sections: readonly Section[],
  quantidade?: Numerico,
) => sections.map((section) => ({ ...section, data: section.data.slice(0, toNumber(quantidade, 2)) }));

/** @public */
export const isEmptyListaConsultas = (value: unknown) => !Array.isArray(value) || value.length === 0;

/** @public Sets the loading flag, except during pull to refresh. */
export function handlerLoading({
  value,
  setLoading,
  handleLoading = true,
}: {
  value: boolean;
  setLoading: (value: boolean) => void;
  handleLoading?: boolean;
}): void {
  if (handleLoading) setLoading(value);
}
