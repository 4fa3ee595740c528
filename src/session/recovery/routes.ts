export type RecoveryRoutes = {
  Identificacao: object | undefined;
  ConfirmarIdentidade: undefined;
  ConfirmarCodigo: undefined;
  NovaSenha: undefined;
  IntroducaoQuestionario: undefined;
  Questionario: undefined;
  ErroQuestionario: undefined;
};

// The recovery's workers lead from step to step.
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RecoveryRoutes {}
  }
}
