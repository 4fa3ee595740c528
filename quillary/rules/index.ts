export type { RuleSource } from './conditions';
export { dependencies } from './dependencies';
export { isConditional, isDisabled, isHidden, isRequired } from './engines';
export { filterValues } from './filters';
