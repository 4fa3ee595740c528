import type { Form } from '../../../../services/features/forms/data/definition';
import { ENVIROMENT } from '../../../core/config';
import { build } from '../../../platform/build';

/** Asks the local services what they keep of the answers that this reply is about. Refused ones are not kept. */
export async function fetchReceived({ id, clientKey }: Form, reply: unknown): Promise<unknown> {
  const { data } = reply as { data?: { _id?: string } };
  if (!data?._id) return undefined;
  const { formHost } = build.settings.environments[ENVIROMENT];
  const path = `/privado/vexo/form_builder/v1/gan/${clientKey}/form/${id}/data/${data._id}`;
  const saved = await (await fetch(formHost + path)).json();
  return saved.data.data;
}
