export { getKeyCustom, getSourceByInjectedJson, isValidSourceOptions } from './prefill';
export { validate } from './validate';
