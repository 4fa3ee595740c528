import { useMemo, useRef, useState } from 'react';
import type { Field } from '../../types';
import { createSearch, MIN_SEARCH, type OptionSection, type SelectOption, toSections } from './options';

/** Where the options of a select field come from. */
interface Source {
  /** Every option or, when the server searches, the first ones. */
  suggest(): Promise<SelectOption[]>;
  find(text: string): Promise<SelectOption[]>;
  alwaysSuggests?: boolean;
}

/** Fetches the options when the list opens. With `autocomplete` the server searches them, otherwise the phone does. */
export function useRemoteOptions({ autocomplete }: Field, chosen: SelectOption[], source: Source) {
  const [search, setSearchText] = useState('');
  const [suggestions, setSuggestions] = useState<SelectOption[]>([]);
  const [results, setResults] = useState<SelectOption[]>([]);
  const [isSuggesting, setIsSuggesting] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const lastSearch = useRef('');
  const lastLoad = useRef(0);
  const filter = useMemo(() => createSearch(suggestions), [suggestions]);

  const load = async () => {
    lastLoad.current++;
    const thisLoad = lastLoad.current;
    setIsSuggesting(true);
    const found = await source.suggest();
    // Ignores this answer if the list has been loaded again since.
    if (lastLoad.current !== thisLoad) return;
    setSuggestions(found);
    setIsSuggesting(false);
  };

  const setSearch = async (text: string) => {
    lastSearch.current = text;
    setSearchText(text);
    const isAsked = Boolean(autocomplete) && text.length >= MIN_SEARCH;
    setIsSearching(isAsked);
    if (!isAsked) return setResults([]);
    const found = await source.find(text);
    // Ignores the answer for an earlier search text, which may arrive last.
    if (lastSearch.current !== text) return;
    setResults(found);
    setIsSearching(false);
  };

  const sections: OptionSection[] = autocomplete
    ? toSections({ search, chosen, suggestions, results, alwaysSuggests: source.alwaysSuggests })
    : [{ data: filter(search) }];
  const rows = sections.filter(({ title }) => title !== 'ITEM SELECIONADO').flatMap(({ data }) => data);
  return {
    search,
    setSearch,
    sections,
    suggestions,
    load,
    clear: () => setSuggestions([]),
    isLoading: isSuggesting || isSearching,
    isEmpty: search ? rows.length === 0 : suggestions.length === 0,
  };
}
