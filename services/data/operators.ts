import { brisalva } from './brisalva.ts';
import type { Operator } from './operator.ts';
import { zelumar } from './zelumar.ts';

/** Without what the features add. A route finds the whole configuration in its call's `operator`. */
export const operators: Operator[] = [zelumar, brisalva];
