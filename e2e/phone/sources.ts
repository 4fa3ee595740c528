import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** A source file of this repository or of an installed package, so that a fake behaves as the phone does once it is built. */
export const readSource = (file: string) => readFileSync(join(import.meta.dirname, '../..', file), 'utf8');
