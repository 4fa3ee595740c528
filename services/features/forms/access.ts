import type { Operator } from '../../data/operator.ts';
import { Refusal } from '../../server/route.ts';
import { answerFault } from './answers.ts';
import { fieldsOf } from './data/definition.ts';
import { allForms } from './data/index.ts';

/** Answers that a form's own screen sends, held against the form. All of these forms answer with texts. */
export function readForm(id: string | undefined, answers: Record<string, unknown>): Record<string, string> {
  const form = allForms.find((candidate) => candidate.id === id);
  if (!form) throw new Refusal(404, 'Esta operadora não oferece este serviço.');
  const fault = answerFault(fieldsOf(form), answers);
  if (fault) throw new Refusal(400, fault);
  return Object.fromEntries(Object.entries(answers).map(([name, value]) => [name, String(value)]));
}

/** The same for one of the forms of the operator's access screens. */
export const readAccessForm = (
  { configuracaoAcesso }: Operator,
  entry: string,
  name: string,
  answers: Record<string, unknown>,
) => readForm(configuracaoAcesso[entry]?.parametros?.formularios?.[name], answers);
