import type { FormBuilderParams } from '../../../forms';

export const defaultQuantidadeComponent = { size: 1, dataList: false };
export const allComponents = { size: null, dataList: false };

/** Reading takes only the fields from a form's state, so it disturbs nobody who is filling in the same form. */
export const readingParams = (idForm: string, idData?: string): FormBuilderParams => ({
  formCarregado: true,
  idForm,
  idData,
  topOffset: 0,
  readOnly: true,
  dataLocal: true,
});
