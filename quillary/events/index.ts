export { applyEvents } from './applyEvents';
export { comparing, isSameValue } from './compare';
export {
  findComponentByKey,
  flatFields,
  getTypeByComponent,
} from './fields';
export { mountApiRequest } from './request';
