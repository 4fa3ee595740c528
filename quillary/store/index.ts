export * from './actions';
export { type FormDispatch, type FormsState, type FormThunk, getFormState, store } from './container';
export { useForm } from './useForm';
