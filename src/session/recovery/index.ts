export { RecuperarSenhaStack } from './RecuperarSenhaStack';
export { SucessoPage } from './SucessoPage';
