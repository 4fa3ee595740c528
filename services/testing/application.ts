/*
 * Looks an operator up by its key and gives back a function that posts to that operator's hub,
 * with its bundle and hash in the headers of each call.
 */
import { operators } from '../data/operators.ts';
import { isEnveloped } from '../server/contract.ts';
import { call } from './call.ts';

/** Business calls as one operator's application makes them, for tests. */
export function testApplication(url: string, key: string) {
  const { aplicacao } = operators.find((operator) => operator.key === key) ?? {};
  if (!aplicacao) throw new Error(`There is no operator "${key}".`);
  const { bundle, kxhash } = aplicacao;
  const sistema = {
    app: { bundle, canal: 'appMobile', versao: '16.9.2', sandbox: false },
    dispositivo: { plataforma: 'android' },
    localidade: {},
    token: {},
  };

  // Only the first segment of the path decides whether the body travels inside the envelope. The
  // token is sent without a scheme in front, and with no token the header is left out.
  return (path: string, body: unknown = {}, token?: string) =>
    call(`${url}/hub/${path}`, {
      method: 'POST',
      headers: {
        bundle,
        kxhash,
        instancia_aplicacao: '2',
        'Content-Type': 'application/json',
        ...(token !== undefined && { Authorization: token }),
      },
      body: isEnveloped(path.split('/')[0]) ? { sistema, negocio: body } : body,
    });
}
