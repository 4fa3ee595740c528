import type { Field, FormBuilderParams } from '../types';

export interface ReadFormatProps extends Pick<FormBuilderParams, 'auth' | 'enviroment' | 'docsViewerConfig'> {
  component: Field;
  /** The id of the form's state, which has its colours. */
  idForm: string;
}
