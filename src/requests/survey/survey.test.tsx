import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { surveys } from '../../../services/data/formIds';
import { dispatches } from '../../../services/features/requests/survey/data';
import type { Services } from '../../../services/index';
import { drawApplication, goBack, press, startOperator } from '../../app/testing';
import { closeAlert } from '../../core/alert';
import { encodeBase64Json } from '../../core/helpers/base64';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { navigateToTemplatePesquisa, navigationRef, reset } from '../../core/navigation/service';
import { isSomethingUnsent } from '../../core/navigation/unsent';
import { store } from '../../core/store';
import { onPressNotification } from '../../notifications/press';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  services.reset();
  for (const action of [closeAlert(), setLogoutSuccess(), setLoginSuccess(services.signIn('marina'))])
    store.dispatch(action);
  await drawApplication();
});
afterAll(() => services.close());

const idOf = (pesquisaEnvioId: number, idTemplatePesquisa = 81) =>
  encodeBase64Json({ pesquisaEnvioId, idTemplatePesquisa, canal: 'push' });
const open = (idRegistro: unknown) => act(() => navigateToTemplatePesquisa(idRegistro));
const isOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === 'TemplatePesquisaStack');

async function identify() {
  await fireEvent.changeText(await screen.findByLabelText(/^Nome completo/), 'Iara');
  await fireEvent.changeText(screen.getByLabelText(/^E-mail/), 'i@a.example');
  await press('PRÓXIMO', 2);
  await screen.findByText('Como foi o seu atendimento?');
}

async function answer(comment: string) {
  await press('PRÓXIMO');
  await fireEvent.press(await screen.findByText('Não cheguei a ser atendido'));
  await press('PRÓXIMO');
  await fireEvent.changeText(await screen.findByPlaceholderText('Digite...'), comment);
  await press('CONCLUIR', 2);
}

test('a survey is sent once, with one answer for each step, even after a failed attempt', async () => {
  await open(idOf(5601));
  await press('LI E ACEITO OS TERMOS');
  await identify();
  services.set('pesquisaEnvio', { status: 500, body: { message: 'Volte já.' } }, 1);
  await answer('A espera');
  await waitFor(() => expect(JSON.stringify(store.getState().alert)).toContain('Volte já.'));
  await fireEvent.changeText(screen.getByDisplayValue('A espera'), 'A fila');
  await press('CONCLUIR', 2);
  await screen.findByText('CONCLUIDO');
  expect(isSomethingUnsent()).toBe(false);
  await press('CONCLUIDO', 2);
  expect(isOpen()).toBe(false);
  expect(services.received('pesquisaEnvio')).toHaveLength(2);
  expect(services.received('pesquisaEnvio')[1].body).toMatchObject({
    negocio: {
      pesquisaEnvioId: 5601,
      steps: [{ data: { nome: 'Iara' } }, { data: { comentario: { value: 'A fila' } } }],
    },
  });

  await open(idOf(5601));
  await screen.findByText('Pesquisa já respondida');
  await press('FECHAR PÁGINA');
  expect(isOpen()).toBe(false);
}, 60_000);

test.each([
  ['closing step', []],
  ['words in its closing step', [{ tipo: 'encerramento', parametros: { titulo: null, descricao: '' } }]],
])('a survey without %s still asks its last questions, and says that they were sent', async (_, closing) => {
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  services.set('templatePesquisa', { body: { steps: [...dispatches[0].steps.slice(0, -1), ...closing] } }, 1);
  await open(idOf(5601));
  await identify();
  await answer('A espera');
  await screen.findByText('Pesquisa enviada');
});

test('two questionnaires of a survey show and keep their own answers', async () => {
  const [, , first, closing] = dispatches[0].steps;
  const second = { ...first, idRecurso: surveys.zelumar.teleconsultation };
  services.set('templatePesquisa', { body: { steps: [first, second, closing] } }, 1);
  services.set('pesquisaEnvio', { status: 500 });
  await open(idOf(5603, 82));
  await screen.findByText('Como foi o seu atendimento?');
  await answer('A espera');
  await screen.findByText('Que nota você dá à consulta?');
  await fireEvent.press(screen.getByRole('radio', { name: '5 estrelas' }));
  await press('PRÓXIMO');
  for (const comment of ['Tudo', 'Tudo bem']) {
    await fireEvent.changeText(await screen.findByPlaceholderText('Digite...'), comment);
    await press('CONCLUIR');
    await waitFor(() => expect(store.getState().alert.title).toBe('Atenção'));
    await act(() => void store.dispatch(closeAlert()));
  }
  expect(services.received('pesquisaEnvio').at(-1)?.body).toMatchObject({
    negocio: {
      steps: [
        { idRecurso: first.idRecurso, data: { comentario: { value: 'A espera' } } },
        { idRecurso: second.idRecurso, data: { comentario: { value: 'Tudo bem' } } },
      ],
    },
  });
});

