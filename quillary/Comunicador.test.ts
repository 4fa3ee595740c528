import { Comunicador } from './Comunicador';
import { findComponentByKey } from './events';
import { clearForms } from './form/clear';
import { getFormState, store, updateComponents } from './store';
import { startFormService } from './testing/formService';
import type { Field, FormValues } from './types';

let service: Awaited<ReturnType<typeof startFormService>>;
beforeAll(async () => {
  service = await startFormService();
});
afterAll(() => service.close());

const dataOf = (id: string, key: string) => findComponentByKey(key, getFormState(id)?.components ?? [])?.data;
const type = (id: string, key: string, currentValue: unknown) =>
  store.dispatch(updateComponents([{ key, data: { ...dataOf(id, key), currentValue } }], id));

const option = { label: 'Sim', value: 1 };
const fields: Field[] = [
  { key: 'nome', type: 'text', keyCustom: 'json.pessoa.nome', data: { defaultValue: 'Visitante' } },
  { key: 'cidade', type: 'text', keyCustom: 'json.pessoa.cidade', data: { defaultValue: 'Recife' } },
  { key: 'bairro', type: 'text', keyCustom: 'json.pessoa.bairro' },
  { key: 'filhos', type: 'number', data: { defaultValue: 0 } },
  { key: 'aceite', type: 'checkbox-single', data: { defaultValue: true } },
  {
    key: 'contato',
    type: 'group',
    components: [
      { key: 'cpf', type: 'text', inputMask: '###.###.###-##' },
      { key: 'desde', type: 'datepicker', data: { outputFormat: 'YYYY-MM-DD', defaultValue: '2023-12-25' } },
      { key: 'vazio', type: 'text' },
    ],
  },
  {
    key: 'opcao',
    type: 'select',
    data: { sourceType: 'injectedJson', injectedJson: 'json.opcoes', propertyLabel: 'nome', propertyValue: 'id' },
  },
];

test('a field starts with its saved answer, else with injected data, else with its default', async () => {
  const params = { ...service.serve('ficha', fields), idData: '7' };
  service.answer('/form/ficha?v=3', () => ({ status: 200, data: { components: fields } }));
  service.answer('/form/ficha/data/7', () => ({
    status: true,
    data: {
      formVersion: 3,
      data: { bairro: 'Centro', cpf: '12345678909', filhos: 0, aceite: false, desde: '2024-02-29', vazio: '' },
    },
  }));
  const json = { pessoa: { nome: 'Inês', cidade: '', bairro: 'Praia' }, opcoes: [{ id: 1, nome: 'Sim' }] };
  const form = new Comunicador({ ...params, json });

  expect(await form.carregarForm()).toEqual({
    status: true,
    data: { formReduxId: 'ficha3', bundle: 'com.example' },
    errors: [],
  });
  expect(form.formatFormulario()).toEqual({
    nome: 'Inês',
    cidade: 'Recife',
    bairro: 'Centro',
    filhos: 0,
    aceite: false,
    cpf: '12345678909',
    desde: '2024-02-29',
    vazio: undefined,
    opcao: undefined,
  });
  expect(getFormState('ficha3')?.components.at(-1)?.data?.sourceValues).toEqual([option]);
  expect(form.getKeyCustomFields()).toEqual([
    { keyCustom: 'json.pessoa.nome', injectedJson: undefined, key: 'nome', type: 'String', typeComponent: 'text' },
    { keyCustom: 'json.pessoa.cidade', injectedJson: undefined, key: 'cidade', type: 'String', typeComponent: 'text' },
    { keyCustom: 'json.pessoa.bairro', injectedJson: undefined, key: 'bairro', type: 'String', typeComponent: 'text' },
    { keyCustom: undefined, injectedJson: 'json.opcoes', key: 'opcao', type: 'Array', typeComponent: 'select' },
  ]);

  // Loading the form a second time must not add its version to the id again.
  expect((await form.carregarForm()).data.formReduxId).toBe('ficha3');

  // After being emptied the form still has the injected data. Loading it again brings back the saved answers.
  form.clearForm();
  expect(form.formatFormulario()).toMatchObject({ nome: 'Inês', cpf: undefined });
  await form.carregarForm(true, json);
  expect(form.formatFormulario().cpf).toBe('12345678909');
});

test('an answer that only repeats known data is cleared with them, but not if they fail to arrive', async () => {
  const types = ['number', 'select', 'checkbox', 'radio', 'text'];
  const params = service.serve(
    'seguinte',
    types.map((type) => ({ key: type, type, keyCustom: `json.formulario.${type}` })),
  );
  const known = { number: 3, select: [option], checkbox: [option], radio: option, text: 'três' };
  const answers = async (formulario?: object, formData?: FormValues) => {
    const form = new Comunicador({ ...params, json: { formulario }, formData });
    await form.carregarForm();
    return form.formatFormulario();
  };
  const first = await answers(known);
  expect(first).toEqual(known);
  expect(await answers(undefined, first)).toEqual(known);
  const cleared = Object.fromEntries(types.map((type) => [type, '']));
  expect(Object.values(await answers(cleared, first)).filter(Boolean)).toEqual([]);
});

