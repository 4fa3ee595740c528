/*
 * Fills a select field with options fetched through the middleware, for one choice or several.
 * `callOperator` builds the request from the form's present values and turns the records of the
 * reply into options. `useRemoteOptions` gets two ways to call it, one for the first suggestions
 * and one for a search text, and SelectField draws the result. Opening the field loads the
 * suggestions again, so they follow what was filled in elsewhere in the form.
 */
import { BaseApi, ClientError } from '../client';
import { mountApiRequest } from '../events';
import type { FieldData } from '../types';
import { ErrorComponent } from '../ui';
import { NO_RESULTS } from './select/NoResults';
import { findMember, readChosen, toOption } from './select/options';
import { SelectField, type SelectProps } from './select/SelectField';
import { useRemoteOptions } from './select/useRemoteOptions';
import type { ChoiceFieldProps } from './types';

async function callOperator(data: FieldData, idForm: string, query: object) {
  const { headers, body } = mountApiRequest(data, idForm);
  const api = new BaseApi(idForm);
  // The query is spread last, so its `limit` or `search` replaces a header of the same name.
  const reply = await api.getByMiddleware(data.url ?? '', { ...headers, ...query }, body, data.securityGroup);
  // A reply whose data isn't a list counts as one without records.
  const records: unknown[] = Array.isArray(reply.data) ? reply.data : [];
  const options = records.map((record) =>
    toOption(findMember(record, data.propertyValue), findMember(record, data.propertyLabel), record, data),
  );
  return { ...reply, options };
}

/** If undefined, the error view shows its general message. */
const reasonOf = (failure: unknown, multiple?: boolean) =>
  (!multiple && failure instanceof ClientError && failure.message) || undefined;

/** Options that one of the operator's services gives. */
function ApiSelect(props: SelectProps) {
  const { component, idForm, multiple } = props;
  const { data = {}, autocomplete } = component;
  const chosen = readChosen(component);

  const suggest = async () => {
    const { status, mensagem, options } = await callOperator(data, idForm, { limit: autocomplete ? 10 : -1 });
    // With several choices an empty list is a failure, whatever the status. With one choice only a
    // status of exactly false is, so an empty list or a missing status passes.
    if (multiple ? options.length > 0 : status !== false) return options;
    throw new ClientError(mensagem);
  };
  // A search doesn't look at the status: a refused one without records simply finds nothing.
  const find = async (search: string) => (await callOperator(data, idForm, { search })).options;

  const list = useRemoteOptions(component, chosen, { suggest, find });
  const open = () => {
    // An earlier search text would hide the newly loaded options.
    if (!multiple) list.setSearch('');
    list.clear();
    list.load();
  };
  // A failure shows its reason, or the general message with several choices. Retrying is offered
  // after a failure or when there are no suggestions, but not when just the search text matches
  // nothing.
  const notice = (
    <ErrorComponent
      idForm={idForm}
      mensagem={list.failure ? reasonOf(list.failure, multiple) : NO_RESULTS}
      callback={list.failure || list.suggestions.length === 0 ? list.retry : undefined}
    />
  );
  return <SelectField {...props} list={{ ...list, notice }} chosen={chosen} onOpen={open} />;
}

export const SelectApiComponent = (props: ChoiceFieldProps) => <ApiSelect {...props} />;
export const MultiSelectApiComponent = (props: ChoiceFieldProps) => <ApiSelect {...props} multiple />;
