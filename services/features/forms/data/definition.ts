/*
 * Describes forms as data: their fields, groups, rules and saved answers, with small builders for
 * the definitions. A form holds fields directly or one level down in groups, and `fieldsOf`
 * flattens both into the list that answers are checked against. Rules are lists of conditions that
 * compare a field or a variable with another value. The types only state the shape; nothing here
 * evaluates a rule.
 */
import type { FieldType } from '../../../../quillary/types.ts';
import { clientKeys } from '../../../data/formIds.ts';

type Operator = '==' | '!=' | '>' | '<' | '>=' | '<=';
/**
 * Combines to six names, from `daysBeforeNow` to `yearsAfterNow`.
 */
type Moved = `${'days' | 'months' | 'years'}${'BeforeNow' | 'AfterNow'}`;

/** A comparison of the rules for required, valid and hidden. */
export interface Condition {
  typeWhen: 'component' | 'variable';
  /**
   * The left side of the comparison: the key of a field or the name of a variable, as `typeWhen`
   * says.
   */
  when: string;
  /**
   * Says where the right side comes from, and so how to read `value`. With `component` it is the
   * key of another field; with `yearsBeforeNow` and 16 it is a number of years, giving the date 16
   * years ago.
   */
  typeCondition: 'custom' | 'initial' | 'component' | 'variable' | 'json' | 'today' | Moved;
  typeValue: 'string' | 'boolean' | 'number' | 'date' | 'array';
  operator: Operator;
  value?: string | number | boolean | null;
}

/** A comparison of the rule for disabled; `typeValue` only for a date. */
interface DisabledCondition {
  typeWhen: 'component' | 'variable';
  when: string;
  operator: Operator;
  value?: string | number | boolean;
  /**
   * Unlike in `Condition`, this names the origin of the date and not the type of the values.
   */
  typeValue?: 'today' | 'custom' | Moved;
}

/**
 * Has no `when`, unlike the other conditions.
 */
interface FilterCondition {
  typeCondition: 'custom' | 'component' | 'variable' | 'json';
  typeValue: 'string' | 'boolean' | 'number' | 'date';
  operator: Operator;
  value: string | number | boolean;
}

interface Option {
  label: string;
  value: string | number;
  dataHelp?: string;
}

interface RequestDescription {
  headers?: { header: string; value: string }[];
  requestBody?: { typeCondition: 'custom' | 'component' | 'variable' | 'json'; tag: string; value: string }[];
}

export interface Field {
  /**
   * The name of the answer. `answerFault` refuses answers whose key belongs to no field of the
   * form.
   */
  key: string;
  type: FieldType;
  label?: string;
  description?: string;
  hideLabel?: boolean;
  placeholder?: string;
  prefix?: string;
  suffix?: string;
  inputMask?: string;
  /**
   * Only `true` lets the mask's punctuation into the answer; otherwise a masked text field may
   * contain just letters and digits.
   */
  sendMask?: boolean;
  inputType?: 'text' | 'number' | 'email' | 'numberPunctuation' | 'url';
  isMultiselect?: boolean;
  inline?: boolean;
  autocomplete?: boolean;
  rows?: number;
  keyCustom?: string;
  dataListLabel?: boolean;
  validate?: {
    required?: boolean;
    /**
     * When present, `answerFault` no longer insists on `required`, since it doesn't evaluate the
     * conditions.
     */
    requiredConditional?: Condition[][];
    conditional?: Condition[][];
    errorMessage?: string;
    minLength?: number;
    maxLength?: number;
    min?: number;
    max?: number;
    predefined?: 'cel' | 'tel' | 'telCel' | 'cpf' | 'cnpj' | 'email' | 'cpfCnpj';
    pattern?: string;
    fileMin?: number;
    fileMax?: number;
    /**
     * In megabytes for each file: the receipts field allows 1 and describes it as 1 MB.
     */
    fileMaxSize?: number;
    filePattern?: string[];
  };
  rule?: {
    hidden?: boolean;
    hiddenConditional?: Condition[][];
    /**
     * A disabled field isn't missed by `answerFault`, even if it is required.
     */
    disabled?: boolean;
    disabledConditional?: DisabledCondition[][];
  };
  eventsData?: RequestDescription & {
    activate: boolean;
    urlEvents: string;
    validateComponent?: boolean;
    message?: string;
    onBlurComponent?: string;
    triggers?: boolean;
    trigger?: { component: string; propriedadeLabel: string }[];
  };
  /**
   * Mandatory even where there is nothing to say, so simple fields carry an empty object.
   */
  data: RequestDescription & {
    defaultValue?: string | number | boolean;
    defaultValueToday?: boolean;
    /**
     * For a datepicker, `DD`, `MM` and `YYYY` are turned into a pattern that the answer must
     * match: `YYYY-MM-DD` accepts 2000-02-29 but not 29/02/2000.
     */
    outputFormat?: string;
    sourceType?: 'values' | 'json' | 'injectedJson';
    sourceValues?: Option[];
    json?: Record<string, string | number>[];
    injectedJson?: string;
    propertyLabel?: string;
    propertyValue?: string;
    propertyDataHelp?: string;
    url?: string;
    securityGroup?: string;
    resourceId?: string;
    filterGroup?: FilterCondition[][];
    filterSubGroup?: FilterCondition[][];
    multline?: boolean;
    lines?: { name: string }[];
    precision?: number;
    decimal?: string;
    thousands?: string;
    textValue?: string;
  };
}

