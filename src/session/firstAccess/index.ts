export { PrimeiroAcesso } from './PrimeiroAcesso';
