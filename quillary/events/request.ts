/*
 * Builds the headers and body of a request from the lists in its source. Headers are copied as
 * they stand, while the `typeCondition` of a body entry picks a reader from a table, which takes
 * the value from the form's state.
 */
import { setOutputFormat } from '../helpers/output';
import { findInRoots } from '../helpers/path';
import { getFormState } from '../store';
import type { FormState, FormValues, RequestSource } from '../types';
import { findComponentByKey } from './fields';

type Source = (value: unknown, form: FormState) => unknown;

/** Where the value of a body entry comes from. */
const sources = new Map<string, Source>([
  ['custom', (value) => value],
  [
    'component',
    (value, { components }) => {
      const field = findComponentByKey(value, components);
      return field && setOutputFormat(field);
    },
  ],
  ['variable', (value, { variables }) => Object.getOwnPropertyDescriptor(variables ?? {}, String(value))?.value],
  ['json', (value, { json, formData }) => findInRoots(value, { json, formData })],
]);

/** The header and body of a request through the middleware, from the form's present values. */
export function mountApiRequest(source: RequestSource, formReduxId: string): { headers: FormValues; body: FormValues } {
  // Without a form state the body comes out empty, but the headers are still filled.
  const form = getFormState(formReduxId);
  const headers = (source.headers ?? []).map(({ header, value }) => [header, value]);
  // An unknown `typeCondition` or a key without a field gives undefined, which drops the tag;
  // null, 0 and '' stay in.
  const body = (source.requestBody ?? [])
    .map(({ typeCondition, tag, value }) => [tag, form && sources.get(typeCondition)?.(value, form)])
    .filter(([, value]) => value !== undefined);
  return { headers: Object.fromEntries(headers), body: Object.fromEntries(body) };
}
