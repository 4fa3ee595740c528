import type { Contrato } from '../../core/member/types';
import type { Talvez } from '../../core/types';

/** One contract of the member with its records. */
export interface SectionByContrato<Item> {
  plano?: string;
  tipoRelacionamento?: string;
  /** Null in the section of the records that belong to no contract. */
  contrato: string | null;
  semContrato?: string;
  data: Item[];
}

/** What a server answers for one contract. The field with the records has another name in each route. */
type EntradaContrato<Field extends string, Item> = { numeroContrato: string | number | null } & {
  [field in Field]?: Item[] | null;
};

export const removeContratosVazios = <Section extends { data?: unknown }>(sections: readonly Section[]) =>
  sections.filter(({ data }) => Array.isArray(data) && data.length > 0);

/**
 * One section for each contract of the member, in the member's order, then one for the records without a contract.
 * Empty sections show by default, but not if the configuration gives null.
 */
export function mapSectionListByContrato<Field extends string, Item>(
  contratos: Talvez<readonly Contrato[]>,
  entradas: Talvez<EntradaContrato<Field, Item>[]>,
  campo: Field,
  exibeVazios: boolean | null = true,
): SectionByContrato<Item>[] {
  // Some operators' systems send an empty text for an empty list. Any other value that is no list is an error.
  const findEntrada = (numero: string | null) =>
    (entradas || []).find(({ numeroContrato }) => numeroContrato === numero);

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

/** The sections with their first records only. A null from the configuration counts as absent. */
export const showLimitedSectionList = <Item, Section extends { data: readonly Item[] }>(
  sections: readonly Section[],
  quantidade?: number | null,
) => sections.map((section) => ({ ...section, data: section.data.slice(0, quantidade ?? 2) }));

/** @public For a list that a server may leave out. */
export const isEmptyListaConsultas = (value: unknown) => !Array.isArray(value) || value.length === 0;

/** @public For a screen that loads by itself: sets its loading flag, but not during a pull to refresh. */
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
