import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** A native source file of an installed package, so that a fake behaves as the library does once it is patched. */
export const readInstalled = (file: string) =>
  readFileSync(join(import.meta.dirname, '../../node_modules', file), 'utf8');
