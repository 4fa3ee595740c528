export type RecoveryRoutes = {
  Identificacao: object | undefined;
  ConfirmarIdentidade: undefined;
  ConfirmarCodigo: undefined;
  NovaSenha: undefined;
  IntroducaoQuestionario: undefined;
  Questionario: undefined;
  ErroQuestionario: undefined;
};

// Declared globally, because the recovery's workers open these screens too.
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RecoveryRoutes {}
  }
}
