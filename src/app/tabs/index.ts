export { LoginStackScreen } from './LoginStackScreen';
export { Routes } from './Routes';
export { GrupoStackScreen, ServicoStackScreen } from './ServicoStackScreen';
