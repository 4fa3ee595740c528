export { PerfilStackScreen } from './PerfilStackScreen';
