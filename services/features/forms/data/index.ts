import { savedAnswersId } from '../../../data/formIds.ts';
import { contactForms } from '../../booking/flow/forms.ts';
import { correctionForm } from '../../network/providers/correction.ts';
import { programmeForms } from '../../primarycare/forms.ts';
import { indicatorForms } from '../../primarycare/indicators/forms.ts';
import { requestForms } from '../../requests/wizard/forms.ts';
import { authorisationForm } from '../../statements/authorisations/request.ts';
import { accessForms } from './access.ts';
import { attachmentsForm } from './attachments.ts';
import type { Form, SavedAnswers } from './definition.ts';
import { expenseForms, savedExpenses } from './expenses.ts';
import { fieldsForm, masksForm } from './fields.ts';
import { longForm } from './long.ts';
import { refundForm, rulesForm } from './rules.ts';

export const allForms: Form[] = [
  ...accessForms,
  fieldsForm,
  masksForm,
  rulesForm,
  refundForm,
  longForm,
  ...expenseForms,
  attachmentsForm,
  authorisationForm,
  correctionForm,
  ...contactForms,
  ...requestForms,
  ...programmeForms,
  ...indicatorForms,
];

/** Answers that were there before the services started. */
export const savedAnswers: SavedAnswers[] = [
  {
    id: savedAnswersId,
    form: fieldsForm.id,
    formVersion: 1,
    data: {
      nome: 'Marina Corvalhes Tourivo',
      nascimento: '14/03/1986',
      altura: 164,
      renda: 7350.5,
      contatoPreferido: { label: 'Por telefone', value: 'telefone', dataHelp: 'Das 7h às 19h' },
      diasLivres: [
        { label: 'Segunda', value: 'seg' },
        { label: 'Quinta', value: 'qui' },
      ],
      novidades: true,
      idiomas: [
        { label: ['Português'], value: '1' },
        { label: ['Libras'], value: '2' },
      ],
      uf: 'SC',
      observacoes: 'Alergia a dipirona.\nPrefiro consultas à tarde: "depois das 14h".',
    },
  },
  ...savedExpenses,
];
