import type { RootState } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import type { FormValues } from '../../forms';
import { findBeneficiarioTemplateSolicitacao, getTipoSolicitacao, hasEntradasMultiplas } from './accessors';
import {
  EnumTipoStepSolicitacao,
  type FormularioStepConfig,
  type StepSolicitacao,
  type StepValue,
  type TemplateSolicitacaoConfig,
  type TemplateSolicitacaoParams,
} from './types';

interface State {
  data: TemplateSolicitacaoConfig;
  error: ResponseApi | Error | false | null;
  /** The template is loading, or the request is being sent. */
  loading: boolean;
  /** The request has been sent. */
  finalizado: boolean;
}

const initialState: State = { data: { dataDriver: {} }, error: false, loading: true, finalizado: false };

const action = <Name extends string, Payload>(name: Name, payload: Payload) =>
  ({ type: `TEMPLATE_SOLICITACAO:${name}`, payload }) as const;

const { formulario, grupoFamiliar, tipoSolicitacao } = EnumTipoStepSolicitacao;

type OfStep<Value> = { step: number; value: Value };

const withFreshValue = (step: StepSolicitacao): StepSolicitacao => ({
  ...step,
  data: step.tipo === formulario ? { formData: [] } : {},
});

export const setConfigTemplateSolicitacao = (params: TemplateSolicitacaoParams) => action('SET_CONFIG_SAGA', params);
export const setConfigTemplateSolicitacaoSuccess = (config: TemplateSolicitacaoConfig) =>
  action('SET_CONFIG_SUCCESS', { ...config, steps: config.steps?.map(withFreshValue) });
export const setConfigTemplateSolicitacaoError = (error: ResponseApi | Error) => action('SET_CONFIG_ERROR', error);
export const setLoadingSolicitacao = (loading: boolean) => action('SET_LOADING', loading);
export const setStepValues = (payload: OfStep<StepValue>) => action('SET_VALUE', payload);
export const addFormularioSolicitacao = (payload: OfStep<FormValues>) => action('ADD_FORMULARIO', payload);
export const addFormularioTipoSolicitacao = (payload: OfStep<FormValues>) =>
  action('ADD_FORMULARIO_TIPO_SOLICITACAO', payload);
export const removerFormularioSolicitacao = (payload: OfStep<number>) => action('REMOVE_FORMULARIO', payload);
export const removerFormularioTipoSolicitacao = (payload: OfStep<number>) =>
  action('REMOVE_FORMULARIO_TIPO_SOLICITACAO', payload);
export const removerAllFormularioSolicitacao = (payload: { step: number }) => action('REMOVE_ALL_FORMULARIO', payload);
export const removerAllFormularioTipoSolicitacao = (payload: { step: number }) =>
  action('REMOVE_ALL_FORMULARIO_TIPO_SOLICITACAO', payload);
export const finalizarSolicitacao = () => action('FINALIZAR', true);
export const clearConfigTemplateSolicitacao = () => action('CLEAR_CONFIG', {});

type Action = ReturnType<
  | typeof setConfigTemplateSolicitacaoSuccess
  | typeof setConfigTemplateSolicitacaoError
  | typeof setLoadingSolicitacao
  | typeof setStepValues
  | typeof addFormularioSolicitacao
  | typeof addFormularioTipoSolicitacao
  | typeof removerFormularioSolicitacao
  | typeof removerFormularioTipoSolicitacao
  | typeof removerAllFormularioSolicitacao
  | typeof removerAllFormularioTipoSolicitacao
  | typeof finalizarSolicitacao
  | typeof clearConfigTemplateSolicitacao
>;

type Edit = (entries: FormValues[] | undefined, form?: FormularioStepConfig) => FormValues[] | undefined;

const add =
  (entry: FormValues): Edit =>
  (entries = [], form) =>
    hasEntradasMultiplas(form) ? [...entries, entry] : [entry];
const remove =
  (index: number): Edit =>
  (entries) =>
    entries?.filter((_, place) => place !== index);
const removeAll: Edit = (entries) => entries && [];

/** Ignores an index without a step. */
function changeValue(state: State, index: number, change: (step: StepSolicitacao) => StepValue | undefined): State {
  const { steps } = state.data;
  if (!steps?.[index]) return state;
  const changed = steps.map((step, place) => (place === index ? { ...step, data: change(step) } : step));
  return { ...state, data: { ...state.data, steps: changed } };
}

const editAnswers = (state: State, index: number, edit: Edit) =>
  changeValue(state, index, ({ data, formulario }) => ({ ...data, formData: edit(data?.formData, formulario) }));

const editAnswersOfKind = (state: State, index: number, edit: Edit) =>
  changeValue(state, index, ({ data }) => {
    const form = data?.formulario;
    return form ? { ...data, formulario: { ...form, formData: edit(form.formData, form) } } : data;
  });

/** The kind of request stays chosen. */
const withoutAnswers = (step: StepSolicitacao): StepSolicitacao =>
  step.tipo === tipoSolicitacao ? { ...step, data: { ...step.data, formulario: undefined } } : withFreshValue(step);

