import { BaseApi, type SavedAnswers, validateEnviroment } from './client';
import { flatFields, getTypeByComponent } from './events';
import { clearValues, isChanged, restartForm } from './form/clear';
import { carregarForm, injectJSONByRender } from './form/load';
import { rememberOrigins } from './form/origins';
import { submitForm } from './form/submit';
import { setOutputFormat } from './helpers/output';
import { getFormState, loadForm, store } from './store';
import { surveyResult } from './survey/result';
import type {
  CustomKeyField,
  FormBuilderParams,
  FormResponse,
  FormValues,
  LoadParams,
  Prefill,
  SurveyResult,
} from './types';

/** Names the loaded form's state. */
export interface LoadedForm {
  formReduxId?: string;
  bundle?: string | null;
}

export const response = <Data = FormValues>(
  status = false,
  data: Data = {} as Data,
  errors: FormResponse['errors'] = [],
): FormResponse<Data> => ({ status, data, errors });

const keep = (params: FormBuilderParams): LoadParams => ({
  auth: params.auth || null,
  clientKey: params.clientKey || '',
  idForm: params.idForm || '',
  idSurvey: params.idSurvey || '',
  idData: params.idData || '',
  json: params.json || {},
  formData: params.formData || {},
  variables: params.variables || {},
  readOnly: params.readOnly || '',
  primaryColor: params.primaryColor || '#006FB9',
  errorColor: params.errorColor || '#FF0000',
  alertColor: params.alertColor || '#E6A23C',
  enviroment: params.enviroment || '',
  formReduxId: params.formReduxId || params.idForm || params.idSurvey || '',
  isAccess: params.isAccess || false,
});

/** Whether the service accepted the answers: the `status` in its reply is true or a 2xx number. */
function isAccepted(reply: unknown): boolean {
  const status = typeof reply === 'object' && reply !== null && 'status' in reply && reply.status;
  return status === true || (typeof status === 'number' && status >= 200 && status < 300);
}

/**
 * One use of a form or survey: loads and checks it, and returns or sends its answers. Failures are returned, not
 * thrown.
 */
export class Comunicador {
  private readonly params: LoadParams;
  /** The id of the form's state, without the version that `carregarForm` adds. */
  private baseId: string;
  /** Answers that the screen passed in, used if none are fetched. */
  private readonly heldAnswers: Prefill['formData'];
  /** The data that filled the form in this use. */
  private prefill: Prefill = {};
  /** This use only shows its own record, and doesn't change the values in the form's state. */
  private readonly isLocal: boolean;

  constructor(params: FormBuilderParams) {
    this.params = keep(params);
    this.baseId = this.params.formReduxId;
    this.heldAnswers = params.formData ?? null;
    this.isLocal = Boolean(params.readOnly && params.dataLocal);
  }

  /** The saved answers from the last load. */
  get savedAnswers() {
    return this.prefill.formData;
  }

  setReduxId(id: string) {
    this.baseId = id;
    this.params.formReduxId = id;
  }

  validateFormConfig(id: string): boolean {
    return Boolean(getFormState(id)?.components.length);
  }

  validateParams(): { status: boolean; errors: string[] } {
    const { idForm, idSurvey, clientKey, enviroment } = this.params;
    const errors: string[] = [];
    if (!idForm && !idSurvey) errors.push('o campo "idForm|idSurvey" é obrigatório.');
    if (!clientKey) errors.push('o campo "clientKey" é obrigatório.');
    if (!enviroment) errors.push('o campo "enviroment" é obrigatório.');
    else if (!validateEnviroment(enviroment)) errors.push('Campo "enviroment" inválido.');
    return { status: errors.length === 0, errors };
  }

