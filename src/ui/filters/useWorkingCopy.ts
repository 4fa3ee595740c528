import { useCallback, useState } from 'react';

/** A copy of a value, to edit before it is applied. A new source replaces the copy. */
export function useWorkingCopy<Value>(source: Value) {
  const [copy, setCopy] = useState({ source, value: source });
  const edit = useCallback(
    (change: (value: Value) => Value) =>
      setCopy((last) => ({ source, value: change(last.source === source ? last.value : source) })),
    [source],
  );
  return [copy.source === source ? copy.value : source, edit] as const;
}
