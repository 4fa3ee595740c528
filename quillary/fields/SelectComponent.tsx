import { useMemo, useState } from 'react';
import { NoResults } from './select/NoResults';
import { createSearch, readChosen, toFixedOptions } from './select/options';
import { SelectField, type SelectProps } from './select/SelectField';
import type { ChoiceFieldProps } from './types';

/** Options that are part of the form. */
function FixedSelect(props: SelectProps) {
  const { component, idForm } = props;
  const { sourceValues, multline, lines } = component.data ?? {};
  const [search, setSearch] = useState('');
  const options = useMemo(() => toFixedOptions({ sourceValues, multline, lines }), [sourceValues, multline, lines]);
  const find = useMemo(() => createSearch(options), [options]);
  const rows = find(search);
  const list = {
    search,
    setSearch,
    sections: [{ data: rows }],
    isLoading: false,
    isEmpty: rows.length === 0,
    notice: <NoResults idForm={idForm} />,
  };
  return <SelectField {...props} fixed list={list} chosen={readChosen(component, options)} />;
}

export const SelectComponent = (props: ChoiceFieldProps) => <FixedSelect {...props} />;
export const MultiSelectComponent = (props: ChoiceFieldProps) => <FixedSelect {...props} multiple />;
