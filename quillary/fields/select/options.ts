import { toSearch, withPlainApostrophes } from '../../../src/platform/text/search';
import { checkValue } from '../../helpers/path';
import type { Field, FieldData, Option } from '../../types';

/** An option as the list shows it and the form stores it: the first line is its title. */
export interface SelectOption {
  value: unknown;
  label: string[];
}

export interface OptionSection {
  title?: string;
  data: SelectOption[];
  /** There are more options than these rows; a search finds them. */
  hasMore?: boolean;
}

const toText = (value: unknown) => String(value ?? '');

/** A label is a list of lines, or a single text. */
const toLines = (label: unknown): string[] => (Array.isArray(label) ? label : [label]).map(toText);

/** An option made from a record, with the lines that the field adds to each. */
export const toOption = (value: unknown, label: unknown, record: unknown, { multline, lines }: FieldData) => ({
  value,
  label: [...toLines(label), ...(multline ? (lines ?? []) : []).map(({ name }) => toText(checkValue(record, name)))],
});

/** The value at a path. A name that itself contains dots is tried first. */
export const findMember = (record: unknown, path = ''): unknown =>
  Object.getOwnPropertyDescriptor(record ?? {}, path)?.value ?? checkValue(record, path);

export const toFixedOptions = (data: FieldData = {}): SelectOption[] =>
  (data.sourceValues ?? []).map((option: Option) => toOption(option.value, option.label, option, data));

/** The options in the field's value; none if the value is not a list. */
export const storedOptions = ({ data }: Field): { value: unknown; label?: unknown }[] =>
  Array.isArray(data?.currentValue) ? data.currentValue.filter((option) => option) : [];

/** The chosen options. If an option was stored without its label, the label comes from the known options. */
export const readChosen = (field: Field, known: SelectOption[] = []): SelectOption[] =>
  storedOptions(field).flatMap(({ value, label }) => {
    if (label === undefined) return known.find((option) => option.value === value) ?? [];
    return { value, label: toLines(label) };
  });

export const isAmong = (options: { value: unknown }[], { value }: SelectOption) =>
  options.some((option) => option.value === value);

/** Finds the options with a line that holds the text, whatever its case. */
export function createSearch(options: SelectOption[]): (text: string) => SelectOption[] {
  let lines: string[][] | undefined;
  return (text) => {
    const wanted = toSearch(text).toLowerCase();
    if (!wanted) return options;
    lines ??= options.map(({ label }) => label.map((line) => withPlainApostrophes(line).toLowerCase()));
    const found = lines.map((texts) => texts.some((line) => line.includes(wanted)));
    return options.filter((_, index) => found[index]);
  };
}

/** The server searches from this many characters on. */
export const MIN_SEARCH = 3;

interface Found {
  search: string;
  chosen: SelectOption[];
  suggestions: SelectOption[];
  results: SelectOption[];
  /** Shows the suggestions' title and hint even if there are none. */
  alwaysSuggests?: boolean;
}

/** Rows of a list that is searched on the server. */
export function toSections({ search, chosen, suggestions, results, alwaysSuggests }: Found): OptionSection[] {
  const without = (options: SelectOption[]) => options.filter((option) => !isAmong(chosen, option));
  const selected = chosen.length > 0 ? [{ title: 'ITEM SELECIONADO', data: chosen }] : [];
  if (search.length < MIN_SEARCH) {
    if (suggestions.length === 0 && !alwaysSuggests) return selected;
    return [...selected, { title: 'SUGESTÕES', data: without(suggestions), hasMore: true }];
  }
  const found = without(results);
  if (found.length === 0) return selected;
  const title = found.length === 1 ? 'RESULTADO ENCONTRADO' : 'RESULTADOS ENCONTRADOS';
  return [...selected, { title: `${found.length} ${title}`, data: found }];
}
