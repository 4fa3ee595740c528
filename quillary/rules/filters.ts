import { findComponentByKey } from '../events/fields';
import { findInRoots } from '../helpers/path';
import type { FieldData, FilterEntry } from '../types';
import type { RuleSource } from './conditions';
import { isOfKind } from './values';

interface Filter {
  value: unknown;
  operator?: string;
}

/** How to find a filter's value: gives a list with that value, or an empty one if the field or variable is missing. */
const sources = new Map<unknown, (value: unknown, form: RuleSource) => unknown[]>([
  ['custom', (value) => [value]],
  [
    'component',
    (key, { components }) => {
      const field = findComponentByKey(key, components);
      return field ? [field.data?.currentValue] : [];
    },
  ],
  [
    'variable',
    (name, { variables }) => (Object.hasOwn(variables ?? {}, String(name)) ? [variables[String(name)]] : []),
  ],
  ['json', (path, { json, formData }) => [findInRoots(path, { json, formData })]],
]);
const typeValues: unknown[] = ['string', 'boolean', 'number', 'date'];

const readFilters = (entries: FilterEntry[], form: RuleSource): Filter[] =>
  entries.flatMap(([condition]) => {
    const find = sources.get(condition?.typeCondition);
    // Without this filter the member could choose records that the operator has excluded.
    if (!find || !typeValues.includes(condition.typeValue)) throw new Error('A resource filter can not be read');
    const values = find(condition.value, form).filter((value) => isOfKind(condition.typeValue, value));
    return values.map((value) => ({ value, operator: condition.operator }));
  });

/** The filters for a resource's records, with the form's current values. Throws if a filter is unreadable. */
export const filterValues = ({ filterGroup, filterSubGroup }: FieldData, form: RuleSource) => ({
  filter_group: readFilters(filterGroup ?? [], form),
  filter_subGrouper: readFilters(filterSubGroup ?? [], form),
});
