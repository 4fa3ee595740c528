import { useState } from 'react';

/** A copy of a value, to edit until it is applied. If the source changes, the copy is replaced. */
export function useWorkingCopy<Value>(source: Value) {
  const [copy, setCopy] = useState({ source, value: source });
  if (copy.source !== source) setCopy({ source, value: source });
  const edit = (change: (value: Value) => Value) => setCopy((last) => ({ ...last, value: change(last.value) }));
  return [copy.value, edit] as const;
}
