import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { forms } from '../../services/data/formIds';
import { type Services, startServices } from '../../services/index';
import { build } from '../../src/platform/build';
import { FormComunicador, FormRenderizador } from '../index';
import { store, updateComponents } from '../store';

const params = { auth: {}, clientKey: 'zlmwqopvetr', idForm: forms.samples.fields, enviroment: 'homolog' };
const form = new FormComunicador(params);
const answers = () => form.formatFormulario();

let services: Services;
beforeAll(async () => {
  // The services' answers change the screen outside `act`, and React would warn each time.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  services = await startServices();
  build.settings.environments.testing.formHost = services.url;
});
afterAll(() => services.close());

beforeEach(async () => {
  services.reset();
  await form.carregarForm();
  await render(<FormRenderizador params={params} />);
  await screen.findByText('Maré Alta');
});

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const shown = (label: string) => screen.getByLabelText(label).props.value;
const tap = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/** The bar above the keyboard also has a button "Fechar", but without the spaces. */
const close = () => fireEvent.press(screen.getByText(' Fechar ', { normalizer: (text) => text }));

test('a date and an amount are punctuated while typed, and answered as a date and a number', async () => {
  await type('Data de nascimento, obrigatório', '12/3x');
  expect(shown('Data de nascimento, obrigatório')).toBe('12/3');
  await type('Data de nascimento, obrigatório', '25/12/1980');
  await type('Renda da família', '123450');
  expect(shown('Renda da família')).toBe('1.234,50');
  expect(answers()).toMatchObject({ nascimento: '25/12/1980', renda: 1234.5, filhos: 0 });
  await type('Renda da família', '');
  expect(answers().renda).toBeUndefined();
});

test('the zeros behind a deleted first digit give way to another value, and go when the field is left', async () => {
  const label = 'Renda da família';
  const removeFirst = async () => {
    await type(label, '30000');
    const start = { selection: { start: 0, end: 0 } };
    await fireEvent(screen.getByLabelText(label), 'change', { nativeEvent: start });
    await type(label, '00,00');
    expect(shown(label)).toBe('00,00');
  };
  await removeFirst();
  store.dispatch(updateComponents([{ key: 'renda', data: { precision: 2, currentValue: 7 } }], params.idForm));
  await waitFor(() => expect(shown(label)).toBe('7,00'));
  await removeFirst();
  await fireEvent(screen.getByLabelText(label), 'blur');
  expect(shown(label)).toBe('');
});

test('a password can be made visible, and a long text counts its characters', async () => {
  const isHidden = () => screen.getByLabelText('Palavra de segurança').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  await tap('Mostrar senha');
  expect(isHidden()).toBe(false);
  await tap('Ocultar senha');
  expect(isHidden()).toBe(true);
  await type('Algo mais que devemos saber?', 'Látex');
  expect(screen.getByText('5/500')).toBeOnTheScreen();
});

test('chosen options are stored in the order of the taps; with none left the answer is undefined', async () => {
  const day = (name: string) => screen.getByRole('checkbox', { name });
  await fireEvent.press(day('Quinta'));
  await fireEvent.press(day('Segunda'));
  expect(answers().diasLivres).toMatchObject([{ value: 'qui' }, { value: 'seg' }]);
  expect(day('Segunda')).toBeChecked();
  await fireEvent.press(day('Quinta'));
  expect(answers().diasLivres).toMatchObject([{ value: 'seg' }]);
  await fireEvent.press(day('Segunda'));
  expect(answers().diasLivres).toBeUndefined();

  const news = screen.getByRole('checkbox', { name: /^Novidades/ });
  await fireEvent.press(news);
  expect(news).toBeChecked();
  expect(answers().novidades).toBe(true);
  expect(screen.getByText(' Não foi possível carregar as opções. ')).toBeOnTheScreen();
});

test('a radio field loads its options, and offers a retry after a failure', async () => {
  await screen.unmount();
  services.set('formRequest', 'down', 1);
  await render(<FormRenderizador params={params} />);
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  await fireEvent.press(retry);
  const group = () => within(screen.getAllByLabelText('Plano de interesse')[1]);
  await waitFor(() => expect(group().getAllByRole('radio')).toHaveLength(3));
  await fireEvent.press(group().getByText('Maré Alta'));
  expect(answers().plano).toMatchObject({ label: 'Maré Alta', value: 12, dataHelp: 'Enfermaria, rede estadual' });
  expect(group().getAllByRole('radio', { checked: true })).toHaveLength(1);
});

test('one option can be chosen from a fixed list', async () => {
  await tap('Estado civil');
  await type('Pesquisar', 'uniao');
  expect(screen.queryByText('União estável')).toBeNull();
  await type('Pesquisar', 'UNIÃO');
  expect(screen.queryByText('Casada ou casado')).toBeNull();
  await fireEvent.press(screen.getByText('União estável'));
  expect(answers().estadoCivil).toEqual([{ value: '3', label: ['União estável'] }]);
  expect(screen.queryByLabelText('Pesquisar')).toBeNull();
  await tap('Estado civil: União estável');
  expect(shown('Pesquisar')).toBe('UNIÃO');
  await type('Pesquisar', 'xyz');
  expect(screen.getByText(/^Nenhum resultado/)).toBeOnTheScreen();
});

test('several options can be chosen, and removed all at once', async () => {
  await tap('Idiomas');
  for (const language of ['Libras', 'Português', 'Alemão', 'Português']) {
    await fireEvent.press(screen.getByText(language));
  }
  expect(answers().idiomas).toMatchObject([{ label: ['Libras'] }, { label: ['Alemão'] }]);
  await tap('CONCLUIR');
  await tap('Idiomas: 2 selecionados');
  await tap('LIMPAR TUDO');
  await close();
  expect(screen.getByRole('button', { name: 'Idiomas' })).toBeOnTheScreen();
  expect(answers().idiomas).toEqual([]);
});

test('a search is sent to the server from three characters on', async () => {
  await tap(/^Médica ou médico/);
  await waitFor(() => expect(screen.getByText('Amélia Andorinha')).toBeOnTheScreen());
  const asked = services.received('formRequest').length;
  await type('Pesquisar', 'jo');
  expect(services.received('formRequest')).toHaveLength(asked);
  await type('Pesquisar', 'joã');
  await waitFor(() => expect(screen.getByText('5 RESULTADOS ENCONTRADOS')).toBeOnTheScreen());
  await fireEvent.press(screen.getByText('João Andorinha'));
  expect(answers().medico).toMatchObject([{ label: ['João Andorinha', expect.any(String), expect.any(String)] }]);
});

test('cities are filtered by the typed state, and loaded again only after a failure or for another state', async () => {
  await type('Estado (sigla)', 'sp');
  services.set('resource', 'down', 1);
  await tap('Cidade');
  await screen.findByText(/^Não foi possível carregar os dados/);
  await close();
  await tap('Cidade');
  await waitFor(() => expect(screen.getByText('São Bento do Mirante')).toBeOnTheScreen());
  expect(services.received('resource').at(-1)?.headers).toMatchObject({
    limit: '-1',
    filter_group: '{"grouper":[{"value":"SP","operator":"=="}]}',
  });
  const asked = services.received('resource').length;
  await close();
  await tap('Cidade');
  expect(services.received('resource')).toHaveLength(asked);
  await close();
  await type('Estado (sigla)', 'rj');
  await tap('Cidade');
  await waitFor(() => expect(services.received('resource')).toHaveLength(asked + 1));
  await waitFor(() => expect(screen.queryByText('São Bento do Mirante')).toBeNull());
});
