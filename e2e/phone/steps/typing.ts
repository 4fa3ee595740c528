import assert from 'node:assert/strict';
import { forms } from '../../../services/data/formIds.ts';
import type { Field } from '../../../services/features/forms/data/definition.ts';
import { allForms } from '../../../services/features/forms/data/index.ts';
import type { Steps } from '../journey.ts';
import type { Phone } from '../phone.ts';
import type { TextField } from '../textField.ts';

const press = (keys: string) => (field: TextField) => {
  for (const key of keys) key === '<' ? field.remove() : field.enter(key);
};

/** A field, its text, where the member puts the caret, what is typed ("<" deletes), and the digits at the end. */
const corrections: [label: RegExp, text: string, caret: number, keys: string, digits: string][] = [
  [/^Celular/, '48912345678', 10, '<<<<9876', '4899876|5678'],
  [/^Data de nasc/, '12031985', 5, '<<<<2511', '2511|1985'],
  [/^Data de nasc/, '12031985', 2, '9', '12|031985'],
  [/^CPF/, '42020000130', 8, '<', '42020|00130'],
];

/**
 * The same for numbers, where the first digit is deleted, or a separator is typed into a whole number. What is left shows
 * until the next key.
 */
const numbers: [label: string, text: string, caret: number, keys: string, shown: string][] = [
  ['Valor', '123', 1, '<5', '5|,23'],
  ['Valor', '30000', 1, '<4', '4|00,00'],
  ['Valor', '3000', 2, '<<45', '45|,00'],
  ['Valor', '103450', 2, '<2', '2.|034,50'],
  ['Valor', '5', 4, '<7', '0,07|'],
  ['Valor', '30000', 1, '<', '|00,00'],
  ['Passos', '104', 1, '<2', '2|04'],
  ['Passos', '1204', 2, '<<3', '3|04'],
  ['Passos', '104', 1, '<', '|04'],
  ['Peso', '7', 1, '2,5', '72,5|'],
  ['Altura', '1', 1, '.500<', '150|'],
];

/** Opens the recovery of a password at an operator that asks for these fields. */
async function recover(phone: Phone, fields: Field[], act: () => Promise<void>) {
  const form = allForms.find(({ id }) => id === forms.zelumar.identification);
  assert.ok(form);
  const { components } = form;
  form.components = fields;
  await phone.start();
  await phone.tap('Entrar');
  await phone.tap('Recuperar senha');
  await phone.see('Continuar');
  await act().finally(() => {
    form.components = components;
  });
}

const text = (key: string, label: string, more: Partial<Field> = {}): Field => ({
  key,
  type: 'text',
  label,
  data: {},
  ...more,
});

export const steps: Steps = {
  'digits corrected in the middle stay in their order, however fast they are typed': async (phone) => {
    await phone.start();
    await phone.tap('Entrar');
    await phone.tap('Primeiro acesso');
    for (const [label, text, caret, keys, digits] of corrections) {
      for (const bursts of [/./g, /<|\d+/g]) {
        await phone.type(label, text);
        await phone.edit(label, (field) => field.select(caret));
        for (const burst of keys.match(bursts) ?? []) await phone.edit(label, press(burst));
        assert.equal((await phone.read(label)).replace(/[^\d|]/g, ''), digits);
      }
    }
  },

  'a password manager fills in bare digits, also over those that stand there': async (phone) => {
    await phone.start();
    await phone.tap('Entrar');
    await phone.tap('Primeiro acesso');
    for (const before of ['', '420.2', '420.200.001-30', '410.100.001-87']) {
      await phone.type(/^CPF/, before);
      await phone.edit(/^CPF/, (field) => field.fillIn('42020000130'));
      assert.equal(await phone.read(/^CPF/), '420.200.001-30|');
    }
    await phone.goBack();
    await phone.type(/^Carteirinha/, '410.10');
    await phone.edit(/^Carteirinha/, (field) => field.fillIn('41010000187'));
    await phone.edit(/^Senha/, (field) => field.fillIn('mar12345'));
    await phone.tap(/./, /^(checkbox|switch)$/);
    await phone.tap('Entrar');
    await phone.see('Entre mais rápido');
  },

  "a recovery asks for the member's e-mail address without what the keyboard adds": async (phone, services) => {
    const checked = text('email', 'E-mail', { validate: { predefined: 'email' } });
    // This keyboard adds no capital letter, so the member did.
    const own = text('outro', 'Outro e-mail', { inputType: 'email' });
    await recover(phone, [text('login', 'CPF ou e-mail'), checked, own, text('nome', 'Nome')], async () => {
      for (const label of ['CPF ou e-mail', 'E-mail', 'Outro e-mail'])
        await phone.type(label, 'Marina@correio.example ');
      await phone.type('Nome', 'Marina Tourivo');
      await phone.tap('Continuar');
      const sent = await phone.until('the call', () => services.received('acesso/senha/identificacao')[0]);
      const kept = /"login":"marina@(.*)","email":"marina@\1","outro":"Marina@\1","nome":"Marina Tourivo"/;
      assert.match(JSON.stringify(sent.body), kept);
    });
  },

  'a number keeps its zeros when its first digit is corrected, and a whole one keeps a typed separator': async (
    phone,
    services,
  ) => {
    const amount = text('valor', 'Valor', { type: 'number', data: { precision: 2 } });
    const whole = text('passos', 'Passos', { type: 'number' });
    const others = ['Altura', 'Peso'].map((label) => text(label, label, { type: 'number' }));
    await recover(phone, [text('login', 'CPF'), amount, whole, ...others], async () => {
      for (const [label, typed, caret, keys, shown] of numbers) {
        await phone.type(label, typed);
        await phone.edit(label, (field) => field.select(caret));
        for (const key of keys) await phone.edit(label, press(key));
        assert.equal(await phone.read(label), shown);
      }
      await phone.tap('Continuar');
      const sent = await phone.until('the call', () => services.received('acesso/senha/identificacao')[0]);
      assert.match(JSON.stringify(sent.body), /\{"passos":4,"Altura":150,"Peso":72\}/);
    });
  },

  'a text that is longer than its limit can be shortened': async (phone) => {
    const street = text('rua', 'Rua', { validate: { maxLength: 10 }, data: { defaultValue: 'Rua das Gaivotas' } });
    await recover(phone, [street], async () => {
      await phone.edit('Rua', press('<<'));
      assert.equal(await phone.read('Rua'), 'Rua das Gaivot|');
    });
  },
};
