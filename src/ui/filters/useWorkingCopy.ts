import { useCallback, useState } from 'react';

/** A value to edit before it is applied. It is taken anew whenever its source changes. */
export function useWorkingCopy<Value>(source: Value) {
  const [copy, setCopy] = useState({ source, value: source });
  const edit = useCallback(
    (change: (value: Value) => Value) =>
      setCopy((last) => ({ source, value: change(last.source === source ? last.value : source) })),
    [source],
  );
  return [copy.source === source ? copy.value : source, edit] as const;
}
