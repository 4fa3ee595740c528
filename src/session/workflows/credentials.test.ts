import { withoutCredentials } from './credentials';

test('passwords and tokens are left out wherever they stand', () => {
  const body = {
    sistema: { app: { bundle: 'b' }, token: { push: 'x' } },
    negocio: { login: 'ana', senhaAtual: 'x', novaSenha: 'x', dados: [{ tokenHash: 'x', PIN: 'x', pinheiro: 'alto' }] },
    Authorization: 'x',
  };
  expect(withoutCredentials(body)).toEqual({
    sistema: { app: { bundle: 'b' } },
    negocio: { login: 'ana', dados: [{ pinheiro: 'alto' }] },
  });
  expect(withoutCredentials(undefined)).toBeUndefined();
});
