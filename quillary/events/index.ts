export { applyEvents } from './applyEvents';
export { comparing, isSameValue } from './compare';
export { findComponentByKey, flatFields } from './fields';
export { mountApiRequest } from './request';
export { getTypeByComponent, isKnownType } from './values';
