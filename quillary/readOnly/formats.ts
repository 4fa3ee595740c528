import { isGiven } from '../events/compare';
import { toAmount } from '../fields/amount';
import { storedOptions } from '../fields/select/options';
import { byType } from '../helpers/byType';
import { mask } from '../helpers/mask';
import type { Field } from '../types';

const NOTHING = '-';

/** An answer may have been saved when the field had another type. Anything but texts and numbers shows as empty. */
const toText = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

const textOf = ({ data }: Field) => toText(data?.currentValue);

/** The first line of a label that isn't empty. */
function labelOf(option: unknown): string {
  const label = typeof option === 'object' && option !== null && 'label' in option ? option.label : '';
  return toText([label].flat().find(isGiven)) || NOTHING;
}

function writeNumber(field: Field): string {
  const { precision, decimal, thousands } = field.data ?? {};
  if (!(Number(precision) > 0)) return textOf(field);
  const value = toAmount(textOf(field), field.data ?? {});
  if (Number.isNaN(value)) return textOf(field);
  const digits = Math.abs(value).toFixed(precision);
  const [whole, fraction] = digits.split('.');
  const sign = value < 0 && Number(digits) > 0 ? '-' : '';
  return sign + whole.replace(/\B(?=(\d{3})+$)/g, () => thousands || '.') + (decimal || ',') + (fraction ?? '');
}

const writeText = (field: Field) => (field.inputMask ? mask(textOf(field), field.inputMask) : textOf(field));

export interface Format {
  /** The lines under the field's label. */
  lines(field: Field): string[];
  /** The field's prefix and suffix are added around the value. */
  affixed?: boolean;
  justified?: boolean;
}

const oneLine = (write: (field: Field) => string) => (field: Field) => [write(field) || NOTHING];

const labels = (field: Field) => storedOptions(field).map(labelOf);

const select: Format = { lines: (field) => (labels(field).length > 0 ? labels(field) : [` ${NOTHING} `]) };

/** How each type of field is read as text. `ReadFormat` draws two of the others itself, and a password is never shown. */
export const formats = byType<Format | undefined>({
  text: { lines: oneLine(writeText), affixed: true },
  textarea: { lines: oneLine(textOf), justified: true },
  number: { lines: oneLine(writeNumber), affixed: true },
  datepicker: { lines: oneLine((field) => mask(textOf(field), '##/##/####')) },
  select,
  'select-api': select,
  'select-resource': select,
  'help-block': { lines: (field) => [textOf(field)].filter(isGiven), justified: true },
  checkbox: { lines: labels },
  radio: { lines: ({ data }) => [labelOf(data?.currentValue)] },
  file: undefined,
  'checkbox-single': undefined,
  password: undefined,
});
