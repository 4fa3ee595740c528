import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test('a log record needs no expiry, but must not contain a token or a password', async () => {
  const { token } = services.signIn('marina');
  const record = {
    idOperadora: '4101',
    headers: [],
    timestamp: '2026-12-01T10:00:00.000Z',
    origem: 'appMobile',
    ttl: null,
  };
  const log = async (payload: object) => (await zelumar('registraLogAnon', { ...record, payload })).status;
  expect(await log({ response: { token } })).toBe(400);
  expect(await log({ requestBody: { senha: 'mar12345' } })).toBe(400);
  expect(await log({ response: {} })).toBe(200);
});
