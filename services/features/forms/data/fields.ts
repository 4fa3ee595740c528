import { forms } from '../../../data/formIds.ts';
import { type Field, type Form, formOf, options } from './definition.ts';
import { addresses } from './operatorServices.ts';
import { resources } from './resources.ts';

const weekdays = options(['seg', 'Segunda'], ['ter', 'Terça'], ['qua', 'Quarta'], ['qui', 'Quinta'], ['sex', 'Sexta']);

const person: Field[] = [
  {
    key: 'aviso',
    type: 'help-block',
    label: 'Antes de começar',
    data: {
      defaultValue:
        'Este cadastro leva cerca de cinco minutos. Você pode trocar de aplicativo e voltar: o que já foi digitado continua aqui. Os campos com asterisco são obrigatórios.',
    },
  },
  {
    key: 'nome',
    type: 'text',
    label: 'Nome completo',
    description: 'Como está no seu documento.',
    keyCustom: 'json.usuarioLogado.dadosPessoais.nome',
    dataListLabel: true,
    validate: { required: true, minLength: 5, maxLength: 80 },
    data: {},
  },
  {
    key: 'nascimento',
    type: 'datepicker',
    label: 'Data de nascimento',
    dataListLabel: true,
    validate: { required: true },
    data: { outputFormat: 'DD/MM/YYYY' },
  },
  {
    key: 'altura',
    type: 'number',
    label: 'Altura',
    suffix: 'cm',
    inputType: 'number',
    validate: { min: 40, max: 250 },
    data: {},
  },
  {
    key: 'renda',
    type: 'number',
    label: 'Renda da família',
    prefix: 'R$',
    inputType: 'number',
    description: 'Opcional. Ajuda a indicar programas sociais.',
    data: { precision: 2, decimal: ',', thousands: '.' },
  },
  {
    key: 'filhos',
    type: 'number',
    label: 'Número de filhos',
    inputType: 'number',
    data: { defaultValue: 0 },
  },
  {
    key: 'site',
    type: 'text',
    label: 'Página ou rede social',
    inputType: 'url',
    placeholder: 'https://',
    data: {},
  },
  {
    key: 'palavraSecreta',
    type: 'password',
    label: 'Palavra de segurança',
    description: 'Pedimos esta palavra quando você liga para a central.',
    validate: { minLength: 4, maxLength: 20 },
    data: {},
  },
];

const choices: Field[] = [
  {
    key: 'contatoPreferido',
    type: 'radio',
    label: 'Como prefere falar com a gente?',
    validate: { required: true },
    data: {
      sourceType: 'values',
      sourceValues: options(
        ['app', 'Pelo aplicativo', 'Resposta em até 1 dia útil'],
        ['telefone', 'Por telefone', 'Das 7h às 19h'],
        ['email', 'Por e-mail'],
      ),
    },
  },
  {
    key: 'turno',
    type: 'radio',
    label: 'Melhor turno',
    inline: true,
    data: { sourceType: 'values', sourceValues: options('Manhã', 'Tarde', 'Noite', 'Fim de semana', 'Tanto faz') },
  },
  {
    key: 'plano',
    type: 'radio',
    label: 'Plano de interesse',
    description: 'Opções do seu contrato.',
    data: {
      url: addresses.planos,
      securityGroup: 'consulta',
      propertyLabel: 'nome',
      propertyValue: 'codigo',
      propertyDataHelp: 'detalhe',
    },
  },
  {
    key: 'diasLivres',
    type: 'checkbox',
    label: 'Dias livres',
    inline: true,
    data: { sourceType: 'values', sourceValues: weekdays },
  },
  {
    key: 'condicoes',
    type: 'checkbox',
    label: 'Condições de saúde',
    validate: { maxLength: 3, errorMessage: 'Escolha as três principais.' },
    data: {
      sourceType: 'json',
      propertyLabel: 'nome',
      propertyValue: 'cid',
      propertyDataHelp: 'ajuda',
      json: [
        { nome: 'Pressão alta', cid: 'I10', ajuda: 'Com ou sem remédio' },
        { nome: 'Diabetes', cid: 'E11', ajuda: 'Tipo 1, tipo 2 ou gestacional' },
        { nome: 'Asma ou bronquite', cid: 'J45', ajuda: 'Mesmo que só na infância' },
        { nome: 'Colesterol alto', cid: 'E78', ajuda: 'Diagnosticado por exame' },
      ],
    },
  },
  {
    key: 'dependentes',
    type: 'checkbox',
    label: 'Quem mais participa?',
    description: 'Lista que vem do aplicativo. Sem ela, nada aparece para escolher.',
    data: {
      sourceType: 'injectedJson',
      injectedJson: 'json.integracao.dependentes',
      propertyLabel: 'nome',
      propertyValue: 'chaveUnica',
    },
  },
  {
    key: 'novidades',
    type: 'checkbox-single',
    label: 'Novidades',
    data: { textValue: 'Quero receber dicas de saúde e convites para eventos.' },
  },
];

