import { flatFields } from '../events';
import { type FormThunk, updateFields, validateError, validateSucces } from '../store';
import type { Field, FieldError, FieldUpdate } from '../types';
import { validate } from '../validation';

/**
 * Checks every field, hidden ones too. A field that passes loses the message of an earlier check; a refusal by its
 * event stays.
 */
export const submitForm =
  (id: string): FormThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const form = getState()[id];
    const errors: FieldError[] = [];
    const updates: FieldUpdate[] = [];
    const canBeRefused = ({ eventsData }: Field) => eventsData?.activate && eventsData.validateComponent;
    const wasFound = ({ key, error }: Field) =>
      form.errors.some((earlier) => earlier.component === key && earlier.error === error);
    const end = (status: boolean) => {
      const result = { errors, components: updateFields(form.components, updates), status };
      dispatch(status ? validateSucces(result, id) : validateError(result, id));
    };
    try {
      for (const field of flatFields(form.components)) {
        const error = validate(field, form);
        if (error) errors.push({ component: field.key, error });
        const isOutdated = field.error && (!canBeRefused(field) || wasFound(field));
        if (error || isOutdated) updates.push({ key: field.key, error });
      }
      end(errors.length === 0);
    } catch {
      end(false);
    }
  };
