import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { clientKeys, surveys } from '../../services/data/formIds';
import type { Services } from '../../services/index';
import { goBack, startApplication } from '../app/testing';
import { getCurrentRoute, navigationRef } from '../core/navigation/service';
import { isSomethingUnsent } from '../core/navigation/unsent';
import { draw } from '../ui/testing';
import { type FormBuilderParams, FormComunicador, FormRenderizador } from '.';

let services: Services;
beforeAll(async () => {
  services = await startApplication();
});
afterAll(() => services.close());

const idSurvey = surveys.zelumar.sample;
const params = { formCarregado: true, idSurvey, formReduxId: idSurvey, clientKey: clientKeys.zelumar };

const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name, disabled: false }));
const next = () => press('PRÓXIMO');
const pick = (name: string) => press(name, 'radio');
const expectPage = (name: RegExp) => expect(screen.getByRole('header')).toHaveTextContent(name);

const Stack = createNativeStackNavigator();

/** Draws the survey over another screen. */
const drawSurvey = (more?: FormBuilderParams) =>
  draw(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Home' }, { name: 'Survey' }] }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="Survey">{() => <FormRenderizador params={{ ...params, ...more }} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

/** Opens the survey and goes past its greeting. */
async function open() {
  const onSubmit = jest.fn();
  await drawSurvey({ onSubmit });
  await screen.findByText('Como foi o seu atendimento?');
  expect(screen.queryByText('ANTERIOR')).toBeNull();
  await next();
  return onSubmit;
}

/** While the clock stands still the page is sliding in, and a second press is ignored. */
const stopClock = () => jest.spyOn(Date, 'now').mockReturnValue(Date.now());

async function goBackTwice() {
  const clock = stopClock();
  for (const _ of [1, 2]) await goBack();
  clock.mockRestore();
}

test('the answers decide the next question, going back takes the same way, and the end clears them', async () => {
  const clock = stopClock();
  const onSubmit = await open();
  await fireEvent.press(screen.getByText('PRÓXIMO'));
  clock.mockRestore();
  expect(screen.queryByText('Campo obrigatório')).toBeNull();
  await next();
  expect(screen.getByText('Campo obrigatório')).toBeVisible();
  expect(screen.getAllByRole('radio')[1]).toHaveTextContent('Pronto atendimento');
  expect(isSomethingUnsent()).toBe(false);
  await pick('Pronto atendimento');
  expect(isSomethingUnsent()).toBe(true);
  expect(screen.queryByText('Campo obrigatório')).toBeNull();
  await next();
  await pick('0');
  await press('ANTERIOR');
  await pick('Exame');
  await next();
  await fireEvent.changeText(screen.getByPlaceholderText('Digite...'), 'Laboratório da Praça');
  await next();
  for (const name of [/Atenção/, /Pouco tempo/, /Atenção/, /Atenção/]) await press(name, 'checkbox');
  await next();
  await pick('3 estrelas');
  await next();
  await next();

  await pick('Sim, desde o começo');
  await next();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Exame');
  await press('ANTERIOR');
  expectPage(/Quer rever/);
  await pick('Não, pode seguir');
  await next();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Por mensagem no aplicativo');
  await next();

  await press('CONCLUIR');
  expect(onSubmit).toHaveBeenLastCalledWith(undefined);
  await fireEvent.changeText(screen.getByPlaceholderText('Digite...'), 'O estacionamento');
  await press('CONCLUIR');
  expect(onSubmit.mock.lastCall[0]).toMatchObject({
    data: {
      abertura: { titulo: 'Como foi o seu atendimento?', typeComponent: 'help-block', value: '' },
      atendimento: { value: { value: 'exame' }, questionDestination: 'preparoDoExame' },
      Especialidade: { descricao: '', value: '', questionDestination: 'destaques' },
      dor: { value: 0 },
      destaques: { value: [{ value: 'espera' }, { value: 'equipe' }] },
      nota: { typeComponent: 'rate-starts', value: 3 },
      comentario: { typeComponent: 'text', value: 'O estacionamento' },
    },
    result: { total: 6 },
  });
  expect(screen.getByDisplayValue('O estacionamento')).toBeVisible();

  await screen.unmount();
  await open();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  const survey = new FormComunicador(params);
  expect(survey.handleResultSurvey().data).toMatchObject({
    comentario: { value: '' },
    retorno: { value: { value: 'mensagem' } },
  });
  expect(await survey.saveSurvey()).toMatchObject({ status: true });
});

test("the phone's way back leads to the question before, and closes the survey only from the first one", async () => {
  const settle = () => screen.findByRole('button', { name: 'PRÓXIMO', disabled: false });
  const chosen = () => screen.getByRole('radio', { checked: true });
  await open();
  await pick('Pronto atendimento');
  await next();
  await pick('0');
  await settle();
  await goBackTwice();
  expect(chosen()).toHaveTextContent('Pronto atendimento');
  await next();
  expect(chosen()).toHaveTextContent('0');

  for (const _ of [1, 2]) {
    await settle();
    await goBackTwice();
  }
  expectPage(/Como foi o seu atendimento/);
  await settle();
  await goBack();
  expect(getCurrentRoute()?.name).toBe('Home');
});

test("the header's arrow closes the survey from any question", async () => {
  await open();
  const source = getCurrentRoute()?.key;
  await act(() => navigationRef.dispatch({ ...CommonActions.goBack(), source }));
  expect(getCurrentRoute()?.name).toBe('Home');
});

test('the combobox filters from the fourth character on, and keeps its search', async () => {
  await open();
  await pick('Consulta');
  await next();
  await press(/Selecionar opção/);
  const found = async (search: string) => {
    await fireEvent.changeText(screen.getByLabelText('Pesquisar'), search);
    return screen.queryAllByRole('radio').length;
  };
  expect(await found('PED')).toBe(8);
  expect(await found('xyzw')).toBe(0);
  expect(screen.getByText('Nenhum resultado encontrado')).toBeVisible();
  expect(await found('PED ')).toBe(8);
  expect(await found('PEDI ')).toBe(3);
  expect(await found('PEDI')).toBe(3);
  await pick('Pediatria');
  expect(screen.queryByLabelText('Pesquisar')).toBeNull();

  await press(/Pediatria/);
  expect(screen.getByDisplayValue('PEDI')).toBeVisible();
  await press('Fechar');
  await next();
  expectPage(/Do que você mais gostou/);
});

test('a survey with a question for newer versions says so on its first page', async () => {
  const components = ['help-block', 'matrix'].map((type) => ({ key: type, type, label: type }));
  services.set('survey', { body: { status: true, data: { components } } }, 1);
  await drawSurvey({ idSurvey: 'novo', formReduxId: 'novo' });
  expect(await screen.findByText(/antes de responder/)).toBeVisible();
  await next();
  expect(await screen.findByText(/esta pergunta precisa/)).toBeVisible();
});
