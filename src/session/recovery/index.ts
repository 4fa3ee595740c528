export { RecuperarSenhaStack } from './RecuperarSenhaStack';
