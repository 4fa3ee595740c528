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

/** What a server answers for one contract; the records stand under a field of its own. */
type EntradaContrato<Field extends string, Item> = { numeroContrato: string | number | null } & {
  [field in Field]?: Item[] | null;
};

export const removeContratosVazios = <Section extends { data?: unknown }>(sections: readonly Section[]) =>
  sections.filter(({ data }) => Array.isArray(data) && data.length > 0);

/**
 * One section for each contract of the member, in the member's order, then the records without a contract. Only an
 * absent flag shows empty sections: a null from the configuration hides them.
 */
export function mapSectionListByContrato<Field extends string, Item>(
  contratos: Talvez<readonly Contrato[]>,
  entradas: Talvez<EntradaContrato<Field, Item>[]>,
  campo: Field,
  exibeVazios: boolean | null = true,
): SectionByContrato<Item>[] {
  // An operator's system may write an empty list as an empty text. Anything else that is no list stays an error.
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

/** @public */
export const isEmptyListaConsultas = (value: unknown) => !Array.isArray(value) || value.length === 0;

/** Sets a screen's loading flag, unless its list stays in place while it is pulled to refresh. @public */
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
