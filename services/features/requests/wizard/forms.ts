/*
 * Defines the forms that the request templates refer to, once for both operators. The content is
 * kept by purpose in fields, and requestForms joins it with the operator's form id and the basis
 * from formOf. Brisalva's forms differ in the field for the kind of document, which asList
 * replaces.
 */
import { ownContacts } from '../../booking/flow/forms.ts';
import { type Field, type Form, formOf, options } from '../../forms/data/definition.ts';

/**
 * Both operators need the same purposes. The type of fields follows Zelumar's keys, and
 * requestForms looks each purpose up under either operator.
 */
export const requestFormIds = {
  zelumar: {
    address: '5f4101000000000000000701',
    documents: '5f4101000000000000000702',
    reason: '5f4101000000000000000703',
    contact: '5f4101000000000000000704',
    correction: '5f4101000000000000000705',
    registration: '5f4101000000000000000706',
  },
  brisalva: {
    address: '5f4202000000000000000701',
    documents: '5f4202000000000000000702',
    reason: '5f4202000000000000000703',
    contact: '5f4202000000000000000704',
    correction: '5f4202000000000000000705',
    registration: '5f4202000000000000000706',
  },
};

/**
 * Fields share this one object, so a field with other rules must bring its own instead of changing
 * it.
 */
const validate = { required: true };

/**
 * The extras are spread last and replace whole properties. An empty validate thus makes a field
 * optional, while the e-mail field spreads the shared rules again to stay required.
 */
const text = (key: string, label: string, more?: Partial<Field>): Field => ({
  key,
  type: 'text',
  label,
  validate,
  data: {},
  ...more,
});

const choice = (key: string, label: string, ...labels: string[]): Field => ({
  key,
  type: 'radio',
  label,
  validate,
  dataListLabel: true,
  data: { sourceType: 'values', sourceValues: options(...labels) },
});

/**
 * The address and registration forms both include these fields, so a change here reaches both.
 */
const address = [
  text('nome', 'Beneficiário', { keyCustom: 'json.beneficiario.dadosPessoais.nome', validate: {} }),
  text('rua', 'Rua e número', { keyCustom: 'json.integracao.endereco.rua' }),
  text('cidade', 'Cidade', { keyCustom: 'json.integracao.endereco.cidade' }),
  text('referencia', 'Ponto de referência', { validate: {} }),
];

/**
 * The first element of each tuple is the form's title and the rest are its components;
 * requestForms takes them apart in that order.
 */
const fields: Record<keyof typeof requestFormIds.zelumar, [nome: string, ...Field[]]> = {
  address: ['Endereço', ...address],
  documents: [
    'Documento',
    choice('tipo', 'Tipo de documento', 'Identidade', 'Boletim de ocorrência', 'Comprovante de endereço'),
    text('descricao', 'Descrição', { dataListLabel: true }),
    { key: 'arquivos', type: 'file', label: 'Foto ou PDF', validate: { fileMax: 2 }, dataListLabel: true, data: {} },
  ],
  reason: [
    'Motivo',
    choice('motivo', 'Por que você quer sair?', 'Mudança de cidade', 'Valor da mensalidade', 'Outro motivo'),
    text('comentario', 'Quer contar mais?', { type: 'textarea', rows: 3, validate: {} }),
  ],
  contact: [
    'Seus dados',
    text('nome', 'Nome completo'),
    text('email', 'E-mail', {
      inputType: 'email',
      keyCustom: 'json.formulario.email',
      validate: { ...validate, predefined: 'email' },
    }),
  ],
  correction: [
    'Correção',
    choice('dado', 'O que está errado?', 'Telefone', 'Endereço', 'Não atende mais'),
    text('correto', 'Qual é a informação certa?', { type: 'textarea', rows: 3 }),
  ],
  registration: ['Endereço e contatos', ...address, ...ownContacts],
};

/** Brisalva asks for the kind of document with a list that opens. */
const asList = (field: Field): Field =>
  field.key === 'tipo' ? { ...field, type: 'select', label: 'Qual destes documentos você quer enviar agora?' } : field;

/**
 * Two operators times six purposes give twelve forms, Zelumar's first. A new purpose has to be
 * added to this list as well as to the ids and the fields.
 */
export const requestForms: Form[] = (['zelumar', 'brisalva'] as const).flatMap((operator) =>
  (['address', 'documents', 'reason', 'contact', 'correction', 'registration'] as const).map((purpose) => {
    const [nome, ...own] = fields[purpose];
    // asList returns a copy for the field 'tipo' and other fields unchanged, so the definitions
    // shared with Zelumar stay as they are.
    const components = operator === 'brisalva' ? own.map(asList) : own;
    return { id: requestFormIds[operator][purpose], ...formOf(operator), nome, components };
  }),
);
