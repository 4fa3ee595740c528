/*
 * Defines the two ratings that a patient can give, one for a teleconsultation and one for urgent
 * care. Both belong to the same client and share their questions, apart from the label of the
 * score.
 */
import { clientKeys, surveys } from '../../data/formIds.ts';
import type { Question, Survey } from '../forms/data/surveys.ts';

/**
 * Builds new objects at each call, so the surveys share no question. The score is required and the
 * comment is optional.
 */
const questions = (label: string): Question[] => [
  { key: 'nota', type: 'rate-starts', label, validate: { required: true } },
  {
    key: 'comentario',
    type: 'text',
    typeText: 'textarea',
    label: 'Quer contar mais alguma coisa?',
    validate: { required: false },
  },
];

export const evaluationSurveys: Survey[] = [
  {
    id: surveys.zelumar.teleconsultation,
    clientKey: clientKeys.zelumar,
    nome: 'Avaliação da teleconsulta',
    components: questions('Que nota você dá à consulta?'),
  },
  {
    id: surveys.zelumar.urgentCare,
    clientKey: clientKeys.zelumar,
    nome: 'Avaliação do pronto atendimento',
    components: questions('Que nota você dá ao pronto atendimento?'),
  },
];