const ownerOf = ({ chaveUnica, numeroContrato }: StepValue = {}) => JSON.stringify([chaveUnica, numeroContrato]);

/** Later steps belong to a person and a contract. Those of others are set aside, until they are chosen again. */
function choosePerson(step: StepSolicitacao, later: StepSolicitacao[], value: StepValue) {
  const all = { ...step.data?.setAside, [ownerOf(step.data)]: later };
  const { [ownerOf(value)]: own = later.map(withoutAnswers), ...setAside } = all;
  return [{ ...step, data: { ...value, setAside } }, ...own];
}

/**
 * Another kind removes the answers in later forms, whoever they are for. Lists of entries stay, because the member sees
 * them there.
 */
function forOtherKind(step: StepSolicitacao): StepSolicitacao {
  const { tipo, formulario: form, data } = step;
  if (tipo === formulario && hasEntradasMultiplas(form)) return step;
  if (tipo !== grupoFamiliar) return withoutAnswers(step);
  const setAside = Object.entries(data?.setAside ?? {}).map(([owner, steps]) => [owner, steps.map(forOtherKind)]);
  return { ...step, data: { ...data, setAside: Object.fromEntries(setAside) } };
}

function chooseKind(step: StepSolicitacao, later: StepSolicitacao[], value: StepValue) {
  const isSame = step.data?.idSolicitacaoTemplateTipo === value.idSolicitacaoTemplateTipo;
  return [{ ...step, data: value }, ...(isSame ? later : later.map(forOtherKind))];
}

/** Ignores an index without a step. */
function choose(state: State, { step, value }: OfStep<StepValue>): State {
  const { steps = [] } = state.data;
  const [chosen, ...later] = steps.slice(step);
  if (!chosen) return state;
  const give = chosen.tipo === grupoFamiliar ? choosePerson : chooseKind;
  return { ...state, data: { ...state.data, steps: [...steps.slice(0, step), ...give(chosen, later, value)] } };
}

export function configTemplateSolicitacaoReducer(state = initialState, { type, payload }: Action): State {
  switch (type) {
    case 'TEMPLATE_SOLICITACAO:SET_CONFIG_SUCCESS':
      return { ...state, data: payload, error: false, loading: false };
    case 'TEMPLATE_SOLICITACAO:SET_CONFIG_ERROR':
      return { ...state, error: payload, loading: false };
    case 'TEMPLATE_SOLICITACAO:SET_LOADING':
      return { ...state, loading: payload };
    case 'TEMPLATE_SOLICITACAO:SET_VALUE':
      return choose(state, payload);
    case 'TEMPLATE_SOLICITACAO:ADD_FORMULARIO':
      return editAnswers(state, payload.step, add(payload.value));
    case 'TEMPLATE_SOLICITACAO:ADD_FORMULARIO_TIPO_SOLICITACAO':
      return editAnswersOfKind(state, payload.step, add(payload.value));
    case 'TEMPLATE_SOLICITACAO:REMOVE_FORMULARIO':
      return editAnswers(state, payload.step, remove(payload.value));
    case 'TEMPLATE_SOLICITACAO:REMOVE_FORMULARIO_TIPO_SOLICITACAO':
      return editAnswersOfKind(state, payload.step, remove(payload.value));
    case 'TEMPLATE_SOLICITACAO:REMOVE_ALL_FORMULARIO':
      return editAnswers(state, payload.step, removeAll);
    case 'TEMPLATE_SOLICITACAO:REMOVE_ALL_FORMULARIO_TIPO_SOLICITACAO':
      return editAnswersOfKind(state, payload.step, removeAll);
    case 'TEMPLATE_SOLICITACAO:FINALIZAR':
      return { ...initialState, finalizado: true };
    case 'TEMPLATE_SOLICITACAO:CLEAR_CONFIG':
      return { ...initialState, error: null };
    default:
      return state;
  }
}

export const getConfigTemplateSolicitacao = (state: RootState) => state.configTemplateSolicitacao.data;
export const getLoadingConfigTemplateSolicitacao = (state: RootState) => state.configTemplateSolicitacao.loading;
export const getErrorConfigTemplateSolicitacao = (state: RootState) => state.configTemplateSolicitacao.error;
export const getFinalizadoTemplateSolicitacao = (state: RootState) => state.configTemplateSolicitacao.finalizado;
/** The person chosen before a step. One who is chosen after it may be another this time. */
export const getBeneficiarioSelecionadoTemplateSolicitacao = (state: RootState, step: number) =>
  findBeneficiarioTemplateSolicitacao({ steps: getConfigTemplateSolicitacao(state).steps?.slice(0, step) });
export const getTipoSolicitacaoSelecionadoTemplateSolicitacao = (state: RootState) =>
  getTipoSolicitacao(getConfigTemplateSolicitacao(state));
export const getDataDriver = (state: RootState) => getConfigTemplateSolicitacao(state).dataDriver;

/** Whether the request is being sent: `loading` is true although the template has already loaded. */
export const getSendingSolicitacao = (state: RootState) =>
  getLoadingConfigTemplateSolicitacao(state) && Boolean(getConfigTemplateSolicitacao(state).chave);
