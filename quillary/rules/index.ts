export type { RuleSource } from './conditions';
export { dependencies, isConditional, isDisabled, isHidden, isRequired } from './engines';
export { filterValues } from './filters';
