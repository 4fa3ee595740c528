import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { press, startOperator } from '../../app/testing';
import { closeAlert } from '../../core/alert';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { getCurrentRoute, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { pressOption } from '../../platform/browser/pressOption';
import { draw } from '../../ui/testing';
import { RequestMeetingPermissionScreen } from '.';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

const Stack = createNativeStackNavigator();
const Ask = () => (
  <RequestMeetingPermissionScreen textos={{ textoBotaoPermissaoNotificacaoTelaCheia: 'Tela cheia' }} nextRoute="Next" />
);
const Next = () => null;

async function open(...held: string[]) {
  for (const name of ['camera', 'microphone', 'fullScreen'])
    localStorage.setItem(`permission:${name}`, held.includes(name) ? 'granted' : '');
  for (const action of [closeAlert(), setLogoutSuccess(), setLoginSuccess(services.signIn('marina'))])
    store.dispatch(action);
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Ask" component={Ask} />
        <Stack.Screen name="Next" component={Next} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const hasLeft = () => waitFor(() => expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'Next' }]));

test.each([
  ['Não permitir', 'Não permitir', 'câmera e microfone', ['denied', 'denied']],
  ['Não permitir', 'Permitir', 'câmera', ['denied', 'granted']],
  ['Permitir', 'Não permitir', 'microfone', ['granted', 'denied']],
])('"%s", then "%s": the alert names %s and the screen stays', async (camera, microphone, missing, statuses) => {
  await open('fullScreen');
  await press('Permitir câmera e microfone', 2);
  await pressOption(camera);
  await pressOption(microphone);
  await waitFor(() => expect(store.getState().alert.message).toContain(`acesso a ${missing} do dispositivo.`));
  const { cameraPermission, microphonePermission } = store.getState().telecare;
  expect([cameraPermission, microphonePermission]).toEqual(statuses);
  expect(getCurrentRoute()?.name).toBe('Ask');
});

test('the full-screen permission is needed too, and checked when the member returns from the settings', async () => {
  await open('camera', 'microphone');
  await screen.findByHintText('Permissão concedida');
  await press('Tela cheia');
  await pressOption('Não permitir');
  await press('Tela cheia');
  expect(getCurrentRoute()?.name).toBe('Ask');
  await pressOption('Permitir');
  await hasLeft();
});

test('if all permissions are granted already, the next screen opens at once', async () => {
  await open('camera', 'microphone', 'fullScreen');
  await hasLeft();
});
