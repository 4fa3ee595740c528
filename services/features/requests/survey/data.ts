/*
 * Defines the sample surveys that can be sent to members, each as an ordered list of steps, and
 * encodes the record id that a notification carries for one. A questionnaire or form step points
 * to its form by id, while the closing step has only texts.
 */
import { surveys } from '../../../data/formIds.ts';
import { requestFormIds } from '../wizard/forms.ts';

interface Step {
  tipo: 'termo_uso' | 'form_identificacao' | 'questionario' | 'encerramento';
  idRecurso?: string;
  parametros: { titulo: string; descricao?: string };
}

/** A survey as it was sent to a member. */
export interface Dispatch {
  id: number;
  operator: string;
  about: string;
  idTemplatePesquisa: number;
  steps: Step[];
  expired?: boolean;
}

const step = (tipo: Step['tipo'], idRecurso: string, titulo: string): Step => ({
  tipo,
  idRecurso,
  parametros: { titulo },
});

const closing: Step = {
  tipo: 'encerramento',
  parametros: { titulo: 'Obrigado por responder', descricao: 'Sua opinião chega a quem cuida do seu atendimento.' },
};

/**
 * The order counts, because slice(2) below drops the first two steps and leaves the questionnaire
 * and the closing.
 */
const whole = [
  step('termo_uso', '1271', 'Antes de começar'),
  step('form_identificacao', requestFormIds.zelumar.contact, 'Seus dados'),
  step('questionario', surveys.zelumar.sample, 'Seu atendimento'),
  closing,
];
const short = [step('questionario', surveys.brisalva.sample, 'Sua opinião'), closing];

/**
 * Surveys 5601 and 5602 hold the same steps array, so changing it through one would change the
 * other; only the expired flag and the label set them apart.
 */
export const dispatches: Dispatch[] = [
  { id: 5601, operator: 'zelumar', about: 'Zelumar: com termos e identificação', idTemplatePesquisa: 81, steps: whole },
  { id: 5602, operator: 'zelumar', about: 'Zelumar: expirada', idTemplatePesquisa: 81, steps: whole, expired: true },
  { id: 5603, operator: 'zelumar', about: 'Zelumar: só o questionário', idTemplatePesquisa: 82, steps: whole.slice(2) },
  { id: 5611, operator: 'brisalva', about: 'Brisalva: só o questionário', idTemplatePesquisa: 91, steps: short },
];

/** What a notification carries as the record id of a survey. */
export const recordIdOf = ({ id, idTemplatePesquisa }: Dispatch) =>
  Buffer.from(JSON.stringify({ pesquisaEnvioId: id, idTemplatePesquisa, canal: 'push' })).toString('base64');
