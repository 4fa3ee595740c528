import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Received, Services } from '../../services/index';
import { drawApplication, goBack, press, startOperator } from '../app/testing';
import { getConfigurador, updateConfigSuccess } from '../core/config';
import { hasValidUser } from '../core/member/slice';
import { getCurrentRoute, navigate } from '../core/navigation/service';
import { store } from '../core/store';
import { getConviteUsoBiometria } from './biometrics/slice';

/** Terms that only the first access asks for. */
const idTermosUso = '1202';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
  const config = structuredClone(getConfigurador(store.getState()));
  Object.assign(config.configuracaoAcesso?.primeiroAcesso?.parametros ?? {}, { idTermosUso });
  store.dispatch(updateConfigSuccess(config));
});
afterAll(() => services.close());

const fill = (label: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const sendButton = () => screen.getByRole('button', { name: 'Criar minha senha' });
const negocio = ({ body }: Received) => (body as { negocio: object }).negocio;

test('a first access logs in once, and accepts the same terms that its link opens', async () => {
  await drawApplication();
  await act(() => navigate('PrimeiroAcesso'));
  await screen.findByLabelText(/^CPF/);
  expect(sendButton()).toBeDisabled();
  await fireEvent.press(screen.getByRole('checkbox'));

  await fireEvent.press(sendButton());
  expect(getConviteUsoBiometria(store.getState())).toBe(false);
  expect(services.received('acesso/primeiroAcesso')).toEqual([]);

  await fill(/^CPF/, '41010001159');
  await fireEvent.press(screen.getByText('termos de uso'));
  await waitFor(() =>
    expect(services.received('termosUsoUltimoValido').map(negocio)).toEqual([{ id_termo_uso_plat: idTermosUso }]),
  );
  await goBack();
  expect(getCurrentRoute()?.name).toBe('PrimeiroAcesso');
  expect(screen.getByLabelText(/^CPF/)).toHaveProp('value', '410.100.011-59');

  await fill(/^Data de nascimento/, '05/10/1995');
  await fill(/^Celular/, '11987654321');
  await fill(/^E-mail/, 'otavio@correio.example');
  await fill(/^Nova senha/, 'otavio12345');
  await fill(/^Repita/, 'otavio12345');
  await press('Criar minha senha', 2);
  await waitFor(() => expect(hasValidUser(store.getState())).toBe(true));
  expect(services.received('acesso/primeiroAcesso')).toHaveLength(1);
  expect(services.received('termosUsoConfirmarAceite').map(negocio)).toMatchObject([
    { id_termo_uso_plat: idTermosUso, aceito: true },
  ]);
});
