import { createPublicKey, verify } from 'node:crypto';
import { pressOption } from '../browser/pressOption';
import { keychain } from '../keychain/index.web';
import { biometrics } from './index.web';

const title = 'Desbloqueie para continuar';

const answer = async <Answer>(question: Promise<Answer>, option: string): Promise<Answer> => {
  const [answered] = await Promise.all([question, pressOption(option)]);
  return answered;
};

test("a server can verify the key's signatures", async () => {
  const publicKey = createPublicKey({
    key: Buffer.from(await biometrics.createKey('CHAVE'), 'base64'),
    format: 'der',
    type: 'spki',
  });
  // So many signatures that some numbers in them begin with a zero byte, and some need one added.
  for (let index = 0; index < 40; index++) {
    const text = `confirmação ${index}`;
    const { signature = '' } = await answer(biometrics.sign('CHAVE', text, { title }), 'Reconhecer');
    expect(verify('sha256', Buffer.from(text), publicKey, Buffer.from(signature, 'base64'))).toBe(true);
  }
  await biometrics.deleteKey('CHAVE');
  expect(await biometrics.sign('CHAVE', 'a', { title })).toEqual({
    success: false,
    errorCode: 'SIGNATURE_CREATION_FAILED',
  });
});

test.each([
  ['Cancelar', 'User canceled'],
  ['Errar vezes demais', 'Too many attempts'],
  ['Sem biometria neste aparelho', 'not enrolled'],
])('"%s" refuses the prompt, the signature and a guarded entry', async (option, message) => {
  await biometrics.createKey('CHAVE');
  await keychain.write({ userName: 'ana', password: 'segredo' }, 'guardado', {
    biometrics: { title, cancel: 'Cancelar' },
  });
  const attempts: (() => Promise<unknown>)[] = [
    () => biometrics.prompt(title),
    () => biometrics.sign('CHAVE', 'a', { title }),
    () => keychain.read('guardado'),
  ];
  for (const attempt of attempts) await expect(answer(attempt(), option)).rejects.toThrow(message);
  expect(await answer(keychain.read('guardado'), 'Reconhecer')).toEqual({ userName: 'ana', password: 'segredo' });
});
