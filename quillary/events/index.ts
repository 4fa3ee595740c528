export { applyEvents, getCustomValues } from './applyEvents';
export { comparing, comparingDate, isSameValue, validateValueByType } from './compare';
export {
  findComponentByKey,
  flatFields,
  getTypeByComponent,
  isArrayComponent,
  isObjectComponent,
  mapComponents,
} from './fields';
export { mountApiRequest } from './request';
