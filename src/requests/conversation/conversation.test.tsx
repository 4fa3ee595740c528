import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { startOperator } from '../../app/testing';
import { setLoginSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { downloads } from '../../platform/downloads';
import { draw } from '../../ui/testing';
import { Conversas } from './Conversas';
import { ConversasChatBot } from './ConversasChatBot';
import { transformStringFileSizeToNumber } from './formats';
import { HistoricoSolicitacao } from './HistoricoSolicitacao';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setLoginSuccess(services.signIn('marina')));
});
afterAll(() => services.close());

const moment = new Date(2024, 2, 5, 14, 7).getTime();
const answer = (route: string, data: unknown) => services.set(route, { body: { data } }, 1);

test.each([
  ['12 KB', 12288],
  ['1,5 MB', 1048576],
  ['3gb', 3221225472],
  ['500 bytes', undefined],
  ['cerca de 2 MB', undefined],
  [77, 77],
])('a size of %p is %p bytes', (size, bytes) => expect(transformStringFileSizeToNumber(size)).toBe(bytes));

test('the timeline shows annotations with missing fields', async () => {
  answer('anotacoes', [
    { data_atualizacao: String(moment), tipo: 1, mensagem: 'Em análise', atendente: 'Iolanda' },
    { tipo: 3, mensagem: 'Sem data', arquivos: [{ nome: 'Laudo.pdf', name: 'Laudo próprio.pdf' }] },
    null,
  ]);
  await draw(<HistoricoSolicitacao idOcorrencia={5002} />);
  for (const text of ['05/03/2024', '14:07', 'Alteração de status:', 'Indisponível', ':', 'Laudo próprio.pdf'])
    await screen.findByText(text);
});

test("an id with slashes can't lead to another address, and a failure has no retry", async () => {
  await draw(<HistoricoSolicitacao idOcorrencia="../5002" />);
  await screen.findByText('Não encontramos esta solicitação.');
  services.set('anotacoes', 'errorPage', 1);
  await draw(<HistoricoSolicitacao idOcorrencia={5002} />);
  await screen.findByText('Erro no carregamento');
  expect(screen.queryByRole('button')).toBeNull();
});

test('each message says who wrote it and when', async () => {
  const says = (origin: string, timestamp?: number) => ({ origin, timestamp, from: 'Ana', data: { message: origin } });
  answer('historicoConversaChat', {
    messages: [says('agent', moment), says('caller', moment), says('system', moment), says('robot')],
  });
  await draw(<Conversas protocolo="1" />);
  for (const sender of ['Atendente | Ana', 'Chamador Ana', 'Ana'])
    await screen.findByText(`${sender} | 05/03/2024 - 14:07`);
  expect(screen.getByText('Ana')).toBeTruthy();
  expect(screen.queryByText('robot')).toBeNull();
});

test("the chatbot's history saves a file for the chatbot's own page, but not for another site", async () => {
  const save = jest.spyOn(downloads, 'save').mockResolvedValue();
  const Stack = createNativeStackNavigator();
  await draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Conversas">{() => <ConversasChatBot protocolo="1" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const findFrame = () => screen.container.queryAll((element) => element.type === 'iframe')[0];
  await waitFor(() => expect(findFrame()).toBeDefined());
  for (const url of ['https://a.example', services.url]) {
    const data = JSON.stringify({ command: 'vexo-downloadarquivo', data: { fileName: 'a.pdf', url } });
    await fireEvent(findFrame(), 'message', { nativeEvent: { data, url } });
  }
  await waitFor(() => expect(save).toHaveBeenCalled());
  expect(save.mock.calls).toEqual([[expect.objectContaining({ fileName: 'a.pdf', url: services.url })]]);
  // iOS opens the saved file, but not after the member has left.
  await screen.unmount();
  expect(save.mock.calls[0][0].mayShow()).toBe(false);
});
