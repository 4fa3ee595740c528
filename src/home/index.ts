export { HeaderRiruViv } from './HeaderRiruViv';
export { useNotification } from './useNotification';
