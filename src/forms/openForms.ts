import type { FormBuilderParams } from '../../quillary';

/** How many screens show each form. The access screens share what is typed: a login can be open in two tabs. */
const screens = new Map<string, number>();

const keyOf = ({ idForm, idSurvey, idData }: FormBuilderParams) => JSON.stringify([idForm, idSurvey, idData]);

export const countScreens = (params: FormBuilderParams) => screens.get(keyOf(params)) ?? 0;

/** Counts a screen in, until the result is called. */
export function enterForm(params: FormBuilderParams): () => void {
  const key = keyOf(params);
  screens.set(key, countScreens(params) + 1);
  return () => void screens.set(key, countScreens(params) - 1);
}
