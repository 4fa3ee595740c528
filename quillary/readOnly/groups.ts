import { setValues } from '../form/prepare';
import { isHidden, type RuleSource } from '../rules';
import type { Field, FormBuilderParams, FormValues } from '../types';

export type Group = Field & { components: Field[] };

/** How many fields a summary shows if the form marks none for it. */
const SUMMARY_SIZE = 2;

const isGroup = (entry: Field) => entry.type === 'group';

/** The form's fields with the values of this record only, not those in the form's state. */
export function setLocalComponents(components: Field[], formData?: FormValues | null): Field[] {
  const fill = (field: Field) => ({ ...field, data: { ...field.data, ...setValues(field, { formData }) } });
  return components.map((entry) =>
    isGroup(entry) ? { ...entry, components: entry.components?.map(fill) } : fill(entry),
  );
}

/** Removes the other fields, but keeps every group, even an empty one. */
const keepFields = (entries: Field[], isKept: (field: Field) => unknown): Field[] =>
  entries.flatMap((entry) => {
    if (isGroup(entry)) return { ...entry, components: entry.components?.filter(isKept) };
    return isKept(entry) ? entry : [];
  });

/** Puts neighbouring fields without a group into a group without a header, and removes empty groups. */
function toGroups(entries: Field[]): Group[] {
  const groups: Group[] = [];
  let open: Group | undefined;
  for (const entry of entries) {
    if (isGroup(entry)) {
      groups.push({ ...entry, components: entry.components ?? [] });
      open = undefined;
    } else if (open) open.components.push(entry);
    else {
      open = { key: `loose:${entry.key}`, type: 'group', hideLabel: true, components: [entry] };
      groups.push(open);
    }
  }
  return groups.filter(({ components }) => components.length > 0);
}

function limitNumberOfItens(groups: Group[], limit?: number | null): Group[] {
  if (!limit) return groups;
  let remaining = limit;
  return groups.flatMap((group) => {
    if (remaining <= 0) return [];
    const components = group.components.slice(0, remaining);
    remaining -= components.length;
    return { ...group, components };
  });
}

/** The visible fields in their groups. Groups that their own rule hides are included, and count towards the limit. */
export function buildGroups(form: RuleSource, limit?: FormBuilderParams['quantidadeComponents']): Group[] {
  const visible = keepFields(form.components, (field) => !isHidden(field, form));
  const summary = limit?.dataList ? toGroups(keepFields(visible, ({ dataListLabel }) => dataListLabel)) : [];
  if (summary.length > 0) return summary;
  return limitNumberOfItens(toGroups(visible), limit?.dataList ? SUMMARY_SIZE : limit?.size);
}
