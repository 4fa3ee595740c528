import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { drawApplication, press, storedTexts } from '../../app/testing';
import { closeAlert } from '../../core/alert';
import { fetchBundleConfiguracaoSuccess } from '../../core/bundle/slice';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { setConfigSuccess } from '../../core/config';
import { startTestServer } from '../../core/http/testing';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { getCurrentRoute, navigate, navigationRef } from '../../core/navigation/service';
import { updateNetInfo } from '../../core/network/slice';
import { persistor, store } from '../../core/store';
import { openDialogs } from '../../platform/browser/dialog';
import { build } from '../../platform/build';
import { testScheme } from '../../ui/testing';

type Server = Awaited<ReturnType<typeof startTestServer>>;
type Answer = Awaited<ReturnType<Server['answer']>>;

const step = (path: string) => ({ urlBase: 'acesso', path });
const rotas = {
  recuperarSenhaIdentificacao: step('/identificacao'),
  recuperarSenhaConfirmarIdentidade: step('/contato'),
  recuperarSenhaConfirmarCodigo: step('/codigo'),
  recuperarSenhaNovaSenha: step('/senha'),
  recuperarSenhaQuestionario: step('/perguntas'),
  recuperarSenhaQuestionarioVerificacao: step('/respostas'),
};
const textos = {
  esqueciSenhaBotaoEnviar: 'Continuar',
  confirmarIdentidadeBotaoEnviar: 'Enviar código',
  botaoRecuperarSenhaQuestionariolabel: 'Responder a perguntas',
  redefinirSenhaBotaoEnviar: 'Salvar',
  recuperarSenhaQuestionarioInicioBotaoIniciarLabel: 'Começar',
  recuperarSenhaQuestionariolabelTentarNovamente: 'Tentar de novo',
};

const contatos = [
  { id: 1, contato: 'd***@mail.example', canal: 'email' },
  { id: 2, contato: '(11) *****-0042', canal: 'sms' },
];
const question = (id: number, ...alternativas: string[]) => ({
  idQuestao: `q${id}`,
  questao: `Pergunta ${id}`,
  alternativas: alternativas.map((resposta, index) => ({ idAlternativa: index, resposta })),
});

const field = (key: string) => ({ key, type: 'text', label: key, placeholder: key, validate: { required: true } });
const form = (key: string) => ({ body: { status: true, data: { components: [field(key)], errorMessages: {} } } });

/** The usual answers, by the last part of the call's path. */
const usual = (): Record<string, Answer> => ({
  quem: form('cpf'),
  novaSenha: form('senha'),
  identificacao: { body: { data: { contatos, token: 'segredo-1' } } },
  contato: { body: { data: { contato: contatos[1].contato, expiracao: Date.now() + 175_000 } } },
  perguntas: { body: { data: { questionario: [question(1, 'Azul', 'Verde'), question(2, 'Um', 'Dois')] } } },
});

let server: Server;
let answers: Record<string, Answer | Promise<Answer>> = {};
const received = (name: string) => server.received.filter(({ path }) => path.endsWith(`/${name}`));
const refusal = (message: string, data?: object) => ({ status: 422, body: { message, data } });

beforeAll(async () => {
  server = await startTestServer();
  build.settings.environments.production.formHost = server.url;
  server.answer = ({ path }) => ({ ...usual(), ...answers })[path.split('/').at(-1) ?? ''] ?? {};
  await composeApplication();
  store.dispatch(fetchBundleConfiguracaoSuccess('com.example'));
  store.dispatch(setEsquemaCorSuccess(testScheme));
  const formularios = { formIdentificacao: 'quem', formRedefinirSenha: 'novaSenha' };
  const parametros = { formularios, textos, botaoRecuperarSenhaQuestionarioAtivo: true };
  store.dispatch(
    setConfigSuccess({
      aplicacao: { bundle: 'com.example', clientKey: 'chave', rotas: { acesso: { rota: `${server.url}/acesso` } } },
      configuracaoAcesso: { login: { ativo: true }, recuperarSenha: { ativo: true, rotas, parametros } },
    }),
  );
});
afterAll(() => server.close());

beforeEach(async () => {
  answers = {};
  server.received.length = 0;
  openDialogs.length = 0;
  store.dispatch(closeAlert());
  await drawApplication();
  await act(() => navigate('RecuperarSenha'));
});

