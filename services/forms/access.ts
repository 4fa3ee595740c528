import { fieldsOf } from '../data/forms/definition.ts';
import { allForms } from '../data/forms/index.ts';
import type { Operator } from '../data/operator.ts';
import { Refusal } from '../route.ts';
import { answerFault } from './answers.ts';

/** The answers to one of the operator's access forms, which the access routes take as their body. */
export function readAnswers(
  { configuracaoAcesso }: Operator,
  entry: string,
  formName: string,
  answers: Record<string, unknown>,
): Record<string, string> {
  const id = configuracaoAcesso[entry]?.parametros?.formularios?.[formName];
  const form = allForms.find((candidate) => candidate.id === id);
  if (!form) throw new Refusal(404, 'Esta operadora não oferece este serviço.');
  const fault = answerFault(fieldsOf(form), answers);
  if (fault) throw new Refusal(400, fault);
  return Object.fromEntries(Object.entries(answers).map(([name, value]) => [name, String(value)]));
}
