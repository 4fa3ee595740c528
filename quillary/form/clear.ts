import { flatFields, isSameValue } from '../events';
import { type FormThunk, getFormState, setParams, store } from '../store';
import type { FormState, Prefill } from '../types';
import { prepare } from './prepare';

/** The form with its first values. */
const blank = (form: FormState, { formData = null, json = null }: Prefill = {}): FormState => ({
  ...prepare(form, { formData, json }),
  filledFrom: { formData, json },
  errors: [],
});

/** Fills a form from these data alone. */
export const restartForm =
  (id: string, prefill: Prefill): FormThunk =>
  (dispatch, getState) => {
    const form = getState()[id];
    if (form) dispatch(setParams(blank(form, prefill), id));
  };

/** Empties a form whose answers were accepted: each field gets its first value again. */
export const clearValues =
  (id: string): FormThunk =>
  (dispatch, getState) =>
    dispatch(restartForm(id, { json: getState()[id]?.filledFrom?.json }));

const valuesOf = ({ components }: FormState) => flatFields(components).map(({ data }) => data?.currentValue);

/** Whether the member, or the event of a field, has changed a form since it was filled. */
export function isChanged(id: string): boolean {
  const form = getFormState(id);
  return form !== undefined && !isSameValue(valuesOf(form), valuesOf(prepare(form, form.filledFrom ?? {})));
}

/**
 * Removes all data of a member from the library. The forms themselves stay, because a visitor's form may already be
 * open.
 */
export function clearForms() {
  for (const [id, form] of Object.entries(store.getState())) {
    const auth = { ...form.auth, authorization: null, chaveUnica: null };
    const nothing = { json: {}, formData: {}, variables: {}, idData: '', status: false };
    store.dispatch(setParams({ ...blank(form), ...nothing, auth }, id));
  }
}