test('a survey with a step for newer versions says so at once', async () => {
  const [terms, ...others] = dispatches[0].steps;
  services.set('templatePesquisa', { body: { steps: [terms, { tipo: 'assinatura' }, ...others] } }, 1);
  await open(idOf(5601));
  await screen.findByText('Atualize o aplicativo');
  await press('FECHAR PÁGINA');
  expect(isOpen()).toBe(false);
});

test('a survey replaces an unfinished one, and takes over none of its answers', async () => {
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  await open(idOf(5601));
  await identify();
  await open(idOf(5603, 82));
  await screen.findByText('Como foi o seu atendimento?');
  await answer('Nada');
  await screen.findByText('Obrigado por responder');
  await goBack();
  expect(isOpen()).toBe(false);
});

test("while a survey is being sent, no other survey opens and the member can't go back", async () => {
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  await open(idOf(5601));
  await identify();
  const refusal = Promise.withResolvers<void>();
  services.set('pesquisaEnvio', { delay: refusal.promise, status: 500, body: { message: 'Volte já.' } }, 1);
  await answer('A espera');
  await open(idOf(5603, 82));
  await act(() => void store.dispatch(closeAlert()));
  await goBack();
  refusal.resolve();
  await waitFor(() => expect(JSON.stringify(store.getState().alert)).toContain('Volte já.'));
  expect(screen.getByDisplayValue('A espera')).toBeVisible();
});

test('after a failure the answers can be sent again, even if the survey has been closed', async () => {
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  await open(idOf(5601));
  await identify();
  const refusal = Promise.withResolvers<void>();
  services.set('pesquisaEnvio', { delay: refusal.promise, status: 500, body: { message: 'Volte já.' } }, 1);
  const before = services.received('pesquisaEnvio').length;
  const sent = () => services.received('pesquisaEnvio').slice(before);
  await answer('A espera');
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  refusal.resolve();
  await waitFor(() => expect(store.getState().alert.message).toBe('Volte já.'));
  await act(() => void store.getState().alert.buttons[1].onPress?.());
  await waitFor(() => expect(sent()).toHaveLength(2));
  expect(sent()[1].body).toEqual(sent()[0].body);
  await act(() => void store.dispatch(closeAlert()));
  await waitFor(() => expect(store.getState().alert.title).toBe('Obrigado por responder'));
  await act(() => void store.dispatch(closeAlert()));
});

test.each([
  ['14', 'Sair do formulário?'],
  ['56', 'Sair do formulário?'],
  ['14', ''],
])('a pressed notification for %s asks before it closes answers: %s', async (idf, question) => {
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  await open(idOf(5601));
  if (question) await identify();
  else await screen.findByLabelText(/^Nome completo/);
  await act(() => onPressNotification({ notification: { data: { idf, idr: idOf(5603, 82) } } }));
  await waitFor(() => expect([store.getState().alert.title, isOpen()]).toEqual([question, question !== '']));
});

test("the system's back closes the survey from a later step", async () => {
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  const before = store.getState().templatePesquisa;
  await open(idOf(5601));
  await identify();
  expect(isSomethingUnsent()).toBe(true);
  await goBack();
  expect(isOpen()).toBe(false);
  expect(store.getState().templatePesquisa).toEqual(before);
});

test.each([
  ['an expired survey', idOf(5602), 'Pesquisa Expirada'],
  ['an unknown one', idOf(1), 'Não encontramos esta pesquisa.'],
  ['a damaged record id', '%%', 'Erro no carregamento'],
  ['no record id', undefined, 'Erro no carregamento'],
])('%s says so and has a way back', async (_, idRegistro, text) => {
  await open(idRegistro);
  await screen.findByText(text);
  await press('Voltar');
  expect(isOpen()).toBe(false);
});
