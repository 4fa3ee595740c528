import { lazyScreen } from '../navigation/lazyScreen';
import type { TelaNavegacao } from './types';

interface AcessoScreen extends TelaNavegacao {
  /** Where the access configuration keeps the screen's entry. */
  key: string;
}

export const EnumAcessoScreens = { login: '01', primeiroAcesso: '02' } as const;

/** The screens by which a visitor gets in, in the order in which navigators register them. */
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