const connect = (isConnected: boolean) => act(() => store.dispatch(updateNetInfo({ isConnected, type: 'wifi' })));
const isOpen = (name: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(name));
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const radio = (name: string) => screen.getByRole('radio', { name });
const choose = (name: string) => fireEvent.press(radio(name));

async function identify() {
  await fireEvent.changeText(await screen.findByLabelText(/^cpf/), '42');
  await press('Continuar', 2);
  await isOpen('ConfirmarIdentidade');
}

async function askForCode() {
  await identify();
  await choose('(11) *****-0042');
  await press('Enviar código', 2);
  await isOpen('ConfirmarCodigo');
}

const box = (position: number) => screen.getByLabelText(`Caractere ${position} de 5`);
async function type(code: string, from = 1) {
  for (const [index, character] of [...code].entries()) await fireEvent.changeText(box(from + index), character);
}

test('a member gets a new password with a code; each step is sent once, and no secret is kept', async () => {
  const checked = Promise.withResolvers<Answer>();
  answers.codigo = checked.promise;
  await askForCode();
  expect(screen.getByText(/^Código expira em 02:/)).toBeVisible();
  await type('a1b2');
  await fireEvent.changeText(box(5), ' ');
  await type('c', 5);
  await fireEvent(box(5), 'submitEditing');
  checked.resolve({});
  await isOpen('NovaSenha');
  await fireEvent.changeText(await screen.findByLabelText(/^senha/), 'nova-senha-1');
  await press('Salvar', 2);
  await isOpen('SucessoPage');

  const authorization = 'segredo-1';
  const calls = server.received.filter(({ path }) => path.startsWith('/acesso'));
  expect(calls.map(({ path, headers, body }) => [path, headers.authorization, body])).toEqual([
    ['/acesso/identificacao', undefined, { cpf: '42' }],
    ['/acesso/contato', authorization, contatos[1]],
    ['/acesso/codigo', authorization, { code: 'a1b2c' }],
    ['/acesso/senha', authorization, { senha: 'nova-senha-1' }],
  ]);
  await persistor.flush();
  const kept = storedTexts();
  expect(kept).toContain('com.example');
  for (const secret of ['segredo-1', 'a1b2c', 'nova-senha-1']) expect(kept).not.toContain(secret);

  await press('ACESSAR MINHA CONTA');
  expect(openRoutes()).toEqual(['Login']);
  await act(() => store.dispatch(setLoginSuccess({ token: 't' })));
  expect(JSON.stringify(store.getState().recuperarSenha)).not.toMatch(/segredo-1|mail\.example/);
  await act(() => store.dispatch(setLogoutSuccess()));
});

test('each box of the code has its own bar above the keyboard', async () => {
  await askForCode();
  const bars = screen.container.queryAll(({ type }) => type === 'RCTInputAccessoryView');
  const ids = [1, 2, 3, 4, 5].map((position) => box(position).props.inputAccessoryViewID);
  expect(new Set(ids).size).toBe(5);
  expect(bars.map(({ props }) => props.nativeID)).toEqual(expect.arrayContaining(ids));
});

test('a refusal shows its reason, and the member stays on the same step', async () => {
  answers.identificacao = refusal('CPF desconhecido.');
  await fireEvent.changeText(await screen.findByLabelText(/^cpf/), '42');
  await press('Continuar');
  await waitFor(() => expect(store.getState().alert).toMatchObject({ title: 'Atenção', message: 'CPF desconhecido.' }));
  expect(screen.getByLabelText(/^cpf/)).toHaveProp('value', '42');
  store.dispatch(closeAlert());

  answers = { contato: refusal('Contato fora do ar.'), senha: refusal('Senha repetida.') };
  await press('Continuar');
  await isOpen('ConfirmarIdentidade');
  await choose('d***@mail.example');
  await press('Enviar código');
  await waitFor(() => expect(openDialogs).toMatchObject([{ title: 'Atenção', message: 'Contato fora do ar.' }]));
  expect(radio('d***@mail.example')).toBeChecked();

  delete answers.contato;
  await press('Enviar código');
  await isOpen('ConfirmarCodigo');
  await type('12345');
  await isOpen('NovaSenha');
  await fireEvent.changeText(await screen.findByLabelText(/^senha/), 'velha');
  await press('Salvar');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(openDialogs[1]).toMatchObject({ title: 'Atenção', message: 'Senha repetida.' });
  expect(screen.getByLabelText(/^senha/)).toHaveProp('value', 'velha');
});

