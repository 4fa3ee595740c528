/*
 * Gives a radio field its options and a load status. With a `url`, they are requested once on
 * mount and again whenever the caller runs `load`; otherwise `sourceValues` serves at once. A
 * successful load then triggers an effect that matches the saved answer with the loaded options.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { BaseApi } from '../client';
import { comparing, isSameValue, mountApiRequest } from '../events';
import { checkValue } from '../helpers/path';
import type { FieldData, Option } from '../types';
import type { ChoiceFieldProps } from './types';

async function loadOptions(data: FieldData, idForm: string): Promise<Option[]> {
  const { headers, body } = mountApiRequest(data, idForm);
  const reply = await new BaseApi(idForm).getByMiddleware(data.url ?? '', headers, body, data.securityGroup);
  // Ends in the `catch` of `load`, so a reply without a list counts as failed.
  if (!Array.isArray(reply.data)) throw new Error('The reply has no options.');
  return reply.data.map((item: Record<string, unknown> | null) => ({
    label: String(item?.[data.propertyLabel ?? ''] ?? ''),
    value: item?.[data.propertyValue ?? ''],
    dataHelp: data.propertyDataHelp && String(item?.[data.propertyDataHelp] ?? ''),
  }));
}

/** The options of a radio field: its fixed list, or those that the operator's systems give for it. */
export function useRadioOptions({ component, idForm, onChange }: ChoiceFieldProps) {
  const { data = {} } = component;
  const [loaded, setLoaded] = useState<Option[]>();
  const [status, setStatus] = useState<'loading' | 'failed' | 'done'>(data.url ? 'loading' : 'done');

  const load = async () => {
    setStatus('loading');
    try {
      setLoaded(await loadOptions(data, idForm));
      setStatus('done');
    } catch {
      setStatus('failed');
    }
  };
  const start = useEffectEvent(() => {
    if (data.url) load();
  });
  // Runs on mount alone: a `url` that changes later isn't requested until `load` is called.
  useEffect(() => start(), []);

  /** A saved answer may have its value as text instead of a number, so the loaded option replaces it. */
  const chooseSaved = useEffectEvent((options: Option[]) => {
    const { currentValue } = data;
    if (!currentValue) return;
    const option = options.find(({ value }) => comparing(value, '==', checkValue(currentValue, 'value', null)));
    // An answer that already equals its option isn't stored and checked again.
    if (option && !isSameValue(option, currentValue)) onChange(option);
  });
  useEffect(() => {
    if (loaded) chooseSaved(loaded);
  }, [loaded]);

  // Empty while loading, but the fixed list after a failure. Options from an earlier load win over
  // both, even if a repeated load fails.
  const fixed = data.url && status !== 'failed' ? [] : data.sourceValues;
  return { options: loaded ?? fixed, status, load };
}
