export type { CustomKeyField, FormBuilderParams, FormValues } from '../../quillary';
export { DocumentsManager } from './DocumentsManager';
export { FormComunicador } from './FormComunicador';
export { Renderizador as FormRenderizador } from './Renderizador';
export { useAppDataDriver } from './useAppDataDriver';
export { useFormulario } from './useFormulario';
