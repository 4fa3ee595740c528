import { noteChange } from '../../src/platform/touch/settled';
import { flatFields } from '../events';
import { type FormThunk, updateFields, validateError, validateSucces } from '../store';
import type { Field, FieldError, FieldUpdate } from '../types';
import { validate } from '../validation';
import { canBeRefused } from './check';
import { findNews } from './news';

/**
 * Checks every field, hidden ones too. A field that passes loses the message of an earlier check; a refusal by its
 * event stays. What has changed since the member pressed the button is shown first, and can be sent by the next press.
 * Gives whether the answers can be sent.
 */
export const submitForm =
  (id: string): FormThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const filledFrom = getState()[id]?.filledFrom;
    const news = await findNews(id);
    // The second of two quick taps mustn't send what the member hasn't read.
    if (news.length > 0) noteChange();
    const form = getState()[id];
    // Meanwhile its last screen has closed, and may have opened again.
    if (!form || form.filledFrom !== filledFrom) return false;

    const errors: FieldError[] = [];
    const updates: FieldUpdate[] = [];
    const wasFound = ({ key, error }: Field) =>
      form.errors.some((earlier) => earlier.component === key && earlier.error === error);
    const end = (status: boolean) => {
      const attention = errors[0] ?? (news[0] && { component: news[0].key });
      const result = { errors, components: updateFields(form.components, updates), status, attention };
      dispatch(status ? validateSucces(result, id) : validateError(result, id));
      return status;
    };
    try {
      for (const field of flatFields(form.components)) {
        const error = validate(field, form);
        if (error) errors.push({ component: field.key, error });
        const isOutdated = field.error && !(canBeRefused(field) && (news.includes(field) || !wasFound(field)));
        if (error || isOutdated) updates.push({ key: field.key, error });
      }
      return end(errors.length + news.length === 0);
    } catch {
      return end(false);
    }
  };
