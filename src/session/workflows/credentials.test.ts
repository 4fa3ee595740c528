import { withoutCredentials } from './credentials';

test('passwords and tokens are left out at every level', () => {
  const body = {
    sistema: { app: { bundle: 'b' }, token: { push: 'x' } },
    negocio: { login: 'ana', senhaAtual: 'x', novaSenha: 'x', dados: [{ tokenHash: 'x', PIN: 'x', pinheiro: 'alto' }] },
    beneficiarios: [{ cartao: { seed: 'x', modeloCartao: 'm' } }],
    Authorization: 'x',
  };
  expect(withoutCredentials(body)).toEqual({
    sistema: { app: { bundle: 'b' } },
    negocio: { login: 'ana', dados: [{ pinheiro: 'alto' }] },
    beneficiarios: [{ cartao: { modeloCartao: 'm' } }],
  });
  expect(withoutCredentials(undefined)).toBeUndefined();
});
