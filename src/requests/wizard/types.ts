import type { FamiliarLinha } from '../../core/member';
import type { ConfiguracaoFuncionalidade, Numerico, Talvez } from '../../core/types';
import type { FormValues } from '../../forms';

type Id = string | number;

export const EnumTipoStepSolicitacao = {
  grupoFamiliar: 'grupo_familiar',
  tipoSolicitacao: 'template_tipo',
  formulario: 'formulario',
  encerramento: 'encerramento',
  termoDeUso: 'termos',
  identificacao: 'identificacao',
} as const;

export interface FormularioStepConfig {
  idForm?: string;
  titulo?: string;
  descricao?: string;
  entradasMultiplas?: boolean;
  entradasMaximas?: Numerico;
  /** Set only for the form of a chosen kind of request. */
  formData?: FormValues[];
}

/** A kind of request. */
export interface TipoSolicitacaoTemplate {
  idSolicitacaoTemplateTipo?: Id;
  assunto?: string;
  /** HTML, shown before the form. */
  instrucoes?: string;
  formulario?: FormularioStepConfig;
  idConfigClienteAssunto?: Id;
}

/** What the member gave in a step: a person or contract, a kind of request, or answers. */
export interface StepValue extends Partial<FamiliarLinha>, TipoSolicitacaoTemplate {
  formData?: FormValues[];
  /** Only after the choice of a person: the later steps as the member left them for others. */
  setAside?: Record<string, StepSolicitacao[]>;
}

/** If `solicitacaoTemplateTipo` is empty, the step itself is the only kind of request. */
export interface StepSolicitacao extends TipoSolicitacaoTemplate {
  tipo?: string;
  ordem?: Numerico;
  titulo?: string;
  descricao?: string;
  idSolicitacaoTemplateStep?: Id;
  solicitacaoTemplateTipo?: TipoSolicitacaoTemplate[];
  idTermosUso?: string;
  mostraProtocolo?: boolean;
  data?: StepValue;
}

/** The parameters with which a screen opens the wizard. */
export interface TemplateSolicitacaoParams {
  idTemplateSolicitacao: Id | undefined;
  idFuncionalidade: Id | undefined;
  idTipoOcorrencia: Id | undefined;
  /** Further data that can fill the forms. */
  dataDriver?: Talvez<Record<string, unknown>>;
  configFuncionalidade?: Talvez<ConfiguracaoFuncionalidade>;
}

export interface TemplateSolicitacaoConfig extends Partial<TemplateSolicitacaoParams> {
  /** Every loaded template has this key. */
  chave?: string;
  idConfigClienteAssunto?: Id;
  steps?: StepSolicitacao[];
}

/** A step with its index. If the template has no such step, only the index is set. */
export interface StepRecord extends StepSolicitacao {
  step: number;
  idFuncionalidade?: Id;
  idTipoOcorrencia?: Id;
}
