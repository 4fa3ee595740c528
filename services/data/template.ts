/**
 * Describes a request or survey as plain data: a Template lists its steps, each step states its
 * kind in tipo and its place in ordem, and a form can hang on a step or on one of its selectable
 * types.
 */
interface RequestForm {
  idForm: string;
  titulo: string;
  descricao?: string;
  entradasMultiplas?: boolean;
  entradasMaximas?: number;
}

interface Step {
  tipo: 'grupo_familiar' | 'template_tipo' | 'formulario' | 'termos' | 'encerramento' | 'identificacao';
  ordem: number;
  titulo: string;
  descricao?: string;
  idSolicitacaoTemplateStep?: string;
  formulario?: RequestForm;
  solicitacaoTemplateTipo?: {
    idSolicitacaoTemplateTipo: string;
    assunto: string;
    instrucoes?: string;
    idConfigClienteAssunto?: string;
    formulario?: RequestForm;
  }[];
  idTermosUso?: string;
  mostraProtocolo?: boolean;
}

/** The recipe of a request or a survey. */
export interface Template {
  chave: string;
  idTemplateSolicitacao: string;
  idConfigClienteAssunto: string;
  steps: Step[];
}
