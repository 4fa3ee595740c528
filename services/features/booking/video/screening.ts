import { clientKeys, surveys } from '../../../data/formIds.ts';
import type { Question, Survey } from '../../forms/data/surveys.ts';

const required = { required: true };

export const screeningQuestions: Question[] = [
  {
    key: 'sintomas',
    type: 'text',
    typeText: 'textarea',
    label: 'O que o paciente está sentindo?',
    description: 'Conte com as suas palavras.',
    validate: required,
  },
  {
    key: 'inicio',
    type: 'radio',
    label: 'Quando começou?',
    validate: required,
    data: {
      sourceType: 'values',
      sourceValues: [
        { label: 'Hoje', value: 'hoje', order: 1 },
        { label: 'Há dois ou três dias', value: 'dias', order: 2 },
        { label: 'Há uma semana ou mais', value: 'semana', order: 3 },
      ],
    },
  },
  {
    key: 'alergias',
    type: 'text',
    typeText: 'text',
    label: 'Tem alergia a algum remédio?',
    description: 'Se não tiver, escreva "não".',
    validate: required,
  },
];

export const screeningSurveys: Survey[] = (['zelumar', 'brisalva'] as const).map((key) => ({
  id: surveys[key].screening,
  clientKey: clientKeys[key],
  nome: 'Triagem do pronto atendimento',
  components: screeningQuestions,
}));
