import type { ComponentRef, ComponentType, RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** A choice of an option field. In surveys it also carries a weight and the question that it leads to. */
export interface Option {
  label: string;
  value: unknown;
  dataHelp?: string;
  weight?: number | string;
  order?: number;
  questionDestination?: string;
}

/**
 * One comparison of a rule, as the server sent it: any field may be missing or unknown. The rules for disabled fields
 * ignore `typeCondition` and read `typeValue` differently.
 */
export interface Condition {
  typeWhen?: string;
  when?: string;
  typeCondition?: string;
  typeValue?: string;
  operator?: string;
  value?: unknown;
}

/** A rule holds when one of its groups holds; a group holds when all of its conditions are met. */
type ConditionGroups = Condition[][];

export interface ValidateSettings {
  required?: boolean;
  requiredConditional?: ConditionGroups;
  conditional?: ConditionGroups;
  errorMessage?: string;
  minLength?: number;
  maxLength?: number;
  min?: number;
  max?: number;
  predefined?: string;
  pattern?: string;
  fileMin?: number;
  fileMax?: number;
  /** The largest size of one file, in megabytes. */
  fileMaxSize?: number;
  filePattern?: string[];
}

interface DisplayRule {
  hidden?: boolean;
  hiddenConditional?: ConditionGroups;
  disabled?: boolean;
  disabledConditional?: ConditionGroups;
}

interface RequestHeader {
  header: string;
  value: string;
}

/** One entry of a request's body: `typeCondition` says where its value comes from. */
interface RequestBodyEntry {
  typeCondition: string;
  tag: string;
  value?: unknown;
}

/** What a request through the form service's middleware is built from. */
export interface RequestSource {
  headers?: RequestHeader[];
  requestBody?: RequestBodyEntry[];
}

/** Fills the field `component` with what the reply holds at `propriedadeLabel`. */
export interface EventFill {
  component: string;
  propriedadeLabel: string;
}

/** The request that runs when the member leaves a field. */
export interface FieldEvent extends RequestSource {
  activate?: boolean;
  urlEvents?: string;
  validateComponent?: boolean;
  message?: string;
  /** Key of the field that gets the focus next. */
  onBlurComponent?: string;
  triggers?: boolean;
  trigger?: EventFill[];
}

/** One entry of a resource filter. Only its first condition is used. */
export type FilterEntry = Condition[];

export interface FieldData extends RequestSource {
  defaultValue?: unknown;
  defaultValueToday?: boolean;
  outputFormat?: string;
  sourceType?: string;
  sourceValues?: Option[];
  json?: Record<string, unknown>[];
  injectedJson?: string;
  propertyLabel?: string;
  propertyValue?: string;
  propertyDataHelp?: string;
  url?: string;
  securityGroup?: unknown;
  resourceId?: string;
  filterGroup?: FilterEntry[];
  filterSubGroup?: FilterEntry[];
  multline?: boolean;
  lines?: { name: string }[];
  precision?: number;
  decimal?: string;
  thousands?: string;
  textValue?: string;
  /** The field's value; its kind depends on the field's type. */
  currentValue?: unknown;
  initialValue?: unknown;
  /** The value for which the field's event last asked; before that, the one with which the form began. */
  askedValue?: unknown;
  /**
   * What the field's event asked when it filled other fields with the answer. If it asks the same again and no answer comes,
   * they keep that. Empty after an answer that has filled nothing, but doesn't refuse the field's value.
   */
  answeredQuestion?: string;
  /** The value that another field's event last filled in. */
  filledValue?: unknown;
}

/** The types of field that a form may have. For a new one the compiler names every table that has to know it. */
export type FieldType =
  | 'text'
  | 'textarea'
  | 'number'
  | 'datepicker'
  | 'password'
  | 'radio'
  | 'checkbox'
  | 'checkbox-single'
  | 'help-block'
  | 'select'
  | 'select-api'
  | 'select-resource'
  | 'file';

/** A field of a form, a group of fields (with `components`), or a survey's question. */
export interface Field {
  key: string;
  /** A `FieldType`, "group", a question's type, or whatever else a server may send. */
  type: string;
  label?: string;
  description?: string;
  hideLabel?: boolean;
  placeholder?: string;
  prefix?: string;
  suffix?: string;
  inputMask?: string;
  sendMask?: boolean;
  inputType?: string;
  _uuid?: string;
  isMultiselect?: boolean;
  inline?: boolean;
  autocomplete?: boolean;
  rows?: number | string;
  keyCustom?: string;
  dataListLabel?: boolean;
  nextQuestion?: string;
  typeText?: string;
  validate?: ValidateSettings;
  rule?: DisplayRule;
  eventsData?: FieldEvent;
  data?: FieldData;
  /** The fields of a group; a group never holds another one. */
  components?: Field[];
  error?: string | false;
  alert?: string | false;
  readComponent?: boolean;
}

/** A change to the field with this key. */
export type FieldUpdate = Partial<Field> & { key: string };

export type ErrorMessages = Record<string, string>;

export interface FormDefinition {
  components: Field[];
  errorMessages?: ErrorMessages;
}

/** Credentials and settings for fields that call services. */
export interface FormAuth {
  bundle?: string | null;
  authorization?: string | null;
  aws?: object | null;
  instancia_aplicacao?: number;
  configAplicacao?: object | null;
  idOperadora?: number | string | null;
  chaveUnica?: string | null;
  utilizaLogsErrorUpload?: boolean;
}

export type FormValues = Record<string, unknown>;

export interface FieldError {
  /** Key of the field. */
  component: string;
  error: string;
}

/** The parameters that the library keeps for one use of a form. */
export interface LoadParams {
  auth: FormAuth | null;
  clientKey: string;
  idForm: string;
  idSurvey: string;
  idData: string;
  json: FormValues;
  formData: FormValues;
  variables: FormValues;
  readOnly: boolean | '';
  primaryColor: string;
  errorColor: string;
  alertColor: string;
  enviroment: string;
  formReduxId: string;
  /** The answers say who somebody is, as those of a login do. */
  isAccess: boolean;
}

type Optional<Params> = { [Name in keyof Params]?: Params[Name] | null };

/** The parameters with which a screen shows a form or survey. */
export interface FormBuilderParams extends Optional<LoadParams> {
  /** The id under which this use stores its answers. Without it, all uses of the same form share their answers. */
  formReduxId?: string | null;
  /** The screen has loaded the form already. */
  formCarregado?: boolean;
  dataLocal?: boolean;
  /** The scrolling view that holds the form, and what it holds above the form. */
  scrollRef?: RefObject<ComponentRef<typeof ScrollView> | null> | null;
  topOffset?: number;
  paddingVerticalContainer?: number;
  quantidadeComponents?: { size?: number | null; dataList?: boolean };
  docsViewerConfig?: { allowsSign?: boolean };
  paddingHorizontal?: number;
  /** Called on each press of a survey's last button; without a result when the last answer is refused. */
  onSubmit?(result?: SurveyResult): void;
  /** Drawn while a survey has an earlier question. It draws nothing, but lets the phone's way back call `onBack`. */
  PhonesBack?: ComponentType<{ onBack(): void }>;
}

/** Saved answers and injected data that fill the fields. */
export interface Prefill {
  formData?: FormValues | null;
  json?: FormValues | null;
}

/** State of one loaded form. It also contains all other fields of the form's definition. */
export interface FormState extends Partial<Omit<LoadParams, 'auth'>> {
  auth: FormAuth | null;
  /** The form loads, validates or runs a field's event. */
  carregando: boolean;
  primaryColor: string;
  errorColor: string;
  alertColor: string;
  formVersion: string | number;
  components: Field[];
  errorMessages: ErrorMessages;
  json: FormValues;
  variables: FormValues;
  errors: FieldError[];
  errorLoadForm: string;
  /** The last validation passed. */
  status: boolean;
  /** Key of the field in which the member has typed last, until it is checked. */
  lastEntry?: string;
  /** The field to show after an attempt to send the form. */
  attention?: { component: string };
  /** The data with which the fields were last filled. */
  filledFrom?: Prefill;
}

/** Result of the communicator's operations. A failure is returned here, never thrown. */
export interface FormResponse<Data = FormValues> {
  status: boolean;
  data: Data;
  errors: (FieldError | string)[];
}

export interface SurveyAnswer {
  titulo: string;
  descricao: string;
  value: unknown;
  questionDestination: string;
  typeComponent?: string;
}

export interface SurveyResult {
  data: Record<string, SurveyAnswer>;
  result: { total: number };
}

/** A field that takes data of the member. */
export interface CustomKeyField {
  keyCustom?: string;
  injectedJson?: string;
  key: string;
  type: ValueKind;
  typeComponent: string;
}

export type ValueKind = 'Array' | 'Object' | 'Data' | 'Number' | 'String';
