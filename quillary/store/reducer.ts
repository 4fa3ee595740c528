/*
 * Computes the next state of a form from an action. `formReducer` looks the action's type up among
 * one form's kinds and hands the payload to its handler, which returns a copy with some parts
 * replaced. Updates to single fields go through `updateFields`, which also reaches fields inside
 * groups and reuses the entries it didn't touch.
 */
import type { Field, FieldUpdate, FormState } from '../types';
import type { FormAction, Payloads } from './actions';

/**
 * Every form starts from this same object, so handlers must copy it and never change it in place.
 */
const initialState: FormState = {
  auth: { bundle: null, authorization: null },
  carregando: true,
  primaryColor: '#006FB9',
  errorColor: '#FF0000',
  alertColor: '#E6A23C',
  readOnly: false,
  formVersion: '',
  idData: '',
  components: [],
  errorMessages: {},
  json: {},
  variables: {},
  errors: [],
  errorLoadForm: '',
  status: false,
};

/** Fields without an update stay the same objects, so that only changed fields are redrawn. */
function updateField(entries: Field[], update: FieldUpdate): Field[] {
  let changed = false;
  const updated = entries.map((entry) => {
    const components = entry.components && updateField(entry.components, update);
    // For a field without inner fields both sides are undefined, so the key alone decides.
    if (entry.key !== update.key && components === entry.components) return entry;
    changed = true;
    const inside = components ? { ...entry, components } : entry;
    // The merge is shallow: an update that carries `data` replaces the whole `data` of the entry.
    return entry.key === update.key ? { ...inside, ...update } : inside;
  });
  // Returning the old list lets the group above see that nothing inside it changed.
  return changed ? updated : entries;
}

/** Merges each update into the field or group with its key. */
export const updateFields = (entries: Field[], updates: FieldUpdate[]) => updates.reduce(updateField, entries);

type Handlers = { [Kind in keyof Payloads]: (state: FormState, payload: Payloads[Kind]) => FormState };

const handlers: Handlers = {
  SET_LOADING_FORM: (state, carregando) => ({ ...state, carregando }),
  LOAD_FORM: (state, params) => ({ ...state, ...params }),
  SET_PARAMS: (state, params) => ({ ...state, ...params }),
  CARREGAR_FORM_SUCCESS: (state, form) => ({ ...state, ...form, carregando: false }),
  CARREGAR_FORM_ERROR: (state, errorLoadForm) => ({ ...state, errorLoadForm, carregando: false }),
  UPDATE_COMPONENTS: (state, updates) => ({ ...state, components: updateFields(state.components, updates) }),
  VALIDATE_SUCCESS: (state, { components, status, idData }) => ({
    ...state,
    components,
    status,
    idData,
    errors: [],
    carregando: false,
  }),
  VALIDATE_ERROR: (state, { components, errors, status, attention }) => ({
    ...state,
    components,
    errors,
    status,
    attention,
    carregando: false,
  }),
};

/** Handles the actions of the form with this id and no other. */
export const formReducer = (id: string) => {
  const kinds = Object.entries(handlers) as [string, (state: FormState, payload: unknown) => FormState][];
  const byType = new Map(kinds.map(([kind, handle]) => [`${id}:${kind}`, handle]));
  // An action of another form, or of an unknown kind, gives back the same state object.
  return (state = initialState, action: FormAction): FormState =>
    byType.get(action.type)?.(state, action.payload) ?? state;
};
