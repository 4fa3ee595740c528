import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { type FormBuilderParams, forgetForm } from '../../quillary';

/**
 * Where a screen keeps its answers: apart from those of any other screen with the same form, unless it names a place
 * itself. What is only read has no answers to keep.
 */
export function useOwnPlace(params: FormBuilderParams): FormBuilderParams {
  const screen = use(NavigationRouteContext)?.key;
  const { idForm, idSurvey, formReduxId, readOnly } = params;
  if (formReduxId || readOnly || !screen) return params;
  return { ...params, formReduxId: `${idForm || idSurvey}-${screen}` };
}

/** How many screens use each place. */
const users = new Map<string, number>();

export const countUsers = ({ formReduxId }: FormBuilderParams) => users.get(formReduxId ?? '') ?? 0;

/** Uses a place until the returned function is called. Its answers are forgotten with the last screen that uses it. */
export function enterPlace(params: FormBuilderParams): () => void {
  const { formReduxId } = params;
  if (!formReduxId) return () => undefined;
  users.set(formReduxId, countUsers(params) + 1);
  return () => {
    users.set(formReduxId, countUsers(params) - 1);
    if (countUsers(params) > 0) return;
    users.delete(formReduxId);
    forgetForm(formReduxId);
  };
}
