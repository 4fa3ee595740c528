import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { openFunctionality } from '../../app/tabs/testing';
import { drawApplication, goBack, press, startOperator } from '../../app/testing';
import { getDataPA, updatePositionPA } from '../../calls/slice';
import { closeAlert } from '../../core/alert';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { mensagensPadrao } from '../../core/messages';
import { getCurrentRoute, getRootState, navigate, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { pressOption } from '../../platform/browser/pressOption';
import { playedCamera, showCodes } from '../../platform/camera/played';
import { getStore } from './slice';

const RECORD = 'kxHub/cabine/entrar';
const QR = 'ZLM-CABINE-01';
const EAN = '0200000000424';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

beforeEach(() => {
  services.reset();
  playedCamera.present = true;
  localStorage.setItem('permission:camera', 'granted');
});

const alert = () => JSON.stringify(store.getState().alert);
const booth = () => getStore(store.getState());

async function openBooth(session = services.signIn('marina')) {
  for (const action of [closeAlert(), setLogoutSuccess(), setLoginSuccess(session)]) store.dispatch(action);
  await drawApplication();
  await act(() => navigationRef.reset({ routes: [{ name: 'TabInicial' }] }));
  await screen.findByText('Serviços');
  await openFunctionality('57');
}

async function openCamera() {
  await openBooth();
  await press('Estou em uma cabine');
  await press('Continuar');
  await press('Abrir a câmera');
}

async function scan(show: () => void) {
  await waitFor(() => expect(playedCamera.watchers.size).toBe(1));
  await act(show);
}

test('the booth of the first code is booked, and only once despite two taps and failures', async () => {
  await openBooth();
  await press('Estou em uma cabine');
  await fireEvent.changeText(await screen.findByLabelText(/^Celular/), '48');
  await press('Continuar');
  expect(booth().dadosContato).toBeNull();
  await fireEvent.changeText(screen.getByLabelText(/^Celular/), '48991234567');
  await press('Continuar');
  await press('Abrir a câmera');
  await scan(() => {
    showCodes('ean-13', EAN, QR);
    showCodes('qr', QR);
  });
  await screen.findByText(/^Cabine do Terminal/);
  expect(getRootState()?.routes).toMatchObject([{ name: 'TabInicial' }]);
  expect(playedCamera.watchers.size).toBe(0);

  const failures = [
    [{ status: 409, body: { message: 'Cabine em limpeza.' } }, 'Cabine em limpeza.', 'Cabine em limpeza.'],
    [{ status: 200, body: {} }, mensagensPadrao.mensagemErroApi, 'Seu pedido pode ter sido registrado'],
  ] as const;
  for (const [answer, message, told] of failures) {
    services.set(RECORD, answer, 1);
    await press('Quero ser atendido');
    await waitFor(() => expect(booth()).toMatchObject({ loading: false, error: { error: message } }));
    expect(alert()).toContain(told);
    await act(() => void store.dispatch(closeAlert()));
    expect(getDataPA(store.getState()).posicaoFila).toBe(0);
  }

  // The request arrives but its answer is lost. The next press finds the place in the queue, and asks for no second
  // one.
  services.set(RECORD, 'lost', 1);
  await press('Quero ser atendido', 2);
  await waitFor(() => expect(alert()).toContain('Não recebemos a resposta'));
  await act(() => void store.dispatch(closeAlert()));
  await press('Quero ser atendido');
  await waitFor(() => expect(getRootState()?.routes).toMatchObject([{ name: 'TabInicial' }, { name: 'FilaEspera' }]));
  expect(getDataPA(store.getState())).toMatchObject({
    configuracao: { origem: 4 },
    paciente: { telefone: '(48) 99123-4567' },
  });
  expect(services.received(RECORD)).toMatchObject(Array(3).fill({ body: { negocio: { idCabine: EAN } } }));
});

test('a member with two contracts is attended under the one that covers the booth', async () => {
  const [numeroContrato, chaveUnica] = ['0410-778812', '4101-0001'];
  services.set('grupoFamiliar', {
    body: { data: { contratos: [{ numeroContrato, beneficiarios: [{ chaveUnica }] }] } },
  });
  const session = services.signIn('marina');
  await openBooth({ ...session, beneficiarios: session.beneficiarios?.toReversed() });
  await press('Estou em uma cabine');
  await press('Continuar');
  await screen.findByText('Abrir a câmera');
  expect(booth().paciente).toMatchObject({ chaveUnica, numeroContrato });
});

test('an unknown code has no retry, the next one loads its booth, and a logout cancels the request', async () => {
  await openCamera();
  await scan(() => showCodes('qr', 'https://outro.example'));
  await screen.findByText(/^Este código não é de uma cabine/);
  expect(screen.queryByText(/tentar/i)).toBeNull();

  await goBack();
  await press('Abrir a câmera');
  await scan(() => showCodes('qr', QR));
  await screen.findByText('Cabine Gaivotas');

  services.set(RECORD, 'slow', 1);
  await press('Quero ser atendido');
  expect(booth().loading).toBe(true);
  await act(() => void store.dispatch(setLogoutSuccess()));
  expect(booth()).toMatchObject({ loading: false, paciente: null, dadosContato: null });
});

test("without permission the camera doesn't open, and without a picture its screen can be closed", async () => {
  localStorage.setItem('permission:camera', 'denied');
  playedCamera.present = false;
  await openCamera();
  await pressOption('Não permitir');
  await waitFor(() => expect(alert()).toContain('acesso a câmera do dispositivo'));
  expect(getCurrentRoute()?.name).toBe('LeitorQRCode');

  localStorage.setItem('permission:camera', 'granted');
  await act(() => navigate('CameraScreen'));
  await waitFor(() => expect(screen.queryByText('Leia o código da cabine')).toBeNull());
  await press('Fechar');
  expect(getCurrentRoute()?.name).toBe('LeitorQRCode');
});

test("a member who is already in the queue can't ask for a booth", async () => {
  await openBooth();
  await act(() => void store.dispatch(updatePositionPA(3)));
  expect(await screen.findByRole('button', { name: 'Estou em uma cabine' })).toBeDisabled();
});

test('a member without a beneficiary record gets an error instead of the form', async () => {
  await openBooth({ ...services.signIn('marina'), beneficiarios: [] });
  await press('Estou em uma cabine');
  await screen.findByText('Validar dados');
  expect(await screen.findByText(mensagensPadrao.mensagemErroApi)).toBeVisible();
  expect(screen.queryByText('Continuar')).toBeNull();
});