test('without an answer from the server the member stays on the same step, and an alert says what to do', async () => {
  const silence = { status: 502 };
  answers = { contato: silence, codigo: silence, senha: silence };
  await identify();
  await choose('d***@mail.example');
  await press('Enviar código');
  await waitFor(() => expect(openDialogs).toHaveLength(1));
  delete answers.contato;
  await press('Enviar código');
  await isOpen('ConfirmarCodigo');

  await type('12345');
  await waitFor(() => expect(store.getState().alert.message).toBe('Não recebemos a resposta. Tente de novo.'));
  expect(screen.queryByText('Código incorreto')).toBeNull();
  delete answers.codigo;
  const retry = store.getState().alert.buttons?.at(-1);
  store.dispatch(closeAlert());
  await act(() => retry?.onPress?.());
  await isOpen('NovaSenha');

  await fireEvent.changeText(await screen.findByLabelText(/^senha/), 'nova-senha-1');
  await press('Salvar');
  await waitFor(() => expect(openDialogs).toHaveLength(2));
  expect(openDialogs.map(({ message }) => message)).toEqual([
    'Não recebemos a resposta. Peça o código de novo e use o último que chegar.',
    'Não recebemos a resposta. Sua senha pode ter sido alterada: tente entrar com a nova.',
  ]);
});

test('a wrong code stays until the member changes it; a code with a gap is not sent', async () => {
  answers.codigo = refusal('Não é este.');
  await askForCode();
  await type('12345');
  const banner = await screen.findByRole('button', { name: /Código incorreto/ });
  expect(box(1)).toHaveProp('value', '1');
  expect(screen.getByText(/^Código expira/)).toBeVisible();

  await type('9', 3);
  await waitFor(() =>
    expect(received('codigo').map(({ body }) => body)).toEqual([{ code: '12345' }, { code: '12945' }]),
  );
  await fireEvent.press(banner);
  expect(screen.queryByText('Código incorreto')).toBeNull();
  expect(box(3)).toHaveProp('value', '');

  await type('5', 5);
  expect(screen.getByText('Código incorreto')).toBeVisible();
  expect(received('codigo')).toHaveLength(2);
  expect(store.getState().alert.visible).toBe(false);

  answers.codigo = { status: 500, body: { message: 'Em manutenção.' } };
  await type('12345');
  await waitFor(() => expect(store.getState().alert.message).toBe('Em manutenção.'));
});

test('the right code is typed over a wrong one from the first box, and no mixture of both is sent', async () => {
  answers.codigo = refusal('Não é este.');
  await askForCode();
  await type('12345');
  await screen.findByText('Código incorreto');
  await type('98765');
  await waitFor(() => expect(received('codigo')).toHaveLength(2));
  await waitFor(() => expect(screen.queryByLabelText('Verificando o código')).toBeNull());
  // An iPhone reports it as a change if the same character is typed again.
  await type('8', 2);

  // Android and browsers report no change if the same character is typed over a selected one.
  await fireEvent(box(1), 'keyPress', { nativeEvent: { key: '9' }, preventDefault() {} });
  await type('4321', 2);
  await waitFor(() => expect(received('codigo')).toHaveLength(3));

  await fireEvent.changeText(box(1), '');
  await type('13579');
  await waitFor(() => expect(received('codigo')).toHaveLength(4));
  expect(received('codigo').map(({ body }) => body)).toEqual(
    ['12345', '98765', '94321', '13579'].map((code) => ({ code })),
  );
});

test("an expired code can't become valid again, and the member can ask for a new one", async () => {
  let answerCheck = (_: Answer) => {};
  answers = {
    // Its time counts from the answer, however long the steps before it take.
    get contato() {
      return { body: { data: { expiracao: Date.now() + 2900 } } };
    },
  };
  await askForCode();
  answers.codigo = new Promise<Answer>((resolve) => {
    answerCheck = resolve;
  });
  await type('12345');
  const banner = await screen.findByRole('button', { name: /Tempo esgotado/ });
  answerCheck(refusal('Tarde demais.'));
  await waitFor(() => expect(screen.queryByLabelText('Verificando o código')).toBeNull());
  expect(screen.queryByText(/Código/)).toBeNull();
  expect(box(1)).toHaveProp('editable', false);

  await fireEvent.press(banner);
  await isOpen('ConfirmarIdentidade');
  expect(radio('(11) *****-0042')).toBeChecked();
});

