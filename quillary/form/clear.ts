import { type FormThunk, setParams, store } from '../store';
import type { FormState, Prefill } from '../types';
import { prepare } from './prepare';

/** The form as it was before anybody typed: filled with the injected data alone. */
const blank = (form: FormState, json: Prefill['json'] = null): FormState => ({
  ...prepare(form, { json }),
  filledFrom: { formData: null, json },
  errors: [],
});

/** Empties a form whose answers were accepted: each field is back at its start. */
export const clearValues =
  (id: string): FormThunk =>
  (dispatch, getState) => {
    const form = getState()[id];
    if (form) dispatch(setParams(blank(form, form.filledFrom?.json), id));
  };

/**
 * Empties everything that the library holds of a member. The definitions stay: a form for visitors may be on the
 * screen already.
 */
export function clearForms() {
  for (const [id, form] of Object.entries(store.getState())) {
    const auth = { ...form.auth, authorization: null, chaveUnica: null };
    const nothing = { json: {}, formData: {}, variables: {}, idData: '', status: false };
    store.dispatch(setParams({ ...blank(form), ...nothing, auth }, id));
  }
}
