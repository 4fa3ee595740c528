import { isGiven, isSameValue } from '../events/compare';
import { hasOptions } from '../events/values';
import { readDate, toDigits } from '../helpers/dates';
import { toEntry } from '../helpers/entry';
import type { Field, FieldData, FormDefinition, Prefill } from '../types';
import { getKeyCustom, getSourceByInjectedJson, hasArrived, isValidSourceOptions } from '../validation';
import { findOrigin, isLeftAsFilled } from './origins';

function readDefault(field: Field): unknown {
  const value = field.data?.defaultValue ?? '';
  return field.type === 'datepicker' ? readDate(value) : toEntry(field, value);
}

/**
 * The first value of a field: the saved answer, else the injected data, else the field's default. An answer that only
 * repeats injected data follows them, because the member may have corrected them since.
 */
export function setValues(field: Field, { formData, json }: Prefill): Pick<FieldData, 'currentValue' | 'initialValue'> {
  const injected = field.keyCustom && getKeyCustom(field, json);
  const initialValue = injected !== false && isGiven(injected) ? toEntry(field, injected) : readDefault(field);
  const follows = hasArrived(field, json) && isLeftAsFilled(formData, field.key);
  const answer = !follows && formData && Object.hasOwn(formData, field.key) ? formData[field.key] : '';
  // Undefined: the member has emptied the field in this form. An empty text from a server means that there is no saved
  // answer.
  if (answer === undefined) return { currentValue: '', initialValue };
  const saved = toEntry(field, answer);
  if (isGiven(saved)) return { currentValue: saved, initialValue };
  const startsToday = field.data?.defaultValueToday && !isGiven(initialValue);
  return { currentValue: startsToday ? toDigits(new Date()) : initialValue, initialValue };
}

const questionsWithOptions = ['select-objective', 'multiple-answer', 'range-value'];

function findRecords(field: Field, json: Prefill['json']): unknown {
  if (field.data?.sourceType === 'json') return field.data.json;
  return field.data?.sourceType === 'injectedJson' && getSourceByInjectedJson(field, json);
}

/** The options of a field that has a fixed list of them. */
function setOptions(field: Field, json?: Prefill['json']): Pick<FieldData, 'sourceValues'> {
  const data = field.data ?? {};
  if (!hasOptions(field) && !questionsWithOptions.includes(field.type)) return { sourceValues: [] };
  if (data.sourceType === 'values') return { sourceValues: data.sourceValues };
  const records = findRecords(field, json);
  if (!Array.isArray(records) || !isValidSourceOptions(field, records)) return { sourceValues: [] };
  const { propertyLabel = '', propertyValue = '', propertyDataHelp } = data;
  const sourceValues = records.map((record) => ({
    label: record[propertyLabel],
    value: record[propertyValue],
    ...(propertyDataHelp && { dataHelp: record[propertyDataHelp] }),
  }));
  return { sourceValues };
}

/** The definition with a value and options in each field, and without messages about earlier values. */
export function prepare<Form extends FormDefinition>(form: Form, prefill: Prefill): Form {
  const prepareField = (field: Field): Field => {
    const values = setValues(field, prefill);
    const { currentValue, askedValue, answeredQuestion, filledValue } = findOrigin(prefill.formData, field.key) ?? {};
    const isUnasked = !isSameValue(currentValue, askedValue);
    return {
      ...field,
      error: false,
      alert: false,
      data: {
        ...field.data,
        ...values,
        ...setOptions(field, prefill.json),
        askedValue: isUnasked ? askedValue : values.currentValue,
        // What was filled in needs a new answer to stay.
        answeredQuestion: isUnasked ? undefined : answeredQuestion && '',
        filledValue,
      },
    };
  };
  const components = form.components.map((entry) =>
    entry.type === 'group' ? { ...entry, components: entry.components?.map(prepareField) } : prepareField(entry),
  );
  return { ...form, components, lastEntry: undefined };
}