interface Group {
  key: string;
  type: 'group';
  label?: string;
  description?: string;
  hideLabel?: boolean;
  rule?: { hidden: boolean; hiddenConditional?: Condition[][] };
  /**
   * Only fields, never further groups, which is why `fieldsOf` needs to flatten just one level.
   */
  components: Field[];
}

export interface Form {
  id: string;
  /** Key of the operator that owns it at the form service. */
  clientKey: string;
  version: number;
  nome: string;
  /** Variables and data that the form's rules use if the application passes none. */
  variables?: Record<string, string | number | boolean | null>;
  json?: Record<string, unknown>;
  components: (Field | Group)[];
  /** The fields of earlier versions, for answers that were saved with them. */
  earlier?: Record<string, (Field | Group)[]>;
}

export interface SavedAnswers {
  id: string;
  form: string;
  /**
   * Tells which version's fields `data` follows, as a form may have changed since.
   */
  formVersion: number;
  data: Record<string, unknown>;
}

/** Whose a form is. Most have not been changed since they were published. */
export const formOf = (operator: keyof typeof clientKeys) => ({ clientKey: clientKeys[operator], version: 1 });

/**
 * The keys are names of rules in `validate` or values of its `predefined`. `{a}` marks the place
 * of the rule's limit.
 */
export const errorMessages = {
  required: 'Preencha este campo.',
  minLength: 'Use pelo menos {a} caracteres.',
  maxLength: 'Use no máximo {a} caracteres.',
  min: 'O valor mínimo é {a}.',
  max: 'O valor máximo é {a}.',
  fileMin: 'Anexe pelo menos {a} arquivo(s).',
  pattern: 'Confira o formato deste campo.',
  cel: 'Informe um celular com DDD.',
  tel: 'Informe um telefone fixo com DDD.',
  telCel: 'Informe um telefone com DDD.',
  cpf: 'Este CPF não é válido.',
  cnpj: 'Este CNPJ não é válido.',
  cpfCnpj: 'Este CPF ou CNPJ não é válido.',
  email: 'Este e-mail não é válido.',
  _default: 'Confira este campo.',
};

export const text = (key: string, label: string, more?: Partial<Field>): Field => ({
  key,
  type: 'text',
  label,
  data: {},
  ...more,
});

/** Options whose value is their position, unless an entry brings its own value. */
export const options = (...labels: (string | [value: string | number, label: string, dataHelp?: string])[]): Option[] =>
  labels.map((entry, index) => {
    // The values are strings, counted from 1. An entry with its own value still uses up a
    // position: `options('A', [9, 'B'], 'C')` gives '1', 9 and '3'.
    if (typeof entry === 'string') return { label: entry, value: String(index + 1) };
    const [value, label, dataHelp] = entry;
    // Leaves the property out altogether when there is no help, so the option has no key with an
    // undefined value.
    return dataHelp === undefined ? { label, value } : { label, value, dataHelp };
  });

/**
 * Keeps the order of the form. Groups themselves vanish, so answers name a grouped field by its
 * own key, without that of the group.
 */
export const fieldsOf = ({ components }: Pick<Form, 'components'>): Field[] =>
  components.flatMap((entry) => (entry.type === 'group' ? entry.components : [entry]));
