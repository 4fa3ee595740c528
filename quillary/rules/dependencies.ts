import { oncePer } from '../helpers/oncePer';
import type { Condition, Field } from '../types';

const keysOf = ({ typeWhen, when, typeCondition, value }: Condition) => [
  typeWhen === 'component' && when,
  typeCondition === 'component' && value,
];

/** Keys of the fields that decide whether this field or group is required, hidden or disabled. */
export const dependencies = oncePer(({ validate, rule }: Field): string[] => {
  const rules = [validate?.requiredConditional, rule?.hiddenConditional, rule?.disabledConditional];
  const conditions = rules.flat(2).filter((condition) => condition && typeof condition === 'object');
  const keys = conditions.flatMap((condition) => keysOf(condition as Condition));
  return [...new Set(keys.filter((key) => typeof key === 'string'))];
});
