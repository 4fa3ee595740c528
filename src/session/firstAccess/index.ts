export { CentralDeAjuda } from './CentralDeAjuda';
export { PrimeiroAcesso } from './PrimeiroAcesso';
export { SucessoPage } from './SucessoPage';
