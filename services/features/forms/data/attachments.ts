/*
 * Describes a form that shows the file field in three states: with limits, without any, and
 * disabled. A text field precedes them.
 */
import { forms } from '../../../data/formIds.ts';
import { type Field, type Form, formOf } from './definition.ts';

/**
 * Exported apart from the form so that it can be used elsewhere. It has no `validate`, so
 * `answerFault` accepts answers without it.
 */
export const documentsField: Field = {
  key: 'documentos',
  type: 'file',
  label: 'Documentos',
  description: 'Laudos, exames e fotos que ajudem na análise.',
  data: {},
};

/** The file field in its variants. */
export const attachmentsForm: Form = {
  id: forms.samples.attachments,
  ...formOf('zelumar'),
  nome: 'Envio de documentos',
  components: [
    { key: 'assunto', type: 'text', label: 'Assunto', data: {} },
    {
      key: 'recibos',
      type: 'file',
      label: 'Recibos',
      description: 'Um ou dois, em PDF, com até 1 MB cada.',
      validate: { required: true, fileMin: 1, fileMax: 2, fileMaxSize: 1, filePattern: ['.pdf'] },
      data: {},
    },
    documentsField,
    { key: 'parecer', type: 'file', label: 'Parecer da operadora', rule: { disabled: true }, data: {} },
  ],
};
