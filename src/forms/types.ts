export type { CustomKeyField, FormBuilderParams, FormResponse, FormValues } from '../../quillary';