const lists: Field[] = [
  {
    key: 'estadoCivil',
    type: 'select',
    label: 'Estado civil',
    data: {
      sourceType: 'values',
      sourceValues: options(
        'Solteira ou solteiro',
        'Casada ou casado',
        'União estável',
        'Divorciada ou divorciado',
        'Viúva ou viúvo',
      ),
    },
  },
  {
    key: 'idiomas',
    type: 'select',
    label: 'Idiomas',
    isMultiselect: true,
    data: {
      sourceType: 'values',
      sourceValues: options('Português', 'Libras', 'Espanhol', 'Inglês', 'Francês', 'Alemão', 'Italiano', 'Guarani'),
    },
  },
  {
    key: 'medico',
    type: 'select-api',
    label: 'Médica ou médico de família',
    autocomplete: true,
    data: {
      url: addresses.medicos,
      securityGroup: 'consulta',
      headers: [{ header: 'x-origem', value: 'formulario' }],
      propertyLabel: 'pessoa.nome',
      propertyValue: 'registro',
      multline: true,
      lines: [{ name: 'especialidade' }, { name: 'unidade.bairro' }],
    },
  },
  {
    key: 'especialidades',
    type: 'select-api',
    label: 'Especialidades que já usou',
    isMultiselect: true,
    data: { url: addresses.especialidades, securityGroup: 'consulta', propertyLabel: 'nome', propertyValue: 'codigo' },
  },
  {
    key: 'uf',
    type: 'text',
    label: 'Estado (sigla)',
    description: 'Filtra as cidades abaixo.',
    inputMask: 'AA',
    data: { defaultValue: 'SC' },
  },
  {
    key: 'cidade',
    type: 'select-resource',
    label: 'Cidade',
    data: {
      resourceId: resources.cidades.id,
      filterGroup: [[{ typeCondition: 'component', typeValue: 'string', operator: '==', value: 'uf' }]],
      multline: true,
      lines: [{ name: 'regiao' }],
    },
  },
  {
    key: 'exame',
    type: 'select-resource',
    label: 'Último exame',
    autocomplete: true,
    data: { resourceId: resources.procedimentos.id },
  },
  {
    key: 'cidadesAtendimento',
    type: 'select-resource',
    label: 'Onde aceita ser atendido',
    isMultiselect: true,
    data: { resourceId: resources.cidades.id },
  },
];

/** Every field type but files, each in its variants. */
export const fieldsForm: Form = {
  id: forms.samples.fields,
  ...formOf('zelumar'),
  nome: 'Todos os campos',
  components: [
    {
      key: 'pessoa',
      type: 'group',
      label: 'Sobre você',
      description: 'Dados que só a nossa equipe vê.',
      components: person,
    },
    { key: 'escolhas', type: 'group', label: 'Preferências', components: choices },
    { key: 'listas', type: 'group', label: 'Listas', components: lists },
    {
      key: 'observacoes',
      type: 'textarea',
      label: 'Algo mais que devemos saber?',
      description: 'Alergias, mobilidade, horários…',
      rows: 4,
      validate: { maxLength: 500 },
      data: {},
    },
  ],
};

const masked = (key: string, label: string, inputMask: string, more: Partial<Field> = {}): Field => ({
  key,
  type: 'text',
  label,
  inputMask,
  description: inputMask,
  inputType: 'number',
  data: {},
  ...more,
});

/** Every mask, sent with and without its own characters, and every ready-made check. */
export const masksForm: Form = {
  id: forms.samples.masks,
  ...formOf('zelumar'),
  nome: 'Máscaras e conferências',
  components: [
    masked('cpf', 'CPF', '###.###.###-##', { validate: { predefined: 'cpf' } }),
    masked('cnpj', 'CNPJ', '##.###.###/####-##', { validate: { predefined: 'cnpj' } }),
    masked('cep', 'CEP', '#####-###', { sendMask: true, validate: { minLength: 9 } }),
    masked('celular', 'Celular', '(##) #####-####', { validate: { predefined: 'cel' } }),
    masked('fixo', 'Telefone fixo', '(##) ####-####', { sendMask: true, validate: { predefined: 'tel' } }),
    masked('cartao', 'Cartão', '#### #### #### ####', { validate: { minLength: 19 } }),
    masked('validade', 'Validade', '##/##', { sendMask: true }),
    masked('horario', 'Horário', '##h##', { sendMask: true, validate: { pattern: '^([01][0-9]|2[0-3])h[0-5][0-9]$' } }),
    masked('placa', 'Placa do carro', 'AAA-#X##', { inputType: 'text', description: 'Os dois formatos valem.' }),
    masked('sala', 'Sala do bloco A', '!A-###', { sendMask: true, description: 'Começa com A.' }),
    masked('iniciais', 'Iniciais', 'S.S.', { inputType: 'text' }),
    {
      key: 'qualquerTelefone',
      type: 'text',
      label: 'Telefone',
      inputType: 'number',
      validate: { predefined: 'telCel' },
      data: {},
    },
    {
      key: 'documento',
      type: 'text',
      label: 'CPF ou CNPJ',
      inputType: 'number',
      validate: { predefined: 'cpfCnpj' },
      data: {},
    },
    { key: 'email', type: 'text', label: 'E-mail', inputType: 'email', validate: { predefined: 'email' }, data: {} },
    {
      key: 'inicio',
      type: 'datepicker',
      label: 'Início',
      data: { defaultValueToday: true, outputFormat: 'YYYY-MM-DD' },
    },
    { key: 'fim', type: 'datepicker', label: 'Fim', data: { defaultValue: '2027-12-31', outputFormat: 'DD/MM/YYYY' } },
  ],
};
