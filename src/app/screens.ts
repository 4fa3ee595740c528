import { findScreenLoader, registerScreens } from '../core/navigation/screens';

/** Where each screen's code is. It loads when the screen first opens; a feature adds its own here. */
export const registerFeatureScreens = () =>
  registerScreens({
    Sandbox: () => require('../session/sandbox').SandboxStack,
    BoasVindas: () => require('../session/welcome').BoasVindas,
    Login: () => require('../session/login').Login,
    Logout: () => require('../session/logout').Logout,
    PrimeiroAcesso: () => require('../session/firstAccess').PrimeiroAcesso,
    RecuperarSenhaStack: () => require('../session/recovery').RecuperarSenhaStack,
    CentralDeAjuda: () => require('../session/helpCentre').CentralDeAjuda,
    SucessoPage: () => require('../session/recovery').SucessoPage,
    BiometricValidation: () => require('../session/biometrics/BiometricValidation').BiometricValidation,
    ConviteAtiverBiometria: () => require('../session/biometrics/ConviteAtiverBiometria').ConviteAtiverBiometria,
    SucessoAtivarBiometria: () => require('../session/biometrics/SucessoAtivarBiometria').SucessoAtivarBiometria,
    AtivarBiometria: () => require('../session/biometrics/AtivarBiometriaScreen').AtivarBiometriaScreen,
    AtivarNotificacao: () => require('../home/AtivarNotificacao').AtivarNotificacao,
    DashboardScreen: () => require('../dashboard').DashboardScreen,
    GrupoDeFuncionalidadePage: () => require('../dashboard').GrupoDeFuncionalidadePage,
    PerfilStackScreen: () => require('../profile').PerfilStackScreen,
    TermosUso: () => require('../session/terms').TermoUso,
    VideoFullscreen: () => require('../landscape').VideoFullscreen,
    BarCode: () => require('../landscape').BarCode,
    CalendarListComponent: () => require('../ui/calendar/CalendarListScreen').CalendarListComponent,
    Routes: () => require('./tabs').Routes,
    ServicoStackScreen: () => require('./tabs').ServicoStackScreen,
    LoginStackScreen: () => require('./tabs').LoginStackScreen,
  });

/** Evaluates the code of the first screen while the session key is waited for. */
export function prepareFirstScreen() {
  const timer = setTimeout(() => {
    require('./InitialStackScreen');
    findScreenLoader('BoasVindas')?.();
  }, 0);
  return () => clearTimeout(timer);
}
