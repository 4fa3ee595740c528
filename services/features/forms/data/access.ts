/*
 * Defines the forms of the access screens: login, first access, identification and passwords for
 * the operators, and two forms for the sandbox. Shared fields are built once and placed in several
 * forms. The definitions are plain data; `answerFault` holds answers against their keys, types and
 * required fields, while lengths, patterns and conditions are not tested there.
 */
import { readBuildSettings } from '../../../../settings/index.ts';
import { forms } from '../../../data/formIds.ts';
import { type Field, type Form, formOf } from './definition.ts';

/**
 * Read once, when the module loads, so a later change of the environment doesn't reach these
 * forms.
 */
const settings = readBuildSettings(process.env);
/**
 * The sandbox forms take their ids from the build settings, not from `forms` like the others, so
 * the two can't drift apart.
 */
const { idFormLoginSandbox, idFormRecuperarSenhaSandbox } = settings.environments.production;

/**
 * The lengths 10 and 11 admit both kinds of number in one field. There is no mask, since one mask
 * couldn't fit both.
 */
const cpfOrCard: Field = {
  key: 'login',
  type: 'text',
  label: 'Carteirinha ou CPF',
  placeholder: 'Só os números',
  inputType: 'number',
  validate: {
    required: true,
    minLength: 10,
    maxLength: 11,
    errorMessage: 'Informe os 10 números da carteirinha ou os 11 do CPF.',
  },
  data: {},
};

/**
 * The mask is for typing only. Without `sendMask`, `answerFault` accepts letters and digits alone,
 * so the answer is the 11 digits without dots or hyphen.
 */
const cpf: Field = {
  key: 'cpf',
  type: 'text',
  label: 'CPF',
  inputType: 'number',
  inputMask: '###.###.###-##',
  validate: { required: true, predefined: 'cpf' },
  data: {},
};

/**
 * `more` is spread last and replaces whole properties. A `validate` passed in it therefore
 * discards the default one, which is why the new password and its repetition state `required:
 * true` again.
 */
const password = (key: string, label: string, more: Partial<Field> = {}): Field => ({
  key,
  type: 'password',
  label,
  validate: { required: true },
  data: {},
  ...more,
});

/** A new password and its repetition, which must be the same. */
const newPassword = (key = 'senha'): Field[] => [
  password(key, 'Nova senha', {
    description: 'Pelo menos 8 caracteres, com letras e números.',
    validate: { required: true, minLength: 8, maxLength: 40, pattern: '^(?=.*[A-Za-z])(?=.*[0-9]).+$' },
  }),
  password('confirmarSenha', 'Repita a nova senha', {
    validate: {
      required: true,
      errorMessage: 'As duas senhas precisam ser iguais.',
      conditional: [
        [
          {
            typeWhen: 'component',
            when: 'confirmarSenha',
            typeCondition: 'component',
            typeValue: 'string',
            operator: '==',
            value: key,
          },
        ],
      ],
    },
  }),
];

/**
 * These spreads give each form its owner and version 1. A property written after the spread would
 * override them.
 */
const zelumar = formOf('zelumar');
const brisalva = formOf('brisalva');
/**
 * Has the same shape as the result of `formOf`, but the owner comes from the settings, because
 * `formOf` accepts only the keys of `clientKeys`.
 */
const sandbox = { clientKey: settings.sandboxClientKey, version: 1 };

/**
 * In the first access, the date of birth must be at or before the day 16 years ago, so a person
 * who turns 16 today is admitted. Changing a password passes `novaSenha` to `newPassword`, which
 * names the field and is also what the repetition is compared with; the other forms use its
 * default, `senha`. Field keys are the names under which answers arrive, so renaming one makes
 * `answerFault` refuse answers that use the old name.
 */
export const accessForms: Form[] = [
  { id: forms.zelumar.login, ...zelumar, nome: 'Login', components: [cpfOrCard, password('senha', 'Senha')] },
  {
    id: forms.zelumar.firstAccess,
    ...zelumar,
    nome: 'Primeiro acesso',
    components: [
      cpf,
      {
        key: 'nascimento',
        type: 'datepicker',
        label: 'Data de nascimento',
        description: 'O primeiro acesso é para maiores de 16 anos.',
        validate: {
          required: true,
          conditional: [
            [
              {
                typeWhen: 'component',
                when: 'nascimento',
                typeCondition: 'yearsBeforeNow',
                typeValue: 'date',
                operator: '<=',
                value: 16,
              },
            ],
          ],
        },
        data: { outputFormat: 'YYYY-MM-DD' },
      },
      {
        key: 'celular',
        type: 'text',
        label: 'Celular',
        inputType: 'number',
        inputMask: '(##) #####-####',
        validate: { required: true, predefined: 'cel' },
        data: {},
      },
      {
        key: 'email',
        type: 'text',
        label: 'E-mail',
        inputType: 'email',
        validate: { required: true, predefined: 'email' },
        data: {},
      },
      ...newPassword(),
    ],
  },
  { id: forms.zelumar.identification, ...zelumar, nome: 'Identificação', components: [cpfOrCard] },
  { id: forms.zelumar.newPassword, ...zelumar, nome: 'Nova senha', components: newPassword() },
  {
    id: forms.zelumar.changePassword,
    ...zelumar,
    nome: 'Trocar senha',
    components: [password('senhaAtual', 'Senha atual'), ...newPassword('novaSenha')],
  },
  {
    id: forms.brisalva.login,
    ...brisalva,
    nome: 'Acesso',
    components: [cpf, password('senha', 'Sua senha')],
  },
  { id: forms.brisalva.identification, ...brisalva, nome: 'Quem é você', components: [cpf] },
  { id: forms.brisalva.newPassword, ...brisalva, nome: 'Senha nova', components: newPassword() },
  {
    id: idFormLoginSandbox,
    ...sandbox,
    nome: 'Acesso ao sandbox',
    components: [
      {
        key: 'operadora',
        type: 'text',
        label: 'Código da operadora',
        inputType: 'number',
        validate: { required: true, maxLength: 6 },
        data: {},
      },
      { key: 'login', type: 'text', label: 'Login', inputType: 'email', validate: { required: true }, data: {} },
      password('senha', 'Senha'),
    ],
  },
  {
    id: idFormRecuperarSenhaSandbox,
    ...sandbox,
    nome: 'Recuperar senha do sandbox',
    components: [
      { key: 'login', type: 'text', label: 'Login', inputType: 'email', validate: { required: true }, data: {} },
    ],
  },
];
