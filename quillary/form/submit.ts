import { noteChange } from '../../src/platform/touch/settled';
import { flatFields, isSameValue } from '../events';
import { isShown } from '../rules';
import { type FormThunk, updateFields, validateError, validateSucces } from '../store';
import type { Field, FieldError, FieldUpdate, FormState } from '../types';
import { validate } from '../validation';
import { endEntries } from './check';

const shownFields = (form?: FormState) =>
  new Map(form && flatFields(form.components).flatMap((field) => (isShown(field, form) ? [[field.key, field]] : [])));

/** Whether the member sees something in this field that wasn't there before. */
const isNews = (now: Field, before?: Field) =>
  !isSameValue(now.data?.currentValue, before?.data?.currentValue) ||
  (now.error && now.error !== before?.error) ||
  // A warning disappears after a while, and may come again for the same value.
  (now.alert && !isSameValue(now.data?.askedValue, before?.data?.askedValue));

/**
 * Ends the member's last entry and checks every field, hidden ones too. If a look-up or the member has meanwhile changed
 * what the form shows, it can't be sent until the next attempt. A field that passes loses the message of an earlier
 * check; a refusal by its event stays.
 */
export const submitForm =
  (id: string): FormThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = shownFields(getState()[id]);
    await endEntries(id);
    const form = getState()[id];
    // The form's last screen has closed.
    if (!form) return;
    const news = [...shownFields(form).values()].find((field) => isNews(field, before.get(field.key)));
    // The second of two quick taps mustn't send what the member hasn't read.
    if (news) noteChange();
    const errors: FieldError[] = [];
    const updates: FieldUpdate[] = [];
    const canBeRefused = ({ eventsData }: Field) => eventsData?.activate && eventsData.validateComponent;
    const wasFound = ({ key, error }: Field) =>
      form.errors.some((earlier) => earlier.component === key && earlier.error === error);
    const end = (status: boolean) => {
      const attention = errors[0] ?? (news && { component: news.key });
      const result = { errors, components: updateFields(form.components, updates), status, attention };
      dispatch(status ? validateSucces(result, id) : validateError(result, id));
    };
    try {
      for (const field of flatFields(form.components)) {
        const error = validate(field, form);
        if (error) errors.push({ component: field.key, error });
        const isOutdated = field.error && (!canBeRefused(field) || wasFound(field));
        if (error || isOutdated) updates.push({ key: field.key, error });
      }
      end(errors.length === 0 && !news);
    } catch {
      end(false);
    }
  };
