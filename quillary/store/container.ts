import { applyMiddleware, legacy_createStore, type Middleware } from 'redux';
import type { FormState } from '../types';
import type { FormAction } from './actions';
import { formReducer } from './reducer';

/** One entry for each loaded form. */
type FormsState = Record<string, FormState>;

/** A function can be dispatched too; it gets `dispatch` and `getState`. */
export type FormThunk<Result = void> = (dispatch: FormDispatch, getState: () => FormsState) => Result;

interface FormDispatch {
  <Action extends FormAction>(action: Action): Action;
  <Result>(thunk: FormThunk<Result>): Result;
}

const runFunctions: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function' ? action(dispatch, getState) : next(action);

const forms = new Map([['default', formReducer('default')]]);
const rootReducer = (state: FormsState = {}, action: FormAction): FormsState =>
  Object.fromEntries([...forms].map(([id, reduce]) => [id, reduce(state[id], action)]));
const container = legacy_createStore(rootReducer, applyMiddleware(runFunctions));

/** The library's own store, apart from the application's. Nothing in it is saved on the phone. */
export const store = {
  getState: container.getState,
  dispatch: container.dispatch as FormDispatch,
  subscribe: container.subscribe,
  /** Adds a form to the state. If it is there already, it keeps its values. */
  injectReducer(id: string) {
    forms.set(id, formReducer(id));
    container.replaceReducer(rootReducer);
  },
};

/** Removes a form whose last screen has closed. Actions that still arrive for it are ignored. */
export function forgetForm(id: string) {
  forms.delete(id);
  container.replaceReducer(rootReducer);
}

/** State of one form, or nothing when it was never loaded. */
export const getFormState = (id: string): FormState | undefined => store.getState()[id];
