export { Comunicador as FormComunicador } from './Comunicador';
export { Renderizador as FormRenderizador } from './Renderizador';
export type { CustomKeyField, FormBuilderParams, FormResponse, FormValues } from './types';
export { useAppDataDriver } from './useAppDataDriver';
export { useFormulario } from './useFormulario';
