export type { RuleSource } from './conditions';
export { dependencies, isConditional, isDisabled, isHidden, isRequired, isShown } from './engines';
export { filterValues } from './filters';
