import type { TemplateSolicitacaoParams } from './types';

export type TemplateSolicitacaoRoutes = {
  TemplateSolicitacao: undefined;
  StepTemplateSolicitacao: { step: number };
  InformativoTipoSolicitacao: { step: number };
  FormularioSolicitacao: { step: number };
  MultiplasEntradasSolicitacao: { step: number };
  EncerramentoSolicitacao: { titulo?: string; mensagem?: string; protocolo?: string | number };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TemplateSolicitacaoStack: TemplateSolicitacaoParams;
      TemplateSolicitacaoWithoutLoginStack: TemplateSolicitacaoParams;
    }
  }
}
