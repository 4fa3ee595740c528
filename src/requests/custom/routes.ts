import type { RegistroParams } from '../../core/navigation/routes';

/** `idRegistro` is a request for the detail, and a task for the chatbot. */
export interface EspecificaParams extends RegistroParams {
  idOcorrencia?: string | number;
  titulo?: string;
}

export type EspecificaRoutes = {
  FuncionalidadeEspecificaStack: EspecificaParams | undefined;
  Detalhe_9000: EspecificaParams;
  SolicitacoesStack: undefined;
};
