import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { sairSandbox } from '../../app/sairSandbox';
import { drawApplication, startApplication, storedTexts } from '../../app/testing';
import { closeAlert } from '../../core/alert';
import { getBundleConfiguracao } from '../../core/bundle/slice';
import { getConfigurador, hasConfigGeral } from '../../core/config';
import { getLoadingUser } from '../../core/member/slice';
import { getCurrentRoute } from '../../core/navigation/service';
import { persistor, store } from '../../core/store';
import { build } from '../../platform/build';

let services: Services;

beforeAll(async () => {
  build.bundleId = build.settings.sandboxBundleAndroid;
  services = await startApplication();
});
afterAll(() => services.close());

beforeEach(async () => {
  services.reset();
  await drawApplication();
});

const fill = (label: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const tap = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const isOpen = (name: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(name));
const isTold = (message: string | RegExp) =>
  waitFor(() =>
    expect(store.getState().alert).toMatchObject({ title: 'Atenção', message: expect.stringMatching(message) }),
  );

async function enter(operadora: string, login: string, senha = 'sand12345') {
  await screen.findByLabelText(/^Senha/);
  await fill(/^Código/, operadora);
  await fill(/^Login/, login);
  await fill(/^Senha/, senha);
  await tap('ACESSAR');
}

test('after a forgotten password a refusal keeps the typed login, and a success goes back', async () => {
  await screen.findByLabelText(/^Senha/);
  await tap('Esqueci minha senha');
  await isOpen('EsqueciSenhaAppSandbox');
  await waitFor(() => expect(screen.getAllByLabelText(/^Login/)).toHaveLength(1));
  await fill(/^Login/, 'ninguem@zelumar.example');
  await tap('Enviar');
  await isTold('Não encontramos este login.');

  services.set('sandboxPassword', 'down', 1);
  await fill(/^Login/, 'joana@zelumar.example');
  await tap('Enviar');
  await isTold(/^Não foi possível realizar/);
  expect(screen.getByLabelText(/^Login/)).toHaveProp('value', 'joana@zelumar.example');

  await tap('Enviar');
  await isTold('Enviamos as instruções para o seu e-mail.');
  expect(services.received('sandboxPassword').at(-1)?.headers.bundle).toBeUndefined();
  await act(() => store.getState().alert.buttons[0].onPress?.());
  await isOpen('IdentificacaoAppSandbox');
});

test('staff can choose an operator and leave it again; neither password nor token is stored', async () => {
  await enter('4101', 'joana@zelumar.example', 'errada-1');
  await isTold('Operadora, login ou senha incorretos.');
  expect(screen.getByLabelText(/^Login/)).toHaveProp('value', 'joana@zelumar.example');
  await act(() => store.dispatch(closeAlert()));

  services.set('sandboxApplications', 'down', 1);
  await fill(/^Senha/, 'sand12345');
  await tap('ACESSAR');
  await fireEvent.press(await screen.findByText('TENTAR NOVAMENTE'));
  expect(await screen.findByText(/^Encontramos 2 aplicações associadas a seu login/)).toBeVisible();
  const [{ headers }] = services.received('sandboxApplications').slice(-1);

  services.set('setup', { status: 503, body: { message: 'Em manutenção.' } }, 1);
  await tap(/^Brisalva Vida/);
  await isTold('Em manutenção.');
  await tap(/^Brisalva Vida/);
  await isOpen('BoasVindas');
  expect(getConfigurador(store.getState()).aplicacao?.operadoraNome).toBe('Brisalva Vida');
  // This operator has no bundle id for the phone's platform, so its general one is used.
  expect(getBundleConfiguracao(store.getState())).toBe('com.example.brisalva.operadora');
  await persistor.flush();
  const kept = storedTexts();
  expect(kept).toContain('com.example.brisalva.operadora');
  for (const secret of ['sand12345', 'errada-1', String(headers.authorization)]) expect(kept).not.toContain(secret);

  await act(() => sairSandbox());
  await act(() => store.getState().alert.buttons[1].onPress?.());
  await isOpen('IdentificacaoAppSandbox');
  expect(hasConfigGeral(store.getState())).toBe(false);

  // The earlier logout is still running, but must not clear what is typed here.
  await screen.findByLabelText(/^Login/);
  await fill(/^Login/, 'tadeu@');
  await waitFor(() => expect(getLoadingUser(store.getState())).toBe(false));
  expect(screen.getByLabelText(/^Login/)).toHaveProp('value', 'tadeu@');

  await enter('4202', 'tadeu@brisalva.example');
  expect(await screen.findByText(/^Encontramos 1 aplicação associada a seu login/)).toBeVisible();
  await tap(/^Brisalva Vida/);
  await isOpen('BoasVindas');
});
