import { setValues } from '../form/prepare';
import { isHidden, type RuleSource } from '../rules';
import type { Field, FormBuilderParams, FormValues } from '../types';

export type Group = Field & { components: Field[] };

/** How many fields the summary of a form has that marks none for it. */
const SUMMARY_SIZE = 2;

const isGroup = (entry: Field) => entry.type === 'group';

/** The form's fields with the values of this record, and without any that the form itself holds. */
export function setLocalComponents(components: Field[], formData?: FormValues | null): Field[] {
  const fill = (field: Field) => ({ ...field, data: { ...field.data, ...setValues(field, { formData }) } });
  return components.map((entry) =>
    isGroup(entry) ? { ...entry, components: entry.components?.map(fill) } : fill(entry),
  );
}

/** Every group stays, with those of its fields that are kept. */
const keepFields = (entries: Field[], isKept: (field: Field) => unknown): Field[] =>
  entries.flatMap((entry) => {
    if (isGroup(entry)) return { ...entry, components: entry.components?.filter(isKept) };
    return isKept(entry) ? entry : [];
  });

/** Each run of loose fields becomes a group without a header. No group is empty. */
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

/** The visible fields in their groups. A group that its own rule hides is still there, and counts against the limit. */
export function buildGroups(form: RuleSource, limit?: FormBuilderParams['quantidadeComponents']): Group[] {
  const visible = keepFields(form.components, (field) => !isHidden(field, form));
  const summary = limit?.dataList ? toGroups(keepFields(visible, ({ dataListLabel }) => dataListLabel)) : [];
  if (summary.length > 0) return summary;
  return limitNumberOfItens(toGroups(visible), limit?.dataList ? SUMMARY_SIZE : limit?.size);
}