test('a member can answer questions instead; answers stay, and after a refusal the recovery restarts', async () => {
  await identify();
  await choose('(11) *****-0042');
  await press('Responder a perguntas', 2);
  await isOpen('IntroducaoQuestionario');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await press('Começar');
  await press('PRÓXIMO');
  expect(store.getState().alert.message).toBe('Selecione uma das alternativas');
  store.dispatch(closeAlert());

  await choose('Azul');
  await press('PRÓXIMO');
  await choose('Dois');
  await press('ANTERIOR');
  expect(radio('Azul')).toBeChecked();
  await press('PRÓXIMO');
  expect(radio('Dois')).toBeChecked();

  await connect(false);
  await press('PRÓXIMO');
  expect(store.getState().alert.message).toMatch(/conexão/);
  await connect(true);
  store.dispatch(closeAlert());
  answers.respostas = { status: 502 };
  await press('PRÓXIMO');
  await waitFor(() => expect(store.getState().alert.message).toMatch(/^Não recebemos a resposta/));

  answers = { respostas: refusal('Não confere.'), identificacao: { body: { data: { contatos: '' } } } };
  await press('PRÓXIMO', 2);
  await isOpen('ErroQuestionario');
  expect(received('perguntas')).toHaveLength(1);
  expect(
    received('respostas')
      .slice(1)
      .map(({ headers, body }) => [headers.authorization, body]),
  ).toEqual([
    [
      'segredo-1',
      { idQuestao1: 'q1', idAlternativa1: 0, idQuestao2: 'q2', idAlternativa2: 1, idQuestao3: '', idAlternativa3: '' },
    ],
  ]);

  await press('Tentar de novo');
  await identify();
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByRole('button', { name: 'Enviar código' })).toBeDisabled();
  // The previous person's token has been removed too.
  await press('Responder a perguntas');
  await waitFor(() => expect(received('perguntas')).toHaveLength(2));
  expect(received('perguntas')[1].headers.authorization).toBeUndefined();
});

test('maintenance is told at each step, and the member keeps what they chose and can try again', async () => {
  const message = 'Sistema em manutenção.';
  const maintenance = { body: { status: false, message } };
  const isTold = () => waitFor(() => expect(store.getState().alert).toMatchObject({ visible: true, message }));
  answers.identificacao = maintenance;
  await fireEvent.changeText(await screen.findByLabelText(/^cpf/), '42');
  await press('Continuar');
  await isTold();
  store.dispatch(closeAlert());

  answers = { contato: maintenance, perguntas: maintenance };
  await press('Continuar');
  await isOpen('ConfirmarIdentidade');
  await choose('d***@mail.example');
  await press('Enviar código');
  await waitFor(() => expect(openDialogs).toMatchObject([{ message }]));
  await press('Responder a perguntas');
  expect(await screen.findByText(message)).toBeVisible();
  expect(screen.queryByText('Começar')).toBeNull();
  await press('Fechar');
  expect(radio('d***@mail.example')).toBeChecked();

  delete answers.perguntas;
  for (const name of ['Responder a perguntas', 'Começar']) await press(name);
  await choose('Azul');
});

test('a field without a value replaces nothing, and the number of boxes may come as text', async () => {
  answers.identificacao = { body: { data: { contatos, token: 'segredo-1', numeros: '6' } } };
  answers.contato = { body: { data: { token: null, contato: null, contatos: '', numeros: null, expiracao: '' } } };
  await askForCode();
  expect(screen.getByText(contatos[1].contato)).toBeVisible();
  expect(screen.getByText(/^Código expira em (03:00|02:5\d)$/)).toBeVisible();
  for (const [index, character] of [...'a1b2c3'].entries())
    await fireEvent.changeText(screen.getByLabelText(`Caractere ${index + 1} de 6`), character);
  await isOpen('NovaSenha');
  expect(received('codigo')).toMatchObject([{ headers: { authorization: 'segredo-1' }, body: { code: 'a1b2c3' } }]);
});
