export { useNotification } from './useNotification';
