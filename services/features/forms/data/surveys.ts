/*
 * Defines the shape of a survey and gathers those that the form service offers. A survey is a flat
 * list of questions, and the path through it is held in keys: a question's `nextQuestion` and an
 * option's `questionDestination` both name another question. Two operators share one set of sample
 * questions, which `careQuestions` builds afresh with the operator's name in the opening text.
 * `allSurveys` joins these with the lists of the booking and telecare features, and the survey
 * routes look up surveys and check results against it.
 */
import { clientKeys, surveys } from '../../../data/formIds.ts';
import { screeningSurveys } from '../../booking/video/screening.ts';
import { evaluationSurveys } from '../../telecare/surveys.ts';

/**
 * An option is recognised by `value`, compared strictly, so 1 and '1' are different options.
 */
interface SurveyOption {
  label: string;
  value: string | number;
  /**
   * Can disagree with the place in the array: 'Exame' stands first in its list but has order 3.
   */
  order?: number;
  /**
   * Comes as a number, as text such as '1.5', or not at all, so convert it before any sum.
   */
  weight?: number | string;
  /**
   * The key of a question, which may lie further back: 'sim' in `revisao` names `atendimento` and
   * so makes a loop.
   */
  questionDestination?: string;
}

/**
 * `type` also selects the check for a submitted answer. The table of checks in the survey routes
 * is a Record over this union, so a new type does not compile until it has a check there.
 */
export interface Question {
  key: string;
  type:
    | 'help-block'
    | 'text'
    | 'radio'
    | 'select-objective'
    | 'multiple-answer'
    | 'range-value'
    | 'rate-starts'
    | 'file';
  typeText?: 'text' | 'textarea';
  label?: string;
  description?: string;
  /**
   * The key of a question further on. `local` and `Especialidade` both name `destaques`, which
   * passes over `dor`, the question listed between them.
   */
  nextQuestion?: string;
  validate?: { required?: boolean; fileMin?: number; fileMax?: number; fileMaxSize?: number; filePattern?: string[] };
  data?: {
    /**
     * A submitted value strictly equal to this one is accepted without the check for the
     * question's type.
     */
    defaultValue?: string | number | SurveyOption | SurveyOption[];
    /** Without it a question has neither options nor a range. */
    sourceType?: 'values';
    /**
     * An array holds options, an object holds the two ends of a range, and readers tell them apart
     * with Array.isArray. The ends may be text, as in '0' and '10', so they need converting before
     * a comparison.
     */
    sourceValues?: SurveyOption[] | { inicio: number | string; fim: number | string };
  };
}

/**
 * Surveys are looked up by `id` and `clientKey` together. Results are keyed by question, so the
 * keys within `components` must differ from each other.
 */
export interface Survey {
  id: string;
  clientKey: string;
  nome: string;
  components: Question[];
}

/**
 * `as const` keeps the literal type 'values'; as a plain string it would not fit `sourceType`.
 */
const choices = (...sourceValues: SurveyOption[]) => ({ sourceType: 'values' as const, sourceValues });
const required = { required: true };
/**
 * Kept apart because `retorno` uses it twice, as an option and as the source of its default, so
 * the two cannot drift apart.
 */
const byMessage = { label: 'Por mensagem no aplicativo', value: 'mensagem', order: 1 };

/**
 * The position gives the submitted value: 'Cardiologia' is 1 and 'Pediatria' is 8. Add new names
 * at the end, since one put in the middle renumbers those after it.
 */
const specialties = [
  'Cardiologia',
  'Clínica médica',
  'Dermatologia',
  'Endocrinologia e metabologia pediátrica, com acompanhamento nutricional',
  'Ginecologia e obstetrícia',
  'Oftalmologia',
  'Ortopedia',
  'Pediatria',
];

