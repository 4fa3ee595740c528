import { useRef, useSyncExternalStore } from 'react';
import type { FormState } from '../types';
import { getFormState, store } from './container';

/** Reads from a form's state and draws again only when the selected part has changed. */
export function useForm<Part>(
  id: string,
  select: (form: FormState | undefined) => Part,
  same: (a: Part, b: Part) => boolean = Object.is,
): Part {
  const last = useRef<{ part: Part } | null>(null);
  const read = () => {
    const part = select(getFormState(id));
    if (!last.current || !same(last.current.part, part)) last.current = { part };
    return last.current.part;
  };
  return useSyncExternalStore(store.subscribe, read, read);
}