test("null items are removed from a form's lists, but kept in its rules and in the saved answers", async () => {
  const hole = JSON.parse('null');
  const sourceValues = [hole, option];
  const rule = { hiddenConditional: [[hole]] };
  const data = { sourceType: 'values', sourceValues };
  const params = service.serve('lacunas', [hole, { key: 'aceite', type: 'checkbox', rule, data }]);
  service.answer('/form/lacunas/data/7', () => ({ status: true, data: { data: { aceite: [null, option] } } }));
  const form = new Comunicador({ ...params, idData: '7' });
  expect(await form.carregarForm()).toMatchObject({ status: true });
  expect(getFormState('lacunas')?.components).toMatchObject([{ rule, data: { sourceValues: [option] } }]);
  expect(form.savedAnswers).toEqual({ aceite: [null, option] });
});

test('an error names each wrong parameter, and a form that cannot be fetched is a failure', async () => {
  const bad = await new Comunicador({ enviroment: 'outro' }).carregarForm();
  expect(bad.errors).toEqual([
    'o campo "idForm|idSurvey" é obrigatório.',
    'o campo "clientKey" é obrigatório.',
    'Campo "enviroment" inválido.',
  ]);
  const lost = new Comunicador({ ...service.serve('perdido', fields) });
  service.answer('/form/perdido', () => undefined);
  expect(await lost.carregarForm()).toMatchObject({ status: false, errors: [] });
  expect(await lost.submitForm()).toMatchObject({ status: false, data: {}, errors: [] });
});

test('typed answers stay until the server accepts them, whatever fails before', async () => {
  const login: Field[] = [
    { key: 'login', type: 'text', validate: { required: true } },
    { key: 'senha', type: 'password', validate: { required: true } },
  ];
  const form = new Comunicador(service.serve('acesso', login));
  await form.carregarForm();
  type('acesso', 'login', 'ines');

  // Without a password the form is invalid. Fields that pass the next check lose their error.
  expect(await form.submitForm()).toEqual({
    status: false,
    data: { login: 'ines', senha: undefined },
    errors: [{ component: 'senha', error: 'Preencha este campo.' }],
  });
  type('acesso', 'senha', 'abacate');
  store.dispatch(updateComponents([{ key: 'login', error: 'Preencha este campo.' }], 'acesso'));
  expect((await form.submitForm()).status).toBe(true);
  expect(getFormState('acesso')?.components.map(({ error }) => error)).toEqual([false, false]);

  await form.carregarForm(true, {});
  service.answer('/form/acesso', () => undefined);
  expect((await form.carregarForm()).status).toBe(true);

  service.answer('/form/acesso/data', () => undefined);
  expect(JSON.stringify(await form.saveForm())).not.toContain('abacate');
  service.answer('/form/acesso/data', () => '');
  expect(await form.saveForm()).toMatchObject({ status: false });
  service.answer('/form/acesso/data', () => ({ status: false }));
  await form.saveForm();
  expect(dataOf('acesso', 'senha')?.currentValue).toBe('abacate');

  service.answer('/form/acesso/data', () => ({ status: true, protocolo: 1 }));
  expect(await form.saveForm()).toEqual({ status: true, protocolo: 1 });
  expect(service.calls.at(-1)).toMatchObject({ method: 'POST', body: { login: 'ines', senha: 'abacate' } });
  expect(JSON.stringify(getFormState('acesso'))).not.toMatch(/ines|abacate/);
});

test('after all forms are emptied they can still be used, and hold no data of the member', async () => {
  const params = service.serve('perfil', fields);
  const json = { pessoa: { nome: 'Inês' }, opcoes: [{ id: 1, nome: 'Inês' }] };
  const form = new Comunicador({ ...params, json, auth: { bundle: 'com.example', authorization: 'Inês' } });
  await form.carregarForm();
  type('perfil', 'filhos', 4);

  clearForms();

  expect(JSON.stringify(store.getState())).not.toContain('Inês');
  expect(form.formatFormulario()).toMatchObject({ nome: 'Visitante', filhos: 0, desde: '2023-12-25' });
  expect(getFormState('perfil')?.auth?.bundle).toBe('com.example');
});

test('a survey adds up the weights of the chosen options', async () => {
  service.answer('/survey/dor', () => ({
    status: true,
    data: {
      components: [
        { key: 'onde', label: 'Onde dói?', type: 'multiple-answer' },
        { key: 'quanto', type: 'radio', nextQuestion: 'fim' },
        { key: 'fim', type: 'text', description: null },
      ],
    },
  }));
  const survey = new Comunicador({ ...service.serve('', []), idSurvey: 'dor' });
  await survey.carregarForm();
  type('dor', 'onde', [{ value: 'a', weight: '2' }, { value: 'b', weight: 3 }, { value: 'c' }]);
  type('dor', 'quanto', { value: 1, weight: 1, questionDestination: 'outra' });

  const { data, result } = await survey.submitSurvey();
  expect(result).toEqual({ total: 6 });
  expect(data.onde).toMatchObject({ titulo: 'Onde dói?', descricao: '', questionDestination: '' });
  expect(data.quanto.questionDestination).toBe('fim');
  expect(data.fim.descricao).toBe('');
});

test('a late answer for a closed screen does not change the form on the next screen', async () => {
  const params = service.serve('atrasado', fields);
  const left = new Comunicador({ ...params, json: { pessoa: { nome: 'Inês' } } }).carregarForm();
  const answerLate = await new Promise<(reply: object) => void>((arrived) =>
    service.answer('/form/atrasado', () => new Promise(arrived)),
  );
  await new Comunicador(service.serve('atrasado', fields)).carregarForm();
  type('atrasado', 'nome', 'Caio');
  answerLate({ status: true, data: { components: fields } });
  await left;
  expect(dataOf('atrasado', 'nome')?.currentValue).toBe('Caio');
});
