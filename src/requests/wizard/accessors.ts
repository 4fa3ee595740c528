import type { FormValues } from '../../forms';
import {
  EnumTipoStepSolicitacao,
  type FormularioStepConfig,
  type StepRecord,
  type StepSolicitacao,
  type StepValue,
  type TemplateSolicitacaoConfig,
} from './types';

const { encerramento, ...shown } = EnumTipoStepSolicitacao;
const { formulario, grupoFamiliar, tipoSolicitacao } = shown;

/** Whether the wizard has a screen for this kind of step, before the request is sent. */
export const isShown = (step?: StepSolicitacao) => Object.values<unknown>(shown).includes(step?.tipo);

export const findStep = ({ steps }: TemplateSolicitacaoConfig, kind: string) =>
  steps?.find(({ tipo }) => tipo === kind);

export function toStepRecord(config: TemplateSolicitacaoConfig, step: number): StepRecord {
  const { idFuncionalidade, idTipoOcorrencia, steps } = config;
  return { idFuncionalidade, idTipoOcorrencia, step, ...steps?.[step] };
}

export const findConfigFormulario = (step: StepSolicitacao) =>
  step.tipo === tipoSolicitacao ? step.data?.formulario : step.formulario;

/** The form's id includes the step, so that two steps with the same form keep separate answers. */
export function toFormParams(record: StepRecord) {
  const idForm = findConfigFormulario(record)?.idForm;
  return { formCarregado: true, idForm, formReduxId: `${idForm}-step${record.step}` };
}

export const findFormData = ({ tipo, data }: StepSolicitacao) =>
  tipo === tipoSolicitacao ? data?.formulario?.formData : data?.formData;

export const findJSONFormulario = (step: StepSolicitacao, index = 0): FormValues | undefined =>
  step.tipo === formulario || step.tipo === tipoSolicitacao ? findFormData(step)?.[index] : {};

export const findTitulo = (step: StepSolicitacao) => (step.tipo === formulario ? step.formulario?.titulo : step.titulo);

export const hasFormData = (list?: FormValues[]): list is FormValues[] => Array.isArray(list) && list.length > 0;

/** Whether the member has filled in something, for the chosen person or for another. */
export const hasAnswers = (steps: StepSolicitacao[] = []): boolean =>
  steps.some((step) => hasFormData(findFormData(step)) || Object.values(step.data?.setAside ?? {}).some(hasAnswers));

export const hasEntradasMultiplas = (form?: FormularioStepConfig) => Boolean(form?.entradasMultiplas);

export function findBeneficiarioTemplateSolicitacao(
  config: TemplateSolicitacaoConfig,
): Pick<StepValue, 'chaveUnica' | 'numeroContrato' | 'integracao'> {
  const step = findStep(config, grupoFamiliar);
  if (!step) return {};
  const { chaveUnica, numeroContrato, integracao } = step.data ?? {};
  return { chaveUnica, numeroContrato, integracao };
}

export const getTipoSolicitacao = (config: TemplateSolicitacaoConfig) =>
  findStep(config, tipoSolicitacao)?.data?.idSolicitacaoTemplateTipo;
