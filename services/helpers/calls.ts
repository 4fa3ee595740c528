import type { Rotas } from '../../src/core/types.ts';

/** Routes by name, all of one endpoint of the route table. */
export const calls = (urlBase: string, paths: Record<string, string>): Rotas =>
  Object.fromEntries(Object.entries(paths).map(([name, path]) => [name, { urlBase, path, metodo: 'POST' }]));
