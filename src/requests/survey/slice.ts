import type { RootState } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import type { PayloadEnvioPesquisa, StepPesquisa, TemplateData, TemplatePesquisa, TipoStepPesquisa } from './types';

interface State {
  /** The answers are being sent. */
  loading: boolean;
  error: ResponseApi | null;
  activeStep: number;
  config: TemplatePesquisa | null;
  payloadEnvioPesquisa: PayloadEnvioPesquisa;
}

const initialState: State = {
  loading: false,
  error: null,
  activeStep: 0,
  config: null,
  payloadEnvioPesquisa: { pesquisaEnvioId: '', clientKey: '', canal: '', steps: [] },
};

const action = <Name extends string, Payload>(name: Name, payload: Payload) =>
  ({ type: `templatePesquisa/${name}`, payload }) as const;

export const loadConfig = (payload: { config: TemplatePesquisa; templateData: TemplateData; clientKey?: string }) =>
  action('loadConfig', payload);
export const setFormIdentificacaoData = (payload: { data: object }) => action('setFormIdentificacaoData', payload);
export const setRespostaQuestionario = (payload: { data: object }) => action('setRespostaQuestionario', payload);
export const setLoading = (loading: boolean) => action('setLoading', loading);
export const setError = (error: ResponseApi | null) => action('setError', error);
export const incrementStep = () => action('incrementStep', undefined);
export const resetState = () => action('resetState', undefined);

type Action = ReturnType<
  | typeof loadConfig
  | typeof setFormIdentificacaoData
  | typeof setRespostaQuestionario
  | typeof setLoading
  | typeof setError
  | typeof incrementStep
  | typeof resetState
>;

export const findStep = (config: State['config'], kind: TipoStepPesquisa) =>
  config?.steps?.find(({ tipo }) => tipo === kind);

/** The active step if it is of this kind, as a survey may have two of them; otherwise the first one. */
function findCurrent({ config, activeStep }: State, kind: TipoStepPesquisa) {
  const active = config?.steps?.[activeStep];
  return active?.tipo === kind ? active : findStep(config, kind);
}

/** Replaces the step's earlier answer, since after a failed sending the member confirms the step again. */
function answer(state: State, tipo: TipoStepPesquisa, data: object): State {
  const step = findCurrent(state, tipo);
  if (!step) return state;
  const { idRecurso } = step;
  const isSame = (entry: StepPesquisa) => entry.tipo === tipo && entry.idRecurso === idRecurso;
  const others = state.payloadEnvioPesquisa.steps.filter((entry) => !isSame(entry));
  const steps = [...others, { tipo, idRecurso, data }];
  return { ...state, payloadEnvioPesquisa: { ...state.payloadEnvioPesquisa, steps } };
}

export function templatePesquisaReducer(state = initialState, { type, payload }: Action): State {
  switch (type) {
    case 'templatePesquisa/loadConfig': {
      const { config, clientKey, templateData } = payload;
      const { pesquisaEnvioId, canal, idTemplatePesquisa } = templateData;
      const ids = { pesquisaEnvioId, clientKey, canal, idTemplatePesquisa };
      return { ...state, config, payloadEnvioPesquisa: { ...state.payloadEnvioPesquisa, ...ids } };
    }
    case 'templatePesquisa/setFormIdentificacaoData':
      return answer(state, 'form_identificacao', payload.data);
    case 'templatePesquisa/setRespostaQuestionario':
      return answer(state, 'questionario', payload.data);
    case 'templatePesquisa/setLoading':
      return { ...state, loading: payload };
    case 'templatePesquisa/setError':
      return { ...state, error: payload };
    case 'templatePesquisa/incrementStep':
      return { ...state, activeStep: state.activeStep + 1 };
    case 'templatePesquisa/resetState':
      return initialState;
    default:
      return state;
  }
}

export const getConfig = (state: RootState) => state.templatePesquisa.config;
export const getSteps = (state: RootState) => getConfig(state)?.steps;
export const getActiveStep = (state: RootState) => state.templatePesquisa.activeStep;
export const getStepTitle = (state: RootState) => getSteps(state)?.[getActiveStep(state)]?.parametros?.titulo;
export const getPayloadEnvio = (state: RootState) => state.templatePesquisa.payloadEnvioPesquisa;
export const getLoading = (state: RootState) => state.templatePesquisa.loading;
export const getError = (state: RootState) => state.templatePesquisa.error;

const resourceOf = (kind: TipoStepPesquisa) => (state: RootState) =>
  findCurrent(state.templatePesquisa, kind)?.idRecurso ?? null;

export const getIdTermo = resourceOf('termo_uso');
export const getIdFormIdentificacao = resourceOf('form_identificacao');
export const getIdQuestionario = resourceOf('questionario');
export const getParamsStepEncerramento = (state: RootState) =>
  findStep(getConfig(state), 'encerramento')?.parametros ?? null;
