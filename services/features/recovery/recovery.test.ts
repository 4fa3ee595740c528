import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

afterEach(() => jest.restoreAllMocks());

const identify = async (login: string) => (await zelumar('acesso/senha/identificacao', { login })).body.data;
const newPassword = (token: string, senha: string) =>
  zelumar('acesso/senha/nova', { senha, confirmarSenha: senha }, token);
const login = async (cpf: string, senha: string) => (await zelumar('acesso/login', { login: cpf, senha })).status;

test('a code leads to a new password, which also frees a blocked account', async () => {
  const rui = '41010000934';
  expect(await login(rui, 'rui12345')).toBe(403);
  const { token, contatos, numeros } = await identify(rui);
  expect(contatos.map(({ contato }: { contato: string }) => contato)).toEqual([
    '(48) 9••••-••34',
    'r••@correio.example',
  ]);
  expect((await newPassword(token, 'nova12345')).status).toBe(403);

  expect((await zelumar('acesso/senha/identidade', { id: 'c2' }, token)).status).toBe(400);
  await zelumar('acesso/senha/identidade', contatos[1], token);
  const [sent] = services.messages().slice(-1);
  expect(sent).toMatchObject({
    via: 'e-mail',
    para: 'rui@correio.example',
    texto: expect.stringContaining(sent.codigo),
  });
  expect(sent.codigo).toHaveLength(numeros);

  const wrong = sent.codigo === '00000' ? '00001' : '00000';
  expect((await zelumar('acesso/senha/codigo', { code: wrong }, token)).body.data).toEqual({ codigoError: 1 });
  expect((await zelumar('acesso/senha/codigo', { code: sent.codigo }, token)).status).toBe(200);
  expect((await newPassword(token, 'rui12345')).status).toBe(422);
  expect((await newPassword(token, 'nova12345')).status).toBe(200);
  expect([await login(rui, 'rui12345'), await login(rui, 'nova12345')]).toEqual([401, 200]);
  expect((await newPassword(token, 'outra12345')).status).toBe(401);
});

test('a code is void once its time is up or it was guessed at too often', async () => {
  const { token, contatos } = await identify('41010000187');
  const ask = async () => (await zelumar('acesso/senha/identidade', contatos[0], token)).body.data.expiracao;
  const check = async (code = services.messages().at(-1)?.codigo) =>
    (await zelumar('acesso/senha/codigo', { code }, token)).body.data;

  const expires = await ask();
  jest.spyOn(Date, 'now').mockReturnValue(expires);
  expect(await check()).toEqual({ codigoError: 2 });
  jest.restoreAllMocks();
  await ask();
  for (let attempt = 0; attempt < 5; attempt++) await check('errado');
  expect(await check()).toEqual({ codigoError: 2 });
});

test('a member without a contact may answer questions, if there is something to ask', async () => {
  const { token } = await identify('41010000187');
  const { questionario } = (await zelumar('acesso/senha/questionario', {}, token)).body.data;
  const choose = (right: string[]) =>
    Object.fromEntries(
      questionario.flatMap(
        (
          {
            idQuestao,
            alternativas,
          }: { idQuestao: number; alternativas: { idAlternativa: number; resposta: string }[] },
          index: number,
        ) => [
          [`idQuestao${index + 1}`, idQuestao],
          [
            `idAlternativa${index + 1}`,
            alternativas.find(({ resposta }) => resposta === right[index])?.idAlternativa ??
              alternativas[0].idAlternativa,
          ],
        ],
      ),
    );
  const answer = async (...right: string[]) =>
    (await zelumar('acesso/senha/questionario/respostas', choose(right), token)).status;
  expect(await answer('março', '1987', 'Zelumar Maré Alta Enfermaria')).toBe(422);
  expect(await answer('março', '1986', 'Zelumar Maré Alta Enfermaria')).toBe(200);
  expect((await newPassword(token, 'nova12345')).status).toBe(200);

  const ivo = await identify('41010000691');
  expect(ivo.contatos).toEqual([]);
  expect((await zelumar('acesso/senha/questionario', {}, ivo.token)).status).toBe(422);
});
