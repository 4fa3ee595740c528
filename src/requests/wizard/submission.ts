import { BaseApi } from '../../core/http';
import { hasValidUser } from '../../core/member/slice';
import { store } from '../../core/store';
import {
  findBeneficiarioTemplateSolicitacao,
  findConfigFormulario,
  findFormData,
  findStep,
  getTipoSolicitacao,
} from './accessors';
import { getConfigTemplateSolicitacao } from './slice';
import { EnumTipoStepSolicitacao, type StepSolicitacao } from './types';

const { formulario, identificacao, tipoSolicitacao } = EnumTipoStepSolicitacao;

const toFormulario = (step: StepSolicitacao) => ({
  idStepConfig: step.idSolicitacaoTemplateStep,
  idForm: findConfigFormulario(step)?.idForm,
  formData: findFormData(step),
});

function formatPayloadSolicitacao() {
  const state = store.getState();
  const config = getConfigTemplateSolicitacao(state);
  const { chaveUnica, numeroContrato } = findBeneficiarioTemplateSolicitacao(config);
  const kind = findStep(config, tipoSolicitacao);
  const visitor = hasValidUser(state) ? undefined : findStep(config, identificacao);
  return {
    formularios: config.steps?.filter(({ tipo }) => tipo === formulario || tipo === tipoSolicitacao).map(toFormulario),
    idSolicitacaoTemplateTipo: getTipoSolicitacao(config),
    chaveUnica,
    numeroContrato,
    idTemplateSolicitacao: config.idTemplateSolicitacao,
    idConfigClienteAssunto: kind ? kind.data?.idConfigClienteAssunto : config.idConfigClienteAssunto,
    idTipoOcorrencia: config.idTipoOcorrencia,
    idFuncionalidade: config.idFuncionalidade,
    identificacao: visitor && { idForm: visitor.formulario?.idForm, formData: visitor.data?.formData?.[0] },
  };
}

/** Sends the request as the state holds it now. */
export function sendSolicitacao() {
  const id_funcionalidade = String(getConfigTemplateSolicitacao(store.getState()).idFuncionalidade ?? '');
  return new BaseApi(id_funcionalidade).doRequest<{ data?: { protocolo?: string | number } }>(
    { urlBase: 'solicitacao', path: '' },
    { id_funcionalidade },
    formatPayloadSolicitacao(),
  );
}
