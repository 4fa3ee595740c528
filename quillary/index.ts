export { App as FormRenderizador } from './App';
export { Comunicador as FormComunicador } from './Comunicador';
export { clearForms } from './form/clear';
export { forgetForm } from './store';
export type { CustomKeyField, FormAuth, FormBuilderParams, FormResponse, FormValues, SurveyResult } from './types';
