import type { Operator } from '../../../data/operator.ts';
import { demand } from '../../../server/route.ts';
import { plans } from '../catalogue.ts';
import type { Spell } from './records.ts';

export const checkOperator = (operator: Operator, idOperadora: string | number) =>
  demand(String(idOperadora) === String(operator.aplicacao.idOperadora), '"idOperadora" é de outra operadora.');

export const checkYesOrNo = (name: string, value: string) =>
  demand(value === 'S' || value === 'N', `"${name}" deve ser "S" ou "N".`);

export function findPlan(operator: Operator, idPlano: string | number) {
  const plan = plans[operator.key].find(({ codigo_legado }) => codigo_legado === String(idPlano));
  demand(plan, 'A operadora não tem este plano.');
  return plan;
}

export const spellOf = ({ key }: Operator): Spell =>
  key === 'zelumar' ? (text) => text.toUpperCase() : (text) => text;
