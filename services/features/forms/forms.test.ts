/*
 * Exercises the form service over HTTP, from served definitions to saved answers, lists and calls
 * to the operator's services. The first tests run over `allForms`, so a form added there is
 * covered without a change here. The others work with sample forms under one client key, whose
 * address is put together in `beforeAll`. Answers are sent, then read back by the id that the
 * service gave them. List and operator tests compare the replies with fixed sample records, so a
 * change to that data can break them.
 */
import { forms, savedAnswersId } from '../../data/formIds.ts';
import { call } from '../../testing/call.ts';
import { runningServices } from '../../testing/running.ts';
import { fieldsOf } from './data/definition.ts';
import { allForms } from './data/index.ts';
import { addresses } from './data/operatorServices.ts';
import { resources } from './data/resources.ts';

const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
const { refund, fields } = forms.samples;

const { services } = runningServices();
let base: string;
beforeAll(() => {
  base = `${services.url}/privado/vexo/form_builder/v1/gan/zlmwqopvetr`;
});

// Each row is a name and its form; the name is there only to fill the %s of the title.
test.each(allForms.map((form) => [form.nome, form] as const))(
  '"%s" is served, and its rules name its own fields',
  async (_name, form) => {
    const { body } = await call(`${services.url}/privado/vexo/form_builder/v1/gan/${form.clientKey}/form/${form.id}`);
    // The round trip through JSON drops undefined properties, as the response does. toMatchObject
    // leaves room for the other data in the reply, such as the error messages.
    expect(body).toMatchObject({ status: true, data: { components: JSON.parse(JSON.stringify(form.components)) } });
    const keys = fieldsOf(form).map(({ key }) => key);
    // A repeated key would make the set smaller than the list.
    expect(new Set(keys).size).toBe(keys.length);
    const named: string[] = [];
    // JSON.stringify serves as a walk over the whole tree: it calls the function for properties at
    // every depth, and returning the value makes it go deeper. The text it produces is not used.
    JSON.stringify(form.components, (name, value) => {
      if (value?.typeWhen === 'component') named.push(value.when);
      if (value?.typeCondition === 'component') named.push(value.value);
      if (name === 'onBlurComponent') named.push(value);
      if (value?.propriedadeLabel) named.push(value.component);
      return value;
    });
    // Keys that match no field are listed, so a failure shows which reference is broken.
    expect(named.filter((key) => !keys.includes(key))).toEqual([]);
  },
);

test('no two forms have the same id, by which the development pages open them', () => {
  const ids = allForms.map(({ id }) => id);
  // indexOf gives the first place of an id, so only repeats remain: for a, b, a the last one has
  // index 2 and first place 0.
  expect(ids.filter((id, index) => ids.indexOf(id) < index)).toEqual([]);
});

/**
 * A complete set that the refund form accepts. Each case below lays its change over it.
 */
const answers = {
  carteirinha: '7788120004',
  paciente: 'Nina',
  nascimentoPaciente: '2021-01-30',
  despesa: { label: 'Exame', value: 'exame' },
  exame: 'Raio X',
  usoContinuo: false,
  valor: 180.5,
};

test.each([
  ['what belongs to the form', {}, undefined],
  ['an unknown field', { telefone: '1' }, /não tem o campo "telefone"/],
  ['a missing required field', { valor: undefined }, /"valor" é obrigatório/],
  ['mask characters that nobody asked for', { cep: '88000-100' }, /"cep" não tem o formato/],
  ['a date in another format', { nascimentoPaciente: '30/01/2021' }, /"nascimentoPaciente"/],
  ['an option without its record', { despesa: 'exame' }, /"despesa"/],
  ['a number as text', { valor: '180,50' }, /"valor"/],
])('answers with %s', async (_what, change, refusal) => {
  // An undefined property does not survive the conversion to JSON, which is how the case without
  // `valor` leaves the field out.
  const sent = await call(`${base}/form/${refund}/data`, {
    method: 'POST',
    headers: json,
    body: { ...answers, ...change },
  });
  // Refused cases end here; only accepted answers go on to be read back.
  if (refusal) return expect([sent.status, sent.body.message]).toEqual([400, expect.stringMatching(refusal)]);
  const saved = await call(`${base}/form/${refund}/data/${sent.body.data._id}`);
  expect(saved.body).toEqual({ status: true, data: { formVersion: 1, data: answers } });
});

test('saved answers and definitions are found only where they belong', async () => {
  expect((await call(`${base}/form/${fields}/data/${savedAnswersId}`)).body.data.data.uf).toBe('SC');
  // Three ways to miss: answers that belong to another form, a form of another operator, and a
  // version that the form does not have.
  for (const path of [`/form/${refund}/data/${savedAnswersId}`, `/form/${forms.brisalva.login}`, `/form/${refund}?v=9`])
    expect((await call(base + path)).status).toBe(404);
});

const cities = `/resource/${resources.cidades.id}/data`;
const order = { order: 'asc', orderfield: 'description' };

// Filter values are matched to the resource's fields by position. The escaped search text is plain
// ASCII on the wire and becomes "são" once parsed. The empty filter keeps every city, so its two
// names are just the start of the sorted list, cut by the limit.
test.each([
  ['a search text', { search: '{"description":"s\\u00e3o"}' }, ['São Bento do Mirante', 'São Joaquim das Dunas']],
  ['a filter', { filter_group: '{"grouper":[{"value":"AM","operator":"=="}]}' }, ['Igarapé Fundo']],
  ['a subgroup', { filter_subgroup: '{"subGrouper":[{"value":"Norte","operator":"=="}]}' }, ['Igarapé Fundo']],
  [
    'a filter on an empty field',
    { limit: '2', filter_group: '{"grouper":[{"value":"","operator":"=="}]}' },
    ['Águas Mansas', 'Campo Novo'],
  ],
])('a list is narrowed by %s', async (_what, headers, names) => {
  const { body } = await call(base + cities, { headers: { ...order, ...headers } });
  expect(body.data.map(({ description }: { description: string }) => description)).toEqual(names);
});

// Here the accented letter itself is in the header, so it is refused before any JSON is parsed.
test('a list refuses a search text whose accents are not escaped', async () => {
  const { status, body } = await call(base + cities, { headers: { ...order, search: '{"description":"são"}' } });
  expect([status, body.message]).toEqual([400, expect.stringContaining('\\uXXXX')]);
});

// `mensagem` comes from an operator's service, which answered that it found nothing; `message`
// comes from a refusal before the service was asked.
test.each([
  [
    addresses.carteirinha,
    'cadastro',
    { numero: '7788120001' },
    { status: true, data: { pessoa: { nascimento: '14031986' } } },
  ],
  [
    addresses.carteirinha,
    'cadastro',
    { numero: '1' },
    { status: false, mensagem: expect.stringContaining('não existe') },
  ],
  [addresses.carteirinha, 'consulta', {}, { message: expect.stringContaining('grupo de segurança') }],
  ['http://localhost/', 'cadastro', {}, { message: expect.stringContaining('desconhecido') }],
  [addresses.cep, 'consulta', { cep: '88000100' }, { status: true, data: { cidade: { nome: 'Porto do Sal' } } }],
])('forms reach %s in the group %s with %j', async (url, securityGroup, body, expected) => {
  // The header record is part of the JSON body, apart from the HTTP headers. The postcode service
  // insists on this entry.
  const sent = { url, securityGroup, body, header: { 'x-origem': 'formulario' } };
  expect((await call(`${base}/request`, { method: 'POST', headers: json, body: sent })).body).toMatchObject(expected);
});
