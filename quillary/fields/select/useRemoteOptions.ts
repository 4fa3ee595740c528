import { useMemo, useRef, useState } from 'react';
import { toSearch } from '../../../src/platform/text/search';
import type { Field } from '../../types';
import { createSearch, MIN_SEARCH, type OptionSection, type SelectOption, toSections } from './options';

/** Where the options of a select field come from. Both reject if the server gives no list. */
interface Source {
  /** Every option or, when the server searches, the first ones. */
  suggest(): Promise<SelectOption[]>;
  find(text: string): Promise<SelectOption[]>;
  alwaysSuggests?: boolean;
}

interface Answer {
  options: SelectOption[];
  failure?: unknown;
}

const none: Answer = { options: [] };

const settle = (asked: Promise<SelectOption[]>): Promise<Answer> =>
  asked.then(
    (options) => ({ options }),
    (failure) => ({ options: [], failure }),
  );

/** Fetches the options when the list opens. With `autocomplete` the server searches them, otherwise the phone does. */
export function useRemoteOptions({ autocomplete }: Field, chosen: SelectOption[], source: Source) {
  const [typed, setTyped] = useState('');
  const search = toSearch(typed);
  const [{ options: suggestions, failure: loadFailure }, setSuggestions] = useState(none);
  const [{ options: results, failure: searchFailure }, setResults] = useState(none);
  const [isSuggesting, setIsSuggesting] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const lastSearch = useRef('');
  const lastLoad = useRef(0);
  const filter = useMemo(() => createSearch(suggestions), [suggestions]);

  const load = async () => {
    lastLoad.current++;
    const thisLoad = lastLoad.current;
    setIsSuggesting(true);
    const found = await settle(source.suggest());
    // Ignores this answer if the list has been loaded again since.
    if (lastLoad.current !== thisLoad) return;
    setSuggestions(found);
    setIsSuggesting(false);
  };

  const isAsked = (text: string) => Boolean(autocomplete) && text.length >= MIN_SEARCH;

  const find = async (text: string) => {
    lastSearch.current = text;
    setIsSearching(isAsked(text));
    if (!isAsked(text)) return setResults(none);
    const found = await settle(source.find(text));
    // Ignores the answer for an earlier search text, which may arrive last.
    if (lastSearch.current !== text) return;
    setResults(found);
    setIsSearching(false);
  };

  const setSearch = (text: string) => {
    setTyped(text);
    if (toSearch(text) !== lastSearch.current) void find(toSearch(text));
  };

  const sections: OptionSection[] = autocomplete
    ? toSections({ search, chosen, suggestions, results, alwaysSuggests: source.alwaysSuggests })
    : [{ data: filter(search) }];
  const rows = sections.filter(({ title }) => title !== 'ITEM SELECIONADO').flatMap(({ data }) => data);
  const failure = isAsked(search) ? searchFailure : loadFailure;
  return {
    search: typed,
    setSearch,
    sections,
    suggestions,
    load,
    clear: () => setSuggestions(none),
    /** Why the list is empty, if that is no answer of the server. */
    failure,
    retry: failure && isAsked(search) ? () => void find(search) : load,
    isLoading: isSuggesting || isSearching,
    isEmpty: search ? rows.length === 0 : suggestions.length === 0,
  };
}
