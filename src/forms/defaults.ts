import type { FormBuilderParams } from '../../quillary';
import { getEstiloFormBuilder } from '../core/colourScheme/slice';
import {
  ENVIROMENT,
  enviromentConfig,
  getBundleId,
  getClientKeyFormuilder,
  getConfigAWS,
  getIdOperadora,
  getInstaciaApp,
  getParametrosDeclaracaoDestaqueDocumentos,
  getUtilizaLogsErrorUpload,
} from '../core/config';
import { getChaveUnica, getTokenUsuarioLogado } from '../core/member/slice';
import type { RootState } from '../core/store';

/** The parameters that every form needs: the session, the operator, its colours and the environment. */
export function getFormDefaults(state: RootState) {
  const colours = getEstiloFormBuilder(state);
  return {
    auth: {
      bundle: getBundleId(),
      authorization: getTokenUsuarioLogado(state),
      aws: getConfigAWS(state),
      instancia_aplicacao: getInstaciaApp(),
      configAplicacao: getParametrosDeclaracaoDestaqueDocumentos(state),
      idOperadora: getIdOperadora(state),
      chaveUnica: getChaveUnica(state),
      utilizaLogsErrorUpload: getUtilizaLogsErrorUpload(state),
    },
    clientKey: getClientKeyFormuilder(state),
    primaryColor: colours?.corPrincipalFormBuilder,
    errorColor: colours?.corErroFormBuilder,
    alertColor: colours?.corAlertaFormBuilder,
    enviroment: enviromentConfig[ENVIROMENT].enviromentFormBuilder,
  } satisfies FormBuilderParams;
}

/** Adds the defaults to the screen's parameters. A given record replaces its default completely. */
export function completeParams(defaults: FormBuilderParams, params: FormBuilderParams): FormBuilderParams {
  const given = Object.entries(params).filter(([, value]) => value !== undefined);
  return { ...defaults, ...Object.fromEntries(given) };
}
