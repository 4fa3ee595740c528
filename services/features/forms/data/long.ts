import { forms } from '../../../data/formIds.ts';
import { type Field, type Form, formOf, options } from './definition.ts';

const sections = [
  [
    'Sono',
    'Como você tem dormido nas últimas semanas?',
    [
      'Horas por noite',
      'Acorda descansado?',
      'Ronca?',
      'O que atrapalha o sono',
      'Desde quando',
      'Usa remédio para dormir?',
    ],
  ],
  [
    'Alimentação',
    'Pense em uma semana comum.',
    [
      'Copos de água por dia',
      'Come frutas todo dia?',
      'Pula refeições?',
      'O que gostaria de mudar',
      'Última consulta com nutricionista',
      'Tem restrição alimentar?',
    ],
  ],
  [
    'Movimento',
    'Vale caminhar até o mercado.',
    [
      'Minutos por dia',
      'Pratica algum esporte?',
      'Sente dor ao se mexer?',
      'Qual atividade prefere',
      'Última avaliação física',
      'Gostaria de companhia para começar?',
    ],
  ],
  [
    'Trabalho',
    'Se não trabalha fora, pense na rotina de casa.',
    [
      'Horas por dia',
      'Fica muito tempo sentado?',
      'Faz pausas?',
      'O que mais cansa',
      'Últimas férias',
      'Consegue desligar no fim do dia?',
    ],
  ],
  [
    'Coração',
    'Tenha em mãos seus últimos exames, se tiver.',
    [
      'Pressão máxima',
      'Tem pressão alta?',
      'Alguém da família enfartou?',
      'Remédios que toma',
      'Último exame do coração',
      'Sente o coração acelerar?',
    ],
  ],
  [
    'Humor',
    'Não existe resposta certa.',
    [
      'De 0 a 10, como está hoje',
      'Tem sentido ansiedade?',
      'Tem com quem conversar?',
      'O que faz bem a você',
      'Desde quando se sente assim',
      'Gostaria de falar com alguém da equipe?',
    ],
  ],
  [
    'Vacinas',
    'A carteira de vacinação ajuda aqui.',
    [
      'Doses no último ano',
      'Tomou a da gripe?',
      'Tomou a do tétano?',
      'Vacinas em atraso',
      'Data da última dose',
      'Já teve reação a vacina?',
    ],
  ],
  [
    'Saúde da boca',
    'Dentes, gengiva e hálito.',
    [
      'Escovações por dia',
      'Usa fio dental?',
      'Sangra a gengiva?',
      'O que incomoda',
      'Última ida ao dentista',
      'Range os dentes?',
    ],
  ],
  [
    'Família',
    'Quem mora com você.',
    [
      'Pessoas na casa',
      'Cuida de alguém?',
      'Há crianças pequenas?',
      'Doenças comuns na família',
      'Último encontro com todos',
      'Alguém precisa de apoio agora?',
    ],
  ],
  [
    'Cuidado',
    'Para a equipe planejar seu acompanhamento.',
    [
      'Consultas no último ano',
      'Tem médico de confiança?',
      'Prefere consulta por vídeo?',
      'Seu objetivo para este ano',
      'Quando quer começar',
      'Podemos ligar para você?',
    ],
  ],
] as const;

const answers = options(['sim', 'Sim'], ['nao', 'Não'], ['as-vezes', 'Às vezes']);

/** The six questions of each section: a number, two choices, a text, a date and a box. */
const questions = (section: number, labels: readonly string[]): Field[] => {
  const key = (place: number) => `s${section}p${place}`;
  const [amount, first, second, words, day, last] = labels;
  return [
    {
      key: key(1),
      type: 'number',
      label: amount,
      inputType: 'number',
      validate: { required: section === 1, max: 300 },
      data: {},
    },
    { key: key(2), type: 'radio', label: first, inline: true, data: { sourceType: 'values', sourceValues: answers } },
    { key: key(3), type: 'select', label: second, data: { sourceType: 'values', sourceValues: answers } },
    { key: key(4), type: 'text', label: words, validate: { maxLength: 120 }, data: {} },
    { key: key(5), type: 'datepicker', label: day, data: { outputFormat: 'YYYY-MM-DD' } },
    { key: key(6), type: 'checkbox-single', label: last, data: { textValue: 'Sim' } },
  ];
};

/** Sixty fields in ten groups. */
export const longForm: Form = {
  id: forms.samples.long,
  ...formOf('zelumar'),
  nome: 'Perfil de saúde',
  components: sections.map(([label, description, labels], index) => ({
    key: `secao${index + 1}`,
    type: 'group',
    label,
    description,
    components: questions(index + 1, labels),
  })),
};
