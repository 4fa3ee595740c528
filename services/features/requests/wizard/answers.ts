/*
 * Finds the form with the given id, refuses data that is not an object or that has a fault, and
 * returns the answers with the version of the form they were checked against.
 */
import { insist, Refusal } from '../../../server/route.ts';
import { isRecord } from '../../../server/shape.ts';
import { answerFault } from '../../forms/answers.ts';
import { fieldsOf } from '../../forms/data/definition.ts';
import { allForms } from '../../forms/data/index.ts';

/** One filled form, held against its definition. */
export function readAnswers(idForm: unknown, data: unknown) {
  const form = allForms.find(({ id }) => id === idForm);
  if (!form) throw new Refusal(400, 'Este formulário não existe.');
  if (!isRecord(data)) throw new Refusal(400, 'As respostas de um formulário devem ser um objeto.');
  insist(answerFault(fieldsOf(form), data));
  return { form: form.id, formVersion: form.version, data };
}
