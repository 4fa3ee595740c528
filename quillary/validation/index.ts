export { getKeyCustom, getSourceByInjectedJson, hasArrived, isValidSourceOptions } from './prefill';
export { validate } from './validate';
