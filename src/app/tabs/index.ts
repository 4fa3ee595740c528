export { LoginStackScreen } from './LoginStackScreen';
export { Routes } from './Routes';
export { ServicoStackScreen } from './ServicoStackScreen';