  /** With `reuse`, a form that is already loaded isn't fetched again, only filled with `json`. */
  async carregarForm(reuse = false, json: Prefill['json'] = null): Promise<FormResponse<LoadedForm>> {
    const { status, errors } = this.validateParams();
    if (!status) return response(false, {}, errors);
    const { auth, clientKey, idForm, idSurvey } = this.params;
    if (!auth) return response<LoadedForm>();
    try {
      const { formVersion, data: formData = this.heldAnswers } = await this.loadAnswers();
      const formReduxId = `${this.baseId}${formVersion ?? ''}`;
      const data = { formReduxId, bundle: auth.bundle };
      this.params.formReduxId = formReduxId;
      this.prefill = { formData, json: json ?? this.params.json };
      if ((reuse || this.isLocal) && this.validateFormConfig(formReduxId)) {
        if (json && !this.isLocal) store.dispatch(injectJSONByRender({ formData, json, formReduxId }));
        return response(true, data);
      }
      store.injectReducer(formReduxId);
      store.dispatch(loadForm(this.params, formReduxId));
      const request = {
        clientKey,
        idForm,
        idSurvey,
        formVersion,
        ...(this.isLocal ? { onlyFirst: true } : this.prefill),
      };
      await store.dispatch(carregarForm({ ...request, formReduxId }));
      return response(this.validateFormConfig(formReduxId), data, getFormState(formReduxId)?.errors);
    } catch {
      return response<LoadedForm>();
    }
  }

  /** The fields that take data of the member. */
  getKeyCustomFields(): CustomKeyField[] {
    return this.fields()
      .filter(({ keyCustom, data }) => keyCustom || data?.injectedJson)
      .map((field) => ({
        keyCustom: field.keyCustom,
        injectedJson: field.data?.injectedJson,
        key: field.key,
        type: getTypeByComponent(field),
        typeComponent: field.type,
      }));
  }

  /** The answers by field key, each as the server wants it. */
  formatFormulario(): FormValues {
    const fields = this.fields();
    return rememberOrigins(Object.fromEntries(fields.map((field) => [field.key, setOutputFormat(field)])), fields);
  }

  async submitForm(): Promise<FormResponse> {
    const { formReduxId } = this.params;
    // A form that failed to load has no fields, and can't be valid.
    if (!this.validateFormConfig(formReduxId)) return response();
    const isValid = await store.dispatch(submitForm(formReduxId));
    return response(isValid, this.formatFormulario(), getFormState(formReduxId)?.errors);
  }

  /** Sends the answers of a valid form and gives the service's reply. Accepted answers leave the form empty. */
  async saveForm(): Promise<unknown> {
    const { status, data, errors } = await this.submitForm();
    if (!status) return response(false, {}, errors);
    try {
      const reply = await new BaseApi(this.params.formReduxId).saveForm(data);
      if (isAccepted(reply)) this.clearForm();
      return reply;
    } catch {
      return response();
    }
  }

  /** Empties the form. For screens that send the answers themselves, after these were accepted. */
  clearForm() {
    store.dispatch(clearValues(this.params.formReduxId));
  }

  /** Resets the form to the data that filled it in this use, whatever was typed in an earlier use. */
  restartForm() {
    store.dispatch(restartForm(this.params.formReduxId, this.prefill));
  }

  /** Whether any value has changed since the form was filled. */
  isChanged() {
    return isChanged(this.params.formReduxId);
  }

  handleResultSurvey(): SurveyResult {
    return surveyResult(getFormState(this.params.idSurvey)?.components ?? []);
  }

  async submitSurvey(): Promise<SurveyResult> {
    return this.handleResultSurvey();
  }

  async saveSurvey(): Promise<unknown> {
    const { idSurvey } = this.params;
    try {
      const reply = await new BaseApi(idSurvey).saveSurvey(idSurvey, this.handleResultSurvey());
      if (isAccepted(reply)) store.dispatch(clearValues(idSurvey));
      return reply;
    } catch (error) {
      return response(false, {}, [error instanceof Error ? error.message : String(error)]);
    }
  }

  private fields() {
    return flatFields(getFormState(this.params.formReduxId)?.components ?? []);
  }

  /** Saved answers with the version of their form. A reply without that structure is itself taken as the answers. */
  private async loadAnswers(): Promise<SavedAnswers> {
    const { clientKey, idForm, idData } = this.params;
    if (!idData) return {};
    const reply = await new BaseApi(null, this.params).getFormDataId(clientKey, idForm, idData);
    const { status, data } = reply;
    // Otherwise the form's defaults would be shown as if the member had sent them.
    if (this.isLocal && !(status && data?.data)) throw new Error('The reply holds no answers.');
    return { formVersion: data?.formVersion, data: status && data?.data ? data.data : { ...reply } };
  }
}
