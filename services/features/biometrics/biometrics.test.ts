import { runningServices } from '../../testing/running.ts';

const { services, zelumar, brisalva } = runningServices();

test('a biometric token logs in on its own device, once, and brings the next one', async () => {
  const deviceId = '7d0a1c52-93f4-4b1e-8a6d-0f5b3e2c9a71';
  const other = '7d0a1c52-93f4-4b1e-8a6d-0f5b3e2c9a72';
  const { token: session } = services.signIn('marina');
  const { token } = (await zelumar('gerarTokenBiometria', { deviceId }, session)).body.data;
  const refusal = { critical: [{ code: 'ERR_INVALID_TOKEN' }] };
  const validate = async (body: object, application = zelumar) =>
    (await application('validarTokenBiometria', body)).body;

  expect(await validate({ deviceId: other, token })).toMatchObject(refusal);
  expect(await validate({ deviceId, token }, brisalva)).toMatchObject(refusal);
  expect(await validate({ deviceId, token: session })).toMatchObject(refusal);
  const { data } = await validate({ deviceId, token });
  expect((await zelumar('grupoFamiliar', { idFuncionalidade: '14' }, data.usuarioLogado.token)).status).toBe(200);
  expect(await validate({ deviceId, token })).toMatchObject(refusal);
  expect((await zelumar('invalidaTokenBiometria', { deviceId, token: data.token }, session)).status).toBe(200);
  expect(await validate({ deviceId, token: data.token })).toMatchObject(refusal);
});
