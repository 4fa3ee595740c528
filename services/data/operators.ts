import { brisalva } from './brisalva.ts';
import type { Operator } from './operator.ts';
import { zelumar } from './zelumar.ts';

export const operators: Operator[] = [zelumar, brisalva];

export const findOperator = (bundle: unknown) => operators.find((operator) => operator.aplicacao.bundle === bundle);
