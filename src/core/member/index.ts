export * from './beneficiary';
export * from './familyGroup';
export * from './lookups';
export * from './useLogin';
