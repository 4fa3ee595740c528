export type TipoStepPesquisa = 'termo_uso' | 'form_identificacao' | 'questionario' | 'encerramento';

export interface StepPesquisa {
  tipo?: string;
  /** The id of the terms, the form or the questionnaire. */
  idRecurso?: string;
  parametros?: { titulo?: string; descricao?: string };
}

export interface TemplatePesquisa {
  steps?: StepPesquisa[];
}

/** The data in a survey's record id. They are sent back to the server unchanged. */
export interface TemplateData {
  pesquisaEnvioId?: string | number;
  idTemplatePesquisa?: unknown;
  canal?: unknown;
}

export interface PayloadEnvioPesquisa extends TemplateData {
  clientKey?: string;
  steps: (Pick<StepPesquisa, 'tipo' | 'idRecurso'> & { data: object })[];
}
