export { getExtensionFromName, getItemType, getTypeDoc } from './classify';
export { listFormat, sizeDoc, speedTranferDoc } from './texts';
export { convertByteToMb, limitsOf, validate } from './validate';
