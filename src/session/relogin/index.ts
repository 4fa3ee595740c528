export { useRelogin } from './useRelogin';
