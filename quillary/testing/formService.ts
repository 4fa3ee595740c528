import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { build } from '../../src/platform/build';
import type { Field, FormBuilderParams } from '../types';

interface Call {
  method?: string;
  path: string;
  headers: IncomingHttpHeaders;
  body: Record<string, unknown>;
}

type Reply = (object & { status?: boolean | number }) | '';

/** A reply, or undefined to break the connection. A number as its status is also the HTTP status. */
type Answer = (call: Call) => Reply | undefined | Promise<Reply | undefined>;

const CLIENT = '/privado/vexo/form_builder/v1/gan/chave';

/** A form service with the replies that a test sets, at the address in the build's settings. */
export async function startFormService() {
  const answers = new Map<string, Answer>();
  const calls: Call[] = [];
  const server = createServer(async (request, response) => {
    let text = '';
    for await (const part of request) text += part;
    const { method, url = '', headers } = request;
    const call = { method, path: url, headers, body: text ? JSON.parse(text) : {} };
    calls.push(call);
    const reply = await answers.get(call.path.replace(CLIENT, ''))?.(call);
    if (reply === undefined) return response.destroy();
    if (reply && typeof reply.status === 'number') response.statusCode = reply.status;
    response.end(reply && JSON.stringify(reply));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  build.settings.environments.testing.formHost = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    calls,
    answer: (path: string, answer: Answer) => answers.set(path, answer),
    /** Serves a form under this id and gives the parameters that load it. */
    serve(
      idForm: string,
      components: Field[],
      errorMessages = { required: 'Preencha este campo.' },
    ): FormBuilderParams {
      answers.set(`/form/${idForm}`, () => ({ status: true, data: { components, errorMessages } }));
      return { auth: { bundle: 'com.example' }, clientKey: 'chave', enviroment: 'homolog', idForm };
    },
    close: () => server.close(),
  };
}
