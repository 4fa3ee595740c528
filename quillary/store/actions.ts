/*
 * Builds the actions that change a form's state, and fixes which payload goes with which kind. The
 * creators all pass through `action`, which puts the form's id before the kind; the reducer for an
 * id matches the whole string. `Payloads` also types the reducer's handlers, so a new kind needs
 * an entry here and a handler there.
 */
import type { Field, FieldError, FieldUpdate, FormDefinition, FormState, LoadParams } from '../types';

interface Validation {
  components: Field[];
  errors: FieldError[];
  status: boolean;
  attention?: FormState['attention'];
  /**
   * Stored by VALIDATE_SUCCESS only; after VALIDATE_ERROR the state keeps the id it had.
   */
  idData?: string;
}

/** What each kind of action carries. */
export interface Payloads {
  SET_LOADING_FORM: boolean;
  LOAD_FORM: LoadParams & { carregando: boolean };
  SET_PARAMS: Partial<FormState>;
  CARREGAR_FORM_SUCCESS: FormDefinition & Partial<FormState>;
  CARREGAR_FORM_ERROR: string;
  UPDATE_COMPONENTS: FieldUpdate[];
  VALIDATE_SUCCESS: Validation;
  VALIDATE_ERROR: Validation;
}

/** An action belongs to one form: its type begins with the form's id. */
export interface FormAction<Kind extends keyof Payloads = keyof Payloads> {
  type: `${string}:${Kind}`;
  payload: Payloads[Kind];
}

/**
 * `Kind` ties the payload to the kind: 'LOAD_FORM' with id 'default' gives the type
 * 'default:LOAD_FORM' and accepts only that kind's payload.
 */
const action = <Kind extends keyof Payloads>(kind: Kind, payload: Payloads[Kind], id: string): FormAction<Kind> => ({
  type: `${id}:${kind}`,
  payload,
});

export const loadForm = (params: LoadParams, id: string) => action('LOAD_FORM', { ...params, carregando: true }, id);
export const setLoadingForm = (flag: boolean, id: string) => action('SET_LOADING_FORM', flag, id);
/** Changes the parameters of an open form. Its fields keep what was typed. */
export const setParams = (params: Partial<FormState>, id: string) => action('SET_PARAMS', params, id);
export const carregarFormSuccess = (form: Payloads['CARREGAR_FORM_SUCCESS'], id: string) =>
  action('CARREGAR_FORM_SUCCESS', form, id);
export const carregarFormError = (message: string, id: string) => action('CARREGAR_FORM_ERROR', message, id);
export const updateComponents = (updates: FieldUpdate[], id: string) => action('UPDATE_COMPONENTS', updates, id);
export const validateSucces = (result: Validation, id: string) => action('VALIDATE_SUCCESS', result, id);
export const validateError = (result: Validation, id: string) => action('VALIDATE_ERROR', result, id);
