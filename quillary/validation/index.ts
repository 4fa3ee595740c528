export { isDisabled, isHidden, isRequired } from '../rules';
export { getKeyCustom, getSourceByInjectedJson, isValidSourceOptions } from './prefill';
export { validate } from './validate';
