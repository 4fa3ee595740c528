export { getExtensionFromName, getItemType, getTypeDoc } from './classify';
export { delay } from './delay';
export { listFormat, sizeDoc, speedTranferDoc } from './texts';
export { acceptedFormats, convertByteToMb, defaultLimits, validate } from './validate';
