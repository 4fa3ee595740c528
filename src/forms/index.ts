export type { CustomKeyField, FormBuilderParams, FormValues } from '../../quillary';
export { Comunicador as FormComunicador } from './Comunicador';
export { DocumentsManager } from './DocumentsManager';
export { Renderizador as FormRenderizador } from './Renderizador';
export { useAppDataDriver } from './useAppDataDriver';
export { useFormulario } from './useFormulario';
