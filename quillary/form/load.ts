import { BaseApi } from '../client';
import { isSameValue } from '../events';
import { carregarFormError, carregarFormSuccess, type FormThunk } from '../store';
import type { FormDefinition, Prefill } from '../types';
import { prepare } from './prepare';

interface LoadRequest extends Prefill {
  clientKey: string;
  idForm: string;
  formVersion?: string | number | null;
  formReduxId: string;
  idSurvey?: string;
  /** Ignores this load if another one has ended first, since the member may already be typing. */
  onlyFirst?: boolean;
}

const toPrefill = (formData: Prefill['formData'], json: Prefill['json']): Prefill => ({
  formData: formData ?? null,
  json: json ?? null,
});

/** Stores a definition, each field with its first value and its options. */
export function setComponents(
  definition: FormDefinition,
  formData: Prefill['formData'],
  json: Prefill['json'],
  id: string,
) {
  const filledFrom = toPrefill(formData, json);
  try {
    return carregarFormSuccess({ ...prepare(definition, filledFrom), filledFrom }, id);
  } catch {
    return carregarFormError('', id);
  }
}

/** The latest load of each form. Earlier ones are ignored, because they would overwrite what the member has typed. */
const newest = new Map<string, symbol>();

/** Fetches a form or survey. If that fails, the fields of an earlier load stay. */
export const carregarForm =
  ({
    clientKey,
    idForm,
    formVersion,
    formData,
    json,
    formReduxId,
    idSurvey,
    onlyFirst,
  }: LoadRequest): FormThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const load = Symbol();
    if (!onlyFirst) newest.set(formReduxId, load);
    try {
      const api = new BaseApi(formReduxId);
      const { status, data } = idSurvey
        ? await api.getSurvey(clientKey, idSurvey, formVersion)
        : await api.getFormVersion(clientKey, idForm, formVersion);
      if (newest.get(formReduxId) !== load && getState()[formReduxId]?.components.length) return;
      dispatch(status && data ? setComponents(data, formData, json, formReduxId) : carregarFormError('', formReduxId));
    } catch {
      dispatch(carregarFormError('', formReduxId));
    }
  };

/**
 * Fills a loaded form with new data, which replace what was typed. Does nothing if the data are the same as before, so
 * that the member's answers survive when the screen is drawn again.
 */
export const injectJSONByRender =
  ({ formData, json, formReduxId }: Prefill & { formReduxId: string }): FormThunk =>
  (dispatch, getState) => {
    const form = getState()[formReduxId];
    if (form && !isSameValue(form.filledFrom, toPrefill(formData, json))) {
      dispatch(setComponents(form, formData, json, formReduxId));
    }
  };
