import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { forms } from '../../services/data/formIds';
import type { Services } from '../../services/index';
import { press, startOperator, tapButton } from '../app/testing';
import { getTokenUsuarioLogado, setLoginSuccess } from '../core/member/slice';
import { navigateByName, navigationRef } from '../core/navigation/service';
import { store } from '../core/store';
import { answerPicker } from '../platform/browser/answerPicker';
import { pressOption } from '../platform/browser/pressOption';
import { files } from '../platform/files';
import { share } from '../platform/share';
import { draw } from '../ui/testing';
import { DocumentsManager, FormComunicador, FormRenderizador, useFormulario } from '.';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setLoginSuccess(services.signIn('marina')));
});
afterAll(() => services.close());

const params = { formCarregado: true, idForm: forms.samples.attachments };

function Form() {
  const { loading } = useFormulario(params);
  return loading ? null : <FormRenderizador params={params} />;
}

async function attach() {
  await pressOption('Arquivo');
  await answerPicker({ name: 'Recibo.pdf', type: 'application/pdf', content: '%PDF recibo' });
  await screen.findByText('Enviado');
}

test("a file field opens the panel with its limits, and the sent files become part of the form's answers", async () => {
  await draw(
    <NavigationContainer>
      <Form />
    </NavigationContainer>,
  );
  await fireEvent.press(await screen.findByText('Parecer da operadora'));
  await press('Recibos, obrigatório');
  await screen.findByText(/^Envie 1 de 2 arquivos com até 1MB cada.*: PDF\.$/);
  await press('CONCLUIR');
  await screen.findByText('Preencha este campo.');

  await press('Recibos, obrigatório');
  await press('Selecionar arquivos…');
  await press('Continue');
  await attach();
  await press('CONCLUIR');
  await screen.findByText('1 arquivo enviado');
  await waitFor(() => expect(screen.queryByText('Preencha este campo.')).toBeNull());
  await new FormComunicador(params).salvar();
  expect(services.received('saveForm')).toMatchObject([{ status: 200, body: { recibos: [{ name: 'Recibo.pdf' }] } }]);
});

test.each([
  [undefined, /^beneficiarios\/anexos do app\/[\da-f-]+\.pdf$/],
  [{ s3Bucket: 'zelumar-documentos', s3Regiao: 'sa-east-1', s3BucketPath: 'conversa/' }, /^conversa\//],
])("a feature's panel with the bucket %j stores under %s", async (awsS3Config, key) => {
  const host = { onEndUploadFile: jest.fn(), onFinishUpload: jest.fn() };
  await draw(
    <NavigationContainer>
      <DocumentsManager showUplodComponent awsS3Config={awsS3Config} {...host} />
    </NavigationContainer>,
  );
  await press('Selecionar arquivos…');
  await attach();
  await press('CONCLUIR', 2);
  const stored = expect.objectContaining({ awsFileKey: expect.stringMatching(key) });
  expect(host.onEndUploadFile.mock.calls).toEqual([[stored]]);
  expect(host.onFinishUpload.mock.calls).toEqual([[[stored]]]);
  const authorization = getTokenUsuarioLogado(store.getState());
  expect(services.received('credencialTemporaria').at(-1)).toMatchObject({ headers: { authorization } });
});

test('the panel closes while another screen covers the form, and then shows the same file again', async () => {
  const Stack = createNativeStackNavigator();
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Call">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await press('Recibos, obrigatório');
  await press('Selecionar arquivos…');
  await attach();
  await tapButton(/^Recibo.*Enviado/);
  await screen.findByText('Arquivo 1 de 1');
  const sheet = jest.spyOn(share, 'file').mockResolvedValue();
  const remove = jest.spyOn(files, 'remove');
  services.set('storageGet', { delay: 300 }, 1);
  await press('Compartilhar');
  await act(() => navigateByName('Call'));
  await waitFor(() => expect(screen.queryByText(/^Enviado$|^Arquivo/)).toBeNull());
  // The downloaded copy goes last.
  await waitFor(() => expect(remove).toHaveBeenCalled());
  expect(sheet).not.toHaveBeenCalled();
  await act(() => navigationRef.goBack());
  await screen.findByText('Arquivo 1 de 1');
});
