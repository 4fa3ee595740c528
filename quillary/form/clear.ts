import { flatFields } from '../events';
import { type FormThunk, setParams, store, updateComponents } from '../store';
import { prepare } from './prepare';

/** Empties a form whose answers were accepted: each field is back at its start. */
export const clearValues =
  (id: string): FormThunk =>
  (dispatch, getState) => {
    const fields = flatFields(getState()[id]?.components ?? []);
    const updates = fields.map(({ key, data }) => ({
      key,
      error: false as const,
      alert: false as const,
      data: { ...data, currentValue: data?.initialValue, filledValue: undefined },
    }));
    dispatch(updateComponents(updates, id));
  };

/**
 * Empties everything that the library holds of a member. The definitions stay: a form for visitors may be on the
 * screen already.
 */
export function clearForms() {
  for (const [id, form] of Object.entries(store.getState())) {
    const blank = prepare(form, {});
    const auth = { ...form.auth, authorization: null, chaveUnica: null };
    const nothing = { json: {}, formData: {}, variables: {}, idData: '', errors: [], status: false };
    store.dispatch(setParams({ ...blank, ...nothing, auth, filledFrom: undefined }, id));
  }
}
