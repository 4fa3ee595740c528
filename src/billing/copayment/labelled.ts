import type { Chave } from './types';

/** A missing value takes its label with it. */
export const labelled = (label: string, value: Chave) => ((value ?? '') === '' ? '' : `${label}${value}`);
