export { useMagicLink } from './useMagicLink';
