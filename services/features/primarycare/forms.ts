import { type Field, type Form, formOf, options } from '../forms/data/definition.ts';
import { type FormIds, formIds } from './ids.ts';

const required = { required: true };

const choice = (key: string, label: string, labels: string[], more?: Partial<Field>): Field => ({
  key,
  type: 'radio',
  label,
  validate: required,
  data: {
    sourceType: 'values',
    sourceValues: options(...labels.map((text, index): [number, string] => [index + 1, text])),
  },
  ...more,
});

const remark = (label: string): Field => ({ key: 'observacao', type: 'textarea', label, rows: 3, data: {} });

const known = (key: string, label: string, from: string, more?: Partial<Field>): Field => ({
  key,
  type: 'text',
  label,
  keyCustom: `json.beneficiario.dadosPessoais.${from}`,
  validate: required,
  data: {},
  ...more,
});

/** A key that is a number is the code of an indicator. */
const fields: Record<keyof FormIds, [nome: string, ...Field[]]> = {
  enrolment: [
    'Adesão ao programa',
    known('nome', 'Nome de quem vai participar', 'nome'),
    choice('11', 'Como está a sua saúde hoje?', ['Boa', 'Regular', 'Ruim']),
    choice('12', 'O que você quer acompanhar?', ['Pressão', 'Glicemia', 'Peso', 'Dor'], {
      type: 'checkbox',
      validate: {},
    }),
    { key: '13', type: 'checkbox-single', label: 'Contato', data: { textValue: 'Aceito receber ligações da equipe.' } },
  ],
  contact: [
    'Dados de contato',
    known('telefone', 'Celular', 'telefone', {
      inputMask: '(##) #####-####',
      inputType: 'number',
      validate: { ...required, predefined: 'cel' },
    }),
    known('email', 'E-mail', 'email', { inputType: 'email', validate: { predefined: 'email' } }),
  ],
  monitoring: [
    'Monitoramento',
    choice('21', 'Tomou os remédios como combinado?', ['Todos os dias', 'Quase sempre', 'Poucas vezes']),
    {
      key: '22',
      type: 'number',
      inputType: 'number',
      label: 'Sua dor nesta semana, de 0 a 10',
      validate: { min: 0, max: 10 },
      data: {},
    },
    { key: '23', type: 'file', label: 'Exames desta semana', data: {} },
    remark('Quer contar algo à equipe?'),
  ],
  satisfaction: [
    'Satisfação',
    choice('31', 'O programa tem ajudado você?', ['Muito', 'Um pouco', 'Ainda não']),
    remark('O que podemos melhorar?'),
  ],
  reading: [
    'Leitura',
    choice('41', 'O texto ficou claro?', ['Sim', 'Fiquei com dúvidas'], { validate: {} }),
    remark('Suas dúvidas'),
  ],
};

export const programmeForms: Form[] = (['zelumar', 'brisalva'] as const).flatMap((operator) =>
  (Object.keys(fields) as (keyof typeof fields)[]).map((name) => {
    const [nome, ...components] = fields[name];
    return { ...formOf(operator), id: formIds[operator][name], nome, components };
  }),
);
