export * from './actions';
export { type FormThunk, forgetForm, getFormState, store } from './container';
export { updateFields } from './reducer';
export { useForm } from './useForm';
