import type { Feature } from '../../server/feature.ts';
import { bills } from './bills/index.ts';
import { configuration } from './configuration.ts';
import { declarationRoutes } from './declarations.ts';
import { documentShelf } from './documents.ts';

export function billingFeature(): Feature {
  const documents = documentShelf('financeiro');
  const { routes, control } = bills(documents);
  return { configuration, routes: [...routes, ...declarationRoutes(documents), documents.route], control };
}
