import type { Action, Reducer } from 'redux';
import { logInfo } from '../crash';

export type Slices = Record<string, unknown>;

export const restoreSlices = (slices: Record<string, Slices>) => ({ type: 'persist/RESTORE', slices }) as const;
const isRestore = (action: Action): action is ReturnType<typeof restoreSlices> => action.type === 'persist/RESTORE';

export const isRecord = (value: unknown): value is Slices =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Whether a stored field has the same kind of value as the present slice. If not, it comes from an older version and is
 * ignored.
 */
const fits = (stored: unknown, current: unknown) => {
  if (Array.isArray(current)) return Array.isArray(stored);
  return isRecord(current) ? isRecord(stored) : true;
};

/**
 * The stored fields replace the present ones; other fields stay. `loading` becomes false, because that load has ended.
 */
function mergeSlice(current: Slices, stored: Slices): Slices {
  const merged = { ...current };
  for (const [field, value] of Object.entries(stored)) {
    if (fits(value, current[field])) merged[field] = field === 'loading' ? false : value;
    else logInfo(`stored state: field ${field} has another shape and is left out`);
  }
  return merged;
}

/** Adds an action to the reducer that puts stored slices into the state. */
export function withRestore<S>(reducer: Reducer<S>): Reducer<S> {
  return (state, action) => {
    if (!isRestore(action) || !isRecord(state)) return reducer(state, action);
    const next: Slices = { ...state };
    for (const [slice, stored] of Object.entries(action.slices)) {
      const current = next[slice];
      if (isRecord(current)) next[slice] = mergeSlice(current, stored);
    }
    return next as S;
  };
}
