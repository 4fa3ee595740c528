import type { Feature, Shared } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { storageRoutes } from './storage.ts';
import { makeSwitches } from './switches.ts';
import { uploadRoutes } from './upload.ts';

export function documentsFeature({ signatures }: Shared): Feature {
  const { switches, control } = makeSwitches();
  const routes = [...uploadRoutes(signatures, switches), ...storageRoutes(signatures, switches)];
  return { configuration, routes, control: [control] };
}
