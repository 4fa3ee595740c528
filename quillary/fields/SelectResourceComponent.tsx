import { systemAlert } from '../../src/platform/systemAlert';
import { BaseApi } from '../client';
import { filterValues } from '../rules';
import { getFormState } from '../store';
import type { FieldData } from '../types';
import { NoResults } from './select/NoResults';
import { readChosen, type SelectOption, toOption } from './select/options';
import { SelectField, type SelectProps } from './select/SelectField';
import { useRemoteOptions } from './select/useRemoteOptions';
import type { ChoiceFieldProps } from './types';

/** The records of a resource that pass the field's filters, with the form's values of this moment. */
async function fetchOptions(data: FieldData, idForm: string, query: Record<string, string>): Promise<SelectOption[]> {
  const form = getFormState(idForm);
  if (!form) return [];
  const { filter_group: grouper, filter_subGrouper: subGrouper } = filterValues(data, form);
  const reply = await new BaseApi(idForm).getResource(data.resourceId ?? '', {
    order: 'asc',
    orderfield: 'description',
    ...query,
    ...(grouper.length > 0 && { filter_group: JSON.stringify({ grouper }) }),
    ...(subGrouper.length > 0 && { filter_subgroup: JSON.stringify({ subGrouper }) }),
  });
  const records = reply.status ? (reply.data ?? []) : [];
  return records.map((record) => toOption(record.code, record.description, record, data));
}

/** Options that are the records of a server resource. */
function ResourceSelect(props: SelectProps) {
  const { component, idForm } = props;
  const { data = {}, autocomplete } = component;
  const chosen = readChosen(component);
  const list = useRemoteOptions(component, chosen, {
    alwaysSuggests: true,
    suggest: () =>
      fetchOptions(data, idForm, { limit: autocomplete ? '10' : '-1' }).catch(() => {
        systemAlert('Falha', 'Não foi possivel se comunicar com a internet.');
        return [];
      }),
    find: (description) => fetchOptions(data, idForm, { search: JSON.stringify({ description }) }).catch(() => []),
  });
  const open = () => {
    if (list.suggestions.length === 0) list.load();
  };
  return (
    <SelectField {...props} list={{ ...list, notice: <NoResults idForm={idForm} /> }} chosen={chosen} onOpen={open} />
  );
}

export const SelectResourceComponent = (props: ChoiceFieldProps) => <ResourceSelect {...props} />;
export const MultiSelectResourceComponent = (props: ChoiceFieldProps) => <ResourceSelect {...props} multiple />;
