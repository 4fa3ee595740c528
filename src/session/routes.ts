/** The screens for login and logout. They are in the root stack, and some also in a tab. */
export type SessionRoutes = {
  Sandbox: undefined;
  BoasVindas: undefined;
  Login: undefined;
  PrimeiroAcesso: undefined;
  RecuperarSenha: undefined;
  CentralDeAjuda: undefined;
  SucessoPage: undefined;
  BiometricValidation: undefined;
  ConviteAtiverBiometria: undefined;
  AtivarBiometria: undefined;
  SucessoAtivarBiometria: {
    /** The screen that replaces this one. Without it the button goes back. */
    nextScreen?: 'AtivarNotificacao' | 'TabInicial';
    buttonText?: string;
  };
  TermosUso: { idTermosUso?: string } | undefined;
  Logout: { sairSandbox?: boolean } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SessionRoutes {}
  }
}
