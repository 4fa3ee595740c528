export { BoasVindas } from './BoasVindas';
