import type { NavigatorScreenParams } from '@react-navigation/native';

export const EnumRotasTemplatePesquisa = {
  LOAD_CONFIG: 'LoadConfig',
  TERMO_USO: 'TermoUso',
  FORM_IDENTIFICACAO: 'FormIdentificacao',
  QUESTIONARIO: 'Questionario',
  ENCERRAMENTO: 'Encerramento',
} as const;

export type TemplatePesquisaRoutes = {
  LoadConfig: { idRegistro: unknown } | undefined;
  TermoUso: undefined;
  FormIdentificacao: undefined;
  Questionario: undefined;
  Encerramento: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TemplatePesquisaStack: NavigatorScreenParams<TemplatePesquisaRoutes>;
    }
  }
}
