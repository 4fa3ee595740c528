import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { type FormBuilderParams, forgetForm } from '../../quillary';

/**
 * Gives each screen a place of its own for its answers, so that two screens with the same form don't share them. A
 * screen may name its place itself; a form that is only read needs none.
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

/** Uses a place until the returned function is called. When its last user leaves, its answers are forgotten. */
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
