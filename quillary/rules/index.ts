export type { RuleSource } from './conditions';
export {
  dependencies,
  findSources,
  findUnasked,
  isConditional,
  isDisabled,
  isHidden,
  isRequired,
  isShown,
} from './engines';
export { filterValues } from './filters';