/** Every type of question, two branches, a loop, a default and a destination that no longer exists. */
const careQuestions = (operator: string): Question[] => [
  {
    key: 'abertura',
    type: 'help-block',
    label: 'Como foi o seu atendimento?',
    description: `São poucas perguntas e levam cerca de dois minutos. Suas respostas ajudam a ${operator} a cuidar melhor de você.`,
  },
  {
    key: 'atendimento',
    type: 'radio',
    label: 'Que atendimento você recebeu?',
    description: 'Pense no mais recente.',
    validate: required,
    data: choices(
      { label: 'Exame', value: 'exame', order: 3, weight: '1', questionDestination: 'preparoDoExame' },
      { label: 'Consulta', value: 'consulta', order: 1, weight: 1, questionDestination: 'Especialidade' },
      { label: 'Não cheguei a ser atendido', value: 'nenhum', order: 4, questionDestination: 'comentario' },
      { label: 'Pronto atendimento', value: 'urgencia', order: 2, weight: '3', questionDestination: 'dor' },
    ),
  },
  {
    key: 'local',
    type: 'text',
    label: 'Onde você fez o exame?',
    description: 'O nome do laboratório ou da clínica.',
    nextQuestion: 'destaques',
  },
  {
    key: 'Especialidade',
    type: 'select-objective',
    label: 'Qual foi a especialidade?',
    nextQuestion: 'destaques',
    validate: required,
    data: choices(...specialties.map((label, index) => ({ label, value: index + 1, order: index + 1 })).reverse()),
  },
  {
    key: 'dor',
    type: 'range-value',
    label: 'Quanta dor você sentia ao sair?',
    description: '0 é nenhuma dor, 10 é a pior que você consegue imaginar.',
    validate: required,
    data: { sourceType: 'values', sourceValues: { inicio: '0', fim: '10' } },
  },
  {
    key: 'destaques',
    type: 'multiple-answer',
    label: 'Do que você mais gostou?',
    description: 'Marque quantas opções quiser.',
    validate: required,
    data: choices(
      { label: 'Pouco tempo de espera', value: 'espera', order: 2, weight: '2' },
      { label: 'De nada em especial', value: 'nada', order: 4 },
      { label: 'Atenção da equipe', value: 'equipe', order: 1, weight: 3 },
      {
        label: 'Explicações claras sobre o tratamento e os próximos passos',
        value: 'clareza',
        order: 3,
        weight: '1.5',
      },
    ),
  },
  { key: 'nota', type: 'rate-starts', label: 'Que nota você dá ao atendimento?', validate: required },
  {
    key: 'anexos',
    type: 'file',
    label: 'Quer anexar algo?',
    description: 'Um recibo, um pedido médico ou uma foto: até três arquivos.',
    validate: { required: false, fileMax: 3, fileMaxSize: 10 },
  },
  {
    key: 'revisao',
    type: 'radio',
    label: 'Quer rever as suas respostas?',
    validate: required,
    data: choices(
      { label: 'Sim, desde o começo', value: 'sim', order: 2, questionDestination: 'atendimento' },
      { label: 'Não, pode seguir', value: 'nao', order: 1 },
    ),
  },
  {
    key: 'retorno',
    type: 'radio',
    label: 'Como podemos falar com você?',
    validate: required,
    data: {
      defaultValue: byMessage.value,
      ...choices({ label: 'Por telefone', value: 'telefone', order: 2 }, byMessage, {
        label: 'Prefiro não receber contato',
        value: 'nenhum',
        order: 3,
      }),
    },
  },
  {
    key: 'comentario',
    type: 'text',
    typeText: 'textarea',
    label: 'O que podemos melhorar?',
    description: 'Conte com as suas palavras.',
    validate: required,
  },
];

/** A feature's own surveys join this list. */
export const allSurveys: Survey[] = [
  {
    id: surveys.zelumar.sample,
    clientKey: clientKeys.zelumar,
    nome: 'Seu atendimento',
    components: careQuestions('Zelumar'),
  },
  {
    id: surveys.brisalva.sample,
    clientKey: clientKeys.brisalva,
    nome: 'Sua opinião',
    components: careQuestions('Brisalva'),
  },
  ...screeningSurveys,
  ...evaluationSurveys,
];
