export * from './actions';
export { type FormDispatch, type FormsState, type FormThunk, getFormState, store } from './container';
export { updateFields } from './reducer';
export { useForm } from './useForm';
