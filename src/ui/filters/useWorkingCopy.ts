import { useCallback, useState } from 'react';

/** A copy of a value, to edit until it is applied. If the source changes, the copy is replaced. */
export function useWorkingCopy<Value>(source: Value) {
  const [copy, setCopy] = useState({ source, value: source });
  const edit = useCallback(
    (change: (value: Value) => Value) =>
      setCopy((last) => ({ source, value: change(last.source === source ? last.value : source) })),
    [source],
  );
  return [copy.source === source ? copy.value : source, edit] as const;
}
