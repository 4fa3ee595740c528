import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppDataDriver } from '../../pellumo';
import { findComponentByKey } from '../../quillary/events';
import { store as formStore, getFormState, updateComponents } from '../../quillary/store';
import { forms } from '../../services/data/formIds';
import type { Services } from '../../services/index';
import { untilQuiet } from '../../services/testing/quiet';
import { startApplication } from '../app/testing';
import { setEsquemaCorSuccess } from '../core/colourScheme/slice';
import { setConfigSuccess } from '../core/config';
import { setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { navigationRef } from '../core/navigation/service';
import { updateNetInfo } from '../core/network/slice';
import { store } from '../core/store';
import { LoadingScreen, setErrorComponent } from '../ui/feedback';
import { draw, drawHook } from '../ui/testing';
import { type CustomKeyField, type FormBuilderParams, FormRenderizador, useAppDataDriver, useFormulario } from '.';

let services: Services;
beforeAll(async () => {
  services = await startApplication();
  store.dispatch(
    setConfigSuccess({
      aplicacao: { bundle: 'com.example', clientKey: 'zlmwqopvetr' },
      dashBoard: [
        { id: '3', perfilUsuario: 'beneficiario' },
        { id: '4', perfilUsuario: 'cooperado' },
      ],
    }),
  );
});
afterAll(() => services.close());

const idForm = forms.zelumar.login;

function Screen({ more }: { more?: FormBuilderParams }) {
  const params = { formCarregado: true, idForm, ...more };
  const { loading, failed, load } = useFormulario(params);
  if (loading) return <LoadingScreen />;
  return failed ? setErrorComponent({ ...failed, callback: load }) : <FormRenderizador params={params} />;
}
const Stack = createNativeStackNavigator();
const Login = () => <Screen />;
const show = (element: ReactNode) => draw(<NavigationContainer>{element}</NavigationContainer>);
const connect = (isConnected: boolean) => act(() => store.dispatch(updateNetInfo({ isConnected, type: 'wifi' })));

test('an open form takes over a new session and new colours, and keeps what was typed', async () => {
  await connect(false);
  await show(<Screen />);
  const retry = await screen.findByText('TENTAR NOVAMENTE');
  expect(services.received('form')).toEqual([]);
  await connect(true);
  services.set('form', 'down', 1);
  await fireEvent.press(retry);
  await waitFor(() => expect(services.received('form')).toHaveLength(1));
  await fireEvent.press(await screen.findByText('TENTAR NOVAMENTE'));

  const password = await screen.findByLabelText(/^Senha/);
  await fireEvent.changeText(password, 'mar12345');
  await connect(false);
  const colours = { corPrincipalFormBuilder: '#0B7A75', corErroFormBuilder: '#B3261E' };
  await act(() => store.dispatch(setEsquemaCorSuccess({ aplicacao: {}, formBuilder: colours })));
  await act(() => store.dispatch(setLoginSuccess({ token: 'novo' })));
  await waitFor(() => expect(screen.getByLabelText(/^Senha/)).toHaveProp('selectionColor', '#0B7A75'));
  expect(screen.getByLabelText(/^Senha/)).toHaveProp('value', 'mar12345');
  expect(getFormState(idForm)?.auth?.authorization).toBe('novo');
  expect(services.received('form')).toHaveLength(2);
  await connect(true);
});

test('a form can load itself, with a client key from its screen', async () => {
  const asked = () => services.received('form').length;
  const before = asked();
  const { rerender } = await show(<FormRenderizador params={{ idForm }} />);
  expect(await screen.findByText('TENTAR NOVAMENTE')).toBeVisible();
  expect(asked()).toBe(before);
  await rerender(
    <NavigationContainer>
      <FormRenderizador params={{ idForm, clientKey: 'zlmwqopvetr' }} />
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('TENTAR NOVAMENTE'));
  expect(await screen.findByLabelText(/^Senha/)).toBeVisible();
});

describe('a form that another screen has open', () => {
  const params = { idForm: forms.samples.fields, formReduxId: forms.samples.fields };
  const nameIn = () => findComponentByKey('nome', getFormState(params.idForm)?.components ?? [])?.data?.currentValue;
  async function open(more?: FormBuilderParams, options?: { shareAnswers: boolean }) {
    const { result, unmount } = await drawHook(() => useFormulario({ ...params, ...more }, options));
    await waitFor(() => expect(result.current).toMatchObject({ loading: false, failed: null }));
    return unmount;
  }
  const typeName = (currentValue: string) =>
    formStore.dispatch(updateComponents([{ key: 'nome', data: { currentValue } }], params.idForm));

  test.each([
    ['starts at its first values', {}, undefined, ''],
    ['stays as it is for a screen that only shows it', { readOnly: true }, undefined, 'Caio'],
    ['is shared by the access screens', {}, { shareAnswers: true }, 'Caio'],
  ])('%s', async (_, more, options, expected) => {
    const closeFirst = await open();
    typeName('Caio');
    await open(more, options);
    expect(nameIn()).toBe(expected);
    await closeFirst();
    expect(nameIn()).toBe(expected);
  });

  test('keeps what is typed, even if an earlier load of it ends late', async () => {
    services.set('form', { delay: 300 }, 1);
    const { unmount } = await drawHook(() => useFormulario(params));
    await unmount();
    await open();
    typeName('Caio');
    await act(untilQuiet);
    expect(nameIn()).toBe('Caio');
  });

  test("shows no data of the previous person if it can't be fetched again", async () => {
    await open({ json: { usuarioLogado: { dadosPessoais: { nome: 'Caio' } } } });
    expect(nameIn()).toBe('Caio');
    services.set('form', 'down', 1);
    await open();
    expect(nameIn()).toBe('');
  });
});

test('two screens with the same form keep separate answers, which are removed when they close', async () => {
  const before = Object.keys(formStore.getState());
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Login" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.changeText(await screen.findByLabelText(/^Senha/), 'mar12345');
  await act(async () => navigationRef.dispatch(StackActions.push('Login')));
  await waitFor(() => expect(screen.getAllByLabelText(/^Senha/, { includeHiddenElements: true })).toHaveLength(2));
  const [, second] = screen.getAllByLabelText(/^Senha/, { includeHiddenElements: true });
  expect(second.props.value).toBeFalsy();
  await fireEvent.changeText(second, 'cai12345');
  await act(async () => navigationRef.goBack());
  expect(await screen.findByLabelText(/^Senha/)).toHaveProp('value', 'mar12345');
  await screen.unmount();
  expect(Object.keys(formStore.getState())).toEqual(before);
});

describe('the data of a member that a form can ask for', () => {
  const paths = [
    'json.usuarioLogado.dadosPessoais.nome',
    'json.beneficiario.dadosDoContrato.descricaoContrato',
    'json.usuario.contrato.descricaoContrato',
    'json.usuario.perfil.beneficiario.dadosPessoais.nome',
    'json.usuario.perfil.cooperado.dadosConselho.numero',
  ];
  const camposFormbuiler = [...paths, 'json.formulario.motivo'].map(
    (keyCustom): CustomKeyField => ({ keyCustom, key: keyCustom, type: 'String', typeComponent: 'text' }),
  );
  const nina = { chaveUnica: '4101-0004', numeroContrato: '0410-778812' };
  const heloisa = { chaveUnica: '4101-0005', numeroContrato: '0410-555001' };
  const marina = 'Marina Corvalhes Tourivo';
  const doctor = 'Heloísa Maria Antonieta Vilassanta Quintaval de Albuforte';
  const saude = 'Zelumar Maré Alta Enfermaria';
  const coop = 'Zelumar Cooperados Apartamento Nacional com Coparticipação';

  test.each([
    ['nobody logged', '', '3', nina, ['', '', '', '', '']],
    ['nobody chosen', 'marina', undefined, undefined, [marina, '', '', '', '']],
    ['a child', 'marina', '3', nina, [marina, saude, saude, '', '']],
    [
      'not in this contract',
      'marina',
      '3',
      { ...nina, numeroContrato: '0410-990345' },
      [marina, '', 'Zelumar Sorriso', '', ''],
    ],
    ['with profiles, as a member', 'heloisa', '3', heloisa, [doctor, coop, coop, doctor, '']],
    ['with profiles, as a doctor', 'heloisa', '4', heloisa, [doctor, coop, coop, '', '00000-SC']],
  ])('%s', async (_, login, idFuncionalidade, beneficiarioSelecionado, expected) => {
    store.dispatch(login ? setLoginSuccess(services.signIn(login)) : setLogoutSuccess());
    const { result } = await drawHook(() => useAppDataDriver(idFuncionalidade));
    const further = { formulario: { motivo: 'Mudança', outro: 1 }, integracao: { id: 1 } };
    const json = result.current.formatJSON({ camposFormbuiler, beneficiarioSelecionado, ...further });
    expect(paths.map((path) => new AppDataDriver().findValueIntoObject({ json }, path))).toEqual(expected);
    expect(json).toMatchObject({ formulario: { motivo: 'Mudança' }, integracao: { id: 1 } });
  });
});
