import { flatFields, isSameValue } from '../events';
import { isShown } from '../rules';
import { getFormState } from '../store';
import type { Field } from '../types';
import { endEntries } from './check';

function shownFields(id: string): Field[] {
  const form = getFormState(id);
  return form ? flatFields(form.components).filter((field) => isShown(field, form)) : [];
}

/** Whether the member sees something in this field that wasn't there before. */
const isNews = (now: Field, before?: Field) =>
  !isSameValue(now.data?.currentValue, before?.data?.currentValue) ||
  (now.error && now.error !== before?.error) ||
  // Another value may be refused in the same words. For the same value, a message is no news.
  ((now.error || now.alert) && !isSameValue(now.data?.askedValue, before?.data?.askedValue));

/**
 * Ends the member's last entry. Gives the fields that have changed meanwhile, by a look-up or because the member goes on
 * typing.
 */
export async function findNews(id: string): Promise<Field[]> {
  const before = new Map(shownFields(id).map((field) => [field.key, field]));
  await endEntries(id);
  return shownFields(id).filter((field) => isNews(field, before.get(field.key)));
}
