/*
 * Checks how the driver reads values from a JSON object by dotted paths and builds a form's data
 * from them. The table covers single reads, where a value that doesn't suit the field's type
 * becomes an empty text. The second test covers a whole list of fields, including clashing and
 * dangerous paths.
 */
import { AppDataDriver, type CampoFormulario } from '.';

const json = {
  pessoa: { nome: 'Iara', idade: 41, vazio: '', nada: null, ativa: true, casa: { rua: 'Sete' } },
  plano: { descricao: 'Plano A', codigo: 7 },
  telefones: [{ numero: 1 }],
  integracao: { origem: 'agenda' },
};
const driver = new AppDataDriver();
/**
 * Builds the list expected from an `Array` field for a single value. Without a second argument the
 * value is the text itself, so the number 41 is expected as `'41'`.
 */
const option = (text: string, value: unknown = text) => [{ label: [text], value }];

test.each<[CampoFormulario['type'], string, unknown]>([
  ['String', 'json.pessoa.nome', 'Iara'],
  ['String', 'json.pessoa.idade', ''],
  ['String', 'json.pessoa.ativa', ''],
  ['Data', 'json.pessoa.nome', 'Iara'],
  ['Number', 'json.pessoa.idade', 41],
  ['Number', 'json.pessoa.nome', ''],
  ['Object', 'json.pessoa.casa', { rua: 'Sete' }],
  ['Object', 'json.telefones', json.telefones],
  ['Object', 'json.pessoa.nada', ''],
  ['Array', 'json.telefones', json.telefones],
  ['Array', 'json.plano', option('Plano A', 7)],
  ['Array', 'json.pessoa.idade', option('41')],
  ['Array', 'json.pessoa.nome', option('Iara')],
  // An empty text, because an option without a value would count as an answer.
  ['Array', 'json.pessoa.vazio', ''],
  ['Array', 'json.pessoa.casa', ''],
  ['Array', 'json.ninguem.nome', ''],
  ['Array', 'json.pessoa.toString', ''],
])('a field of kind %s takes from %s', (type, keyCustom, value) => {
  expect(driver.getKeyCustom({ type, keyCustom }, json)).toEqual(value);
});

test('a form gets the data that its fields ask for, under the paths that they name', () => {
  const campos: CampoFormulario[] = [
    { type: 'String', keyCustom: 'json.pessoa.nome' },
    { type: 'String', keyCustom: 'json.pessoa.casa.rua', injectedJson: 'json.telefones' },
    { type: 'Array', injectedJson: 'json.telefones' },
    { type: 'Number', keyCustom: 'json.pessoa.idade' },
    // Two fields with the same path: the later one wins, even without a value.
    { type: 'Array', keyCustom: 'json.plano' },
    { type: 'Number', keyCustom: 'json.plano' },
    { type: 'String', keyCustom: 'json.__proto__.tomado' },
  ];
  // Three fields fill `pessoa` together without erasing one another. `plano` is empty because the
  // later field asks for a number and finds an object. `integracao` is there although no field
  // names it.
  expect(driver.mapKeyCustomValues(campos, json)).toEqual({
    pessoa: { nome: 'Iara', idade: 41, casa: { rua: 'Sete' } },
    telefones: json.telefones,
    plano: '',
    integracao: { origem: 'agenda' },
  });
  // A path through `__proto__` must not write to the prototype that all plain objects share.
  expect({}).not.toHaveProperty('tomado');
  expect(driver.mapKeyCustomValues(null, {})).toEqual({ integracao: {} });
});
