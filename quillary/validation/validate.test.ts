import type { Field, FieldData, ValidateSettings } from '../types';
import { getKeyCustom, getSourceByInjectedJson, isValidSourceOptions, validate } from './index';

const errorMessages = {
  required: 'Obrigatório',
  _default: 'Inválido',
  minLength: 'Mínimo de {a} letras',
  maxLength: 'Máximo de {a} letras',
  min: 'A partir de {a}',
  max: 'Até {a}',
  pattern: 'Fora do padrão',
  fileMin: 'Envie {a} arquivos',
  cpf: 'CPF inválido',
};
const form = { components: [] as Field[], variables: {}, json: {}, formData: {}, errorMessages };
const options = [1, 2].map((value) => ({ label: `Opção ${value}`, value }));
const never = [[{}]];

test.each<[string, unknown, ValidateSettings, string | false]>([
  ['text', '', { required: true }, 'Obrigatório'],
  ['text', '', { required: true, errorMessage: 'Diga seu nome' }, 'Diga seu nome'],
  ['number', 0, { required: true }, false],
  ['number', Number.NaN, { required: true }, 'Obrigatório'],
  ['checkbox', [], { required: true }, 'Obrigatório'],
  ['checkbox-single', false, { required: true }, 'Obrigatório'],
  ['radio', { label: 'Não', value: false }, { required: true }, false],
  ['radio', { label: 'Escolha', value: '' }, { required: true }, 'Obrigatório'],
  ['text', '', { minLength: 3, predefined: 'cpf', pattern: '^x$', conditional: never }, false],
  ['datepicker', '31022024', { errorMessage: 'Diga a data' }, 'Inválido'],
  ['datepicker', '2902', {}, 'Inválido'],
  ['datepicker', '29022024', {}, false],
  ['text', 'ab', { minLength: 3, predefined: 'cpf' }, 'Mínimo de 3 letras'],
  ['text', 'abcd', { minLength: 0, maxLength: 3 }, 'Máximo de 3 letras'],
  ['checkbox', options, { minLength: 3 }, 'Mínimo de 3 letras'],
  ['number', 11, { max: 10 }, 'Até 10'],
  ['text', '11', { max: 10 }, 'Até 10'],
  ['text', 'onze', { max: 10, min: 5 }, false],
  ['number', 4, { min: 5, max: 0 }, 'A partir de 5'],
  ['number', 4, { min: 5, errorMessage: 'Pouco' }, 'Pouco'],
  ['text', 'a', { conditional: never }, 'Inválido'],
  ['text', 'a', { conditional: [[]] }, false],
  ['text', '529.982.247-24', { predefined: 'cpf', errorMessage: '' }, 'CPF inválido'],
  ['text', 'a', { predefined: 'constructor' }, false],
  ['text', 'a', { pattern: '^b$' }, 'Fora do padrão'],
  ['file', ['a.pdf'], { fileMin: 2 }, 'Envie 2 arquivos'],
])('%s %j with %j: %p', (type, currentValue, settings, message) => {
  expect(validate({ key: 'campo', type, validate: settings, data: { currentValue } }, form)).toBe(message);
});

const fill = (settings: object) => ({ activate: true, triggers: true, trigger: [{ component: 'campo' }], ...settings });

test.each<[string, object, string | false]>([
  ['nobody can fill in', { eventsData: fill({ trigger: undefined }) }, false],
  ["another field's look-up fills in", { eventsData: fill({}) }, 'Obrigatório'],
  ['a look-up would fill in, if it ever ran', { eventsData: fill({}), rule: { disabled: true } }, false],
])('a required field that is locked and that %s: %j is %p', (_, source, message) => {
  const field = { key: 'campo', type: 'text', rule: { disabled: true }, validate: { required: true } };
  const components = [{ key: 'cep', type: 'text', ...source }, field];
  expect(validate(field, { ...form, components })).toBe(message);
});

test('an error has a default text if the form brings none', () => {
  const field = { key: 'campo', type: 'text', validate: { required: true } };
  expect(validate(field, { ...form, errorMessages: undefined })).toMatch(/./);
});

const no = { label: 'Não', value: false };
const json = { nome: 'Ana', idade: 12, lista: options, sim: true, opcao: options[0], no, vazia: { value: '' } };

test.each<[string, string, unknown]>([
  ['textarea', 'json.nome', 'Ana'],
  ['number', 'json.idade', 12],
  ['number', 'json.nome', false],
  ['select', 'json.lista', options],
  ['checkbox-single', 'json.sim', true],
  ['radio', 'json.opcao', options[0]],
  ['radio', 'json.no', no],
  ['radio', 'json.vazia', false],
  ['file', 'json.lista', false],
  ['text', 'json.nada.nome', false],
  ['text', 'nome', false],
])('a %s field takes %s', (type, keyCustom, value) => {
  expect(getKeyCustom({ key: 'campo', type, keyCustom }, json)).toBe(value);
});

test('an injected list is used as options only if all its items have a value', () => {
  const field = (data: FieldData) => ({ key: 'campo', type: 'select', data });
  expect(getSourceByInjectedJson(field({ injectedJson: 'json.lista' }), json)).toBe(options);
  expect(getSourceByInjectedJson(field({ injectedJson: 'json.nome' }), json)).toBe(false);
  const isValid = (items: unknown[]) => isValidSourceOptions(field({ propertyValue: 'id' }), items);
  expect([[], [{ id: 0 }], [{ id: 1 }, { id: '' }], [null]].map(isValid)).toEqual([true, true, false, false]);
});
