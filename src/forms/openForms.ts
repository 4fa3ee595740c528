import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { type FormBuilderParams, forgetForm } from '../../quillary';

/**
 * Gives each screen its own `formReduxId`, so that two screens with the same form don't share their answers. A screen
 * may also choose the id itself; a form that is only read needs none.
 */
export function useOwnPlace(params: FormBuilderParams): FormBuilderParams {
  const screen = use(NavigationRouteContext)?.key;
  const { idForm, idSurvey, formReduxId, readOnly } = params;
  if (formReduxId || readOnly || !screen) return params;
  return { ...params, formReduxId: `${idForm || idSurvey}-${screen}` };
}

/** The number of screens that use each `formReduxId`. */
const users = new Map<string, number>();

export const countUsers = ({ formReduxId }: FormBuilderParams) => users.get(formReduxId ?? '') ?? 0;

/**
 * Counts a screen as a user of its form until the returned function is called. After the last one the answers are
 * removed.
 */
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
