import { lazyScreen } from '../navigation/lazyScreen';
import type { TelaNavegacao } from './types';

interface AcessoScreen extends TelaNavegacao {
  /** Key of the screen's entry in the access configuration. */
  key: string;
}

export const EnumAcessoScreens = { login: '01', primeiroAcesso: '02' } as const;

/** The screens that a visitor needs to log in, in the order in which navigators register them. */
export const acessoScreens: readonly AcessoScreen[] = [
  { key: 'boasVindas', name: 'BoasVindas', component: lazyScreen('BoasVindas'), headerShow: false },
  {
    id: EnumAcessoScreens.login,
    key: 'login',
    name: 'Login',
    component: lazyScreen('Login'),
    headerShow: true,
  },
  {
    id: EnumAcessoScreens.primeiroAcesso,
    key: 'primeiroAcesso',
    name: 'PrimeiroAcesso',
    component: lazyScreen('PrimeiroAcesso'),
    headerShow: true,
  },
  { key: 'recuperarSenha', name: 'RecuperarSenha', component: lazyScreen('RecuperarSenhaStack'), headerShow: false },
  { key: 'centralDeAjuda', name: 'CentralDeAjuda', component: lazyScreen('CentralDeAjuda'), headerShow: true },
];

export const isAccessScreen = (route: string) => acessoScreens.some(({ name }) => name === route);
