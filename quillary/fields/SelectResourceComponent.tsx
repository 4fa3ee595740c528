import { useRef } from 'react';
import { systemAlertWhenFree } from '../../src/platform/systemAlert/whenFree';
import { BaseApi } from '../client';
import { isSameValue } from '../events';
import { filterValues } from '../rules';
import { getFormState } from '../store';
import type { FieldData } from '../types';
import { ErrorComponent } from '../ui';
import { NoResults } from './select/NoResults';
import { readChosen, type SelectOption, toOption } from './select/options';
import { SelectField, type SelectProps } from './select/SelectField';
import { useRemoteOptions } from './select/useRemoteOptions';
import type { ChoiceFieldProps } from './types';

type Query = Record<string, string>;

/** The field's filters, with the form's values of this moment. */
function readFilters(data: FieldData, idForm: string): Query {
  const form = getFormState(idForm);
  if (!form) return {};
  const { filter_group: grouper, filter_subGrouper: subGrouper } = filterValues(data, form);
  return {
    ...(grouper.length > 0 && { filter_group: JSON.stringify({ grouper }) }),
    ...(subGrouper.length > 0 && { filter_subgroup: JSON.stringify({ subGrouper }) }),
  };
}

async function fetchOptions(data: FieldData, idForm: string, query: Query): Promise<SelectOption[]> {
  const reply = await new BaseApi(idForm).getResource(data.resourceId ?? '', {
    order: 'asc',
    orderfield: 'description',
    ...query,
  });
  const records = reply.status ? (reply.data ?? []) : [];
  return records.map((record) => toOption(record.code, record.description, record, data));
}

/** Options that are the records of a server resource. */
function ResourceSelect(props: SelectProps) {
  const { component, idForm } = props;
  const { data = {}, autocomplete } = component;
  const chosen = readChosen(component);
  const loadedWith = useRef<Query>({});

  const suggest = async () => {
    try {
      const filters = readFilters(data, idForm);
      loadedWith.current = filters;
      return await fetchOptions(data, idForm, { limit: autocomplete ? '10' : '-1', ...filters });
    } catch (failure) {
      systemAlertWhenFree('Falha', 'Não foi possivel se comunicar com a internet.');
      throw failure;
    }
  };

  const find = async (description: string) => {
    const filters = readFilters(data, idForm);
    return fetchOptions(data, idForm, { search: JSON.stringify({ description }), ...filters });
  };

  const list = useRemoteOptions(component, chosen, { alwaysSuggests: true, suggest, find });
  const open = () => {
    // The loaded records may belong to other filters: after a change of the state, for example, the cities differ.
    const isOutdated = list.suggestions.length > 0 && !isSameValue(readFilters(data, idForm), loadedWith.current);
    if (isOutdated) {
      list.setSearch('');
      list.clear();
    }
    if (isOutdated || list.suggestions.length === 0) list.load();
  };
  const notice = list.failure ? (
    <ErrorComponent idForm={idForm} callback={list.retry} />
  ) : (
    <NoResults idForm={idForm} />
  );
  return <SelectField {...props} list={{ ...list, notice }} chosen={chosen} onOpen={open} />;
}

export const SelectResourceComponent = (props: ChoiceFieldProps) => <ResourceSelect {...props} />;
export const MultiSelectResourceComponent = (props: ChoiceFieldProps) => <ResourceSelect {...props} multiple />;
