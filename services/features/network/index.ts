import type { Feature } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { medicationRoutes } from './medications.ts';
import { pickerRoutes } from './pickers.ts';
import { providerRoutes } from './providers/index.ts';

export const networkFeature = (): Feature => ({
  configuration,
  routes: [...pickerRoutes, ...providerRoutes, ...medicationRoutes],
});
